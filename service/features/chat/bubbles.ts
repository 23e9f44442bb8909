/*
 * Offers the message bubbles, sells those that cost coins and remembers which are in use. All of
 * it rests on the user's settings: a purchase is a key such as `bubble 12`, and the two bubbles in
 * use have a key each. Buying doesn't put a bubble on; that takes a call of its own, which refuses
 * what isn't owned.
 */
import { refuse, refuseChoice } from '../../core/refusal';
import type { Database } from '../../store/Database';
import { charge, prices } from '../../store/prices';
import { setSetting, setting } from '../../store/settings';
import { answers } from '../feature';
import { say } from './texts';

const FREE = [1, 2, 6, 13];
/**
 * By id: 9 is still simple, 10 to 15 are fine, 16 and above are rare.
 */
const priceOf = (id: number) => (id < 10 ? 'simpleBubble' : id < 16 ? 'fineBubble' : 'rareBubble');
/**
 * The id is the place in this list plus one and is kept in settings, so new bubbles belong at the
 * end; one put in between would shift ids, prices and purchases.
 */
const bubbles = [
  say('Plain'),
  say('Violet'),
  say('Ink'),
  say('Plum'),
  say('Sky'),
  say('Amber'),
  say('Rose'),
  say('Neon'),
  say('Garnet'),
  say('Frost'),
  say('Honey'),
  say('Indigo'),
  say('Meadow'),
  say('Clover'),
  say('Fern'),
  say('Ultra'),
  say('Midnight'),
  say('Orchid'),
  say('Paper'),
].map((name, i) => ({ id: i + 1, name }));

/**
 * Only the presence of the setting counts, not its value.
 */
const owned = (db: Database, uid: number, id: number) =>
  FREE.includes(id) || setting(db, uid, `bubble ${id}`) !== undefined;

const known = (id: number) => bubbles.find(bubble => bubble.id === id) ?? refuseChoice();

export const bubbleAnswers = answers({
  getBubbleList: ({ db, user, language }) =>
    bubbles.map(({ id, name }) => {
      // 1 is free, 5 is bought, 3 is for sale and the only one with a price.
      const type = FREE.includes(id) ? 1 : owned(db, user.uid, id) ? 5 : 3;
      return {
        id,
        bubbleName: name[language],
        bubbleType: type,
        bubbleCoins: type === 3 ? prices[priceOf(id)].coins : undefined,
      };
    }),
  getUserBubble: ({ db, user }) => ({
    roleBubbleId: Number(setting(db, user.uid, 'character_bubble') ?? 1),
    myBubbleId: Number(setting(db, user.uid, 'my_bubble') ?? 1),
  }),
  roleBubbleUse({ db, user, params }) {
    const { id } = known(params.bubbleId);
    if (!owned(db, user.uid, id)) refuse(say('This bubble isn’t yours yet'));
    setSetting(db, user.uid, params.bubbleType === 2 ? 'my_bubble' : 'character_bubble', id);
  },
  roleBubbleBuy({ db, user, params }) {
    const { id, name } = known(params.bubbleId);
    // A free or bought bubble costs nothing again.
    if (owned(db, user.uid, id)) return { balance: user.balance };
    return db.together(() => {
      setSetting(db, user.uid, `bubble ${id}`, 1);
      return { balance: charge(db, user.uid, priceOf(id), name) };
    });
  },
});
