/*
 * Keeps two pictures for a request and tells what the next one costs. Words are checked first;
 * then one db.together takes the charge, picks a pair of drafts by how often the user has drawn,
 * counts the drawing and keeps both pictures. The cost answer reads another tally, today's
 * 'characterDrawing'.
 */
import type { Appearance } from '#world';
import { did, timesDone } from '../../store/counts';
import { isMinor } from '../../store/meeting';
import { charge, prices } from '../../store/prices';
import { genderOf } from '../../store/somebody';
import { answers, type Call } from '../feature';
import { type Chosen, lookBy } from './choices';
import { checkDecent } from './decent';
import { keepPicture } from './pictures';

type Drawing = Pick<Call<'postCreateCharacterImageDual'>, 'db' | 'user'>;

/** Pairs that there are of the same words. */
const PAIRS = 500;
/** Two pictures of one description differ in place, light and view; nobody begins with the same two. */
export const pairOf = ({ db, user }: Drawing) =>
  2 * ((user.uid * 37 + timesDone(db, user.uid, 'drawn', 'ever')) % PAIRS);

/** Two pictures. They are painted when they are first looked at. */
function draw(call: Drawing, { imagePrompt, sex, ...chosen }: Chosen & { imagePrompt: string; sex: string }) {
  const { db, user } = call;
  // Stands before the charge and the count, so refused words cost nothing.
  checkDecent(user, imagePrompt);
  const look: Appearance = { gender: genderOf(sex), ...lookBy(chosen), words: imagePrompt.trim() || undefined };
  return db.together(() => {
    charge(db, user.uid, 'characterDrawing');
    // Read before did raises the count: uid 3 with 4 drawn gives 2 * 115, so drafts 230 and 231.
    const first = pairOf(call);
    did(db, user.uid, 'drawn');
    return { imageList: [first, first + 1].map(draft => keepPicture(db, user.uid, { ...look, draft })) };
  });
}

export const drawingAnswers = answers({
  postCreateCharacterImageDual: call => draw(call, call.params),
  // Spread last, so that for a minor the undefined replaces whatever bodyType was sent.
  postCreateCharacterImage: call => draw(call, { ...call.params, ...(isMinor(call.user) && { bodyType: undefined }) }),

  checkCharacterImageDualCost({ db, user }) {
    const { coins, free } = prices.characterDrawing;
    const used = timesDone(db, user.uid, 'characterDrawing', 'today');
    // While this holds, an empty balance is still enough.
    const isFree = used < free;
    return {
      freeLimit: free,
      usedCount: Math.min(used, free),
      remainingFreeCount: Math.max(0, free - used),
      isFree,
      costCoins: coins,
      currentCoins: user.balance,
      hasEnoughCoins: isFree || user.balance >= coins,
    };
  },
});
