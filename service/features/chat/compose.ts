import { nextReply, nextTurn, openingThoughts } from '#world';
import { grieving, inDanger, type Message, saysYoung } from '#world/replies';
import type { Language } from '../../core/phrases';
import { composed, composing } from '../../model/composed';
import type { Speaker } from '../../model/prompt';
import { inPieces, type Pause } from '../../model/rhythm';
import { modelOf } from './models';

interface Options {
  modelId: string;
  /** The same seed gives the same reply. */
  seed: number;
  /** The user is under eighteen. */
  young: boolean;
  /** The app's. */
  language: Language;
  /** What was answered before and shall not come again. */
  earlier?: string[];
}

/** What somebody is about to say: as it is written, and as it comes, for a language model may say it in its own words. */
export interface Composed {
  text: string;
  say: (pause: Pause) => AsyncGenerator<string>;
}

interface Paragraph {
  written: string;
  /** What a language model is asked for in its place. */
  ask: string;
  isThought?: boolean;
}

type Who = Speaker & Parameters<typeof nextReply>[0];

const unsaid = 'Write what you think at this moment and would never say aloud: one or two sentences, without stars.';
const goOn = 'Go on: something happens now, in two or three sentences. The next move is theirs.';

/** What the character says to a text, in the style of the chosen model. */
export function compose({ person }: { person: Who }, history: Message[], text: string, options: Options) {
  const { modelId, seed, young, earlier = [] } = options;
  const { price, ask } = modelOf(modelId);
  const reply = nextReply(person, history, text || 'Go on.', { seed, young, regenerate: earlier });
  const asked: Message[] = [...history, { from: 'user', text }];
  const said: Message[] = [...asked, { from: 'character', text: reply }];
  const other = earlier.length ? ` Not this again: “${earlier.at(-1)}”` : '';
  const paragraphs: Paragraph[] = [{ written: reply, ask: ask + other }];
  if (price === 'sceneReply' && !isHelp(asked))
    paragraphs.push({ written: nextTurn(person, said, { seed, young }), ask: goOn });
  if (price === 'insightReply' && !inDanger(asked))
    paragraphs.push({ written: openingThoughts(person, said, { young }), ask: unsaid, isThought: true });
  return spoken(person, asked, paragraphs, options);
}

/** What the character thinks and doesn't say. */
export const composeThoughts = (person: Who, history: Message[], options: Options) =>
  spoken(person, history, [{ written: openingThoughts(person, history, options), ask: unsaid }], options);

interface Short {
  ask: string;
  written: string;
  fits?: (text: string) => boolean;
  young: boolean;
  language: Language;
}

/** A line or a few, whole at once. */
export const composeShort = async (person: Who, talk: Message[], { young, ...short }: Short) =>
  isHelp(talk) ? short.written : composed({ ...short, person, talk, young: isYoung(talk, young), longest: 300 });

/** Danger and grief have their own answers; nobody tries out others on them. */
const isHelp = (talk: Message[]) => grieving(toldIn(talk));
const isYoung = (talk: Message[], young: boolean) => young || toldIn(talk).some(saysYoung);
const toldIn = (talk: Message[]) => talk.filter(({ from }) => from === 'user').map(({ text }) => text);
const withoutStars = (text: string) => text.replaceAll('*', '');

function spoken(person: Who, talk: Message[], paragraphs: Paragraph[], options: Options): Composed {
  const { language, modelId } = options;
  const young = isYoung(talk, options.young);
  const filled = paragraphs.filter(({ written }) => written);
  const text = filled
    .map(({ written, isThought }) => (isThought ? `*${withoutStars(written)}*` : written))
    .join('\n\n');

  async function* say(pause: Pause) {
    if (isHelp(talk)) return yield* inPieces(text, pause);
    const { warmth } = modelOf(modelId);
    let before = '';
    for (const { written, ask, isThought } of filled) {
      const heard: Message[] = before ? [...talk, { from: 'character', text: before }] : talk;
      if (before) yield isThought ? '\n\n*' : '\n\n';
      const wish = { ask, written, person, talk: heard, language, young, longest: 400, warmth };
      for await (const words of composing({ ...wish, pause })) {
        before += words;
        yield isThought ? withoutStars(words) : words;
      }
      if (isThought) yield '*';
    }
  }
  return { text, say };
}

/** One message for each thing said or done, as people write on a phone. */
export function partsOf(reply: string) {
  return reply
    .split(/(\*[^*]+\*)|\n+/)
    .map(part => part?.trim() ?? '')
    .filter(part => /\p{L}|\p{N}/u.test(part))
    .map(part =>
      part.startsWith('*')
        ? ({ kind: 'narration', text: withoutStars(part) } as const)
        : ({ kind: 'text', text: part } as const),
    );
}
