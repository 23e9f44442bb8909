import type { Message } from '#world/replies';
import { refuseChoice } from '../../core/refusal';
import { genderOf } from '../../store/somebody';
import { LONGEST } from '../../store/words';
import type { Call } from '../feature';

type Params = Call<'streamAiChatForPreview'>['params'];

/** Somebody as far as the form has them: they talk as they will once they are made. */
export function triedOut({ nickname, introduce, description, initialMessage, exampleDialogs = '', sex }: Params) {
  const texts = [nickname, introduce, description, initialMessage, exampleDialogs];
  if (texts.some(({ length }) => length > LONGEST)) refuseChoice();
  return {
    name: nickname,
    gender: genderOf(sex),
    introduction: introduce,
    description,
    opening: initialMessage,
    tags: [],
    lines: {},
    invented: { dialogs: exampleDialogs },
  };
}

const TRIES = 500;
const tries = new Map<number, { person: string; talk: Message[] }>();

/** What was said while somebody was tried out. The app doesn't send it, and nobody should repeat themselves. */
export function talkOfTrial(uid: number, them: ReturnType<typeof triedOut>): Message[] {
  const person = JSON.stringify(them);
  const known = tries.get(uid);
  if (known?.person === person) return known.talk;
  const talk: Message[] = [{ from: 'character', text: them.opening }];
  if (tries.size >= TRIES) tries.clear();
  tries.set(uid, { person, talk });
  return talk;
}
