// What somebody in a story answers to a reader who stops and talks with them: they know the moment as well as the reader.
import { nextReply, type Round } from '#world';
import { grieving, type Message } from '#world/replies';
import type { Language } from '../../core/phrases';
import { composing } from '../../model/composed';
import { inPieces, type Pause } from '../../model/rhythm';
import type { Player, Tale } from '../../store/stories';
import { atMoment, placeIn } from './moment';

export interface Asked {
  tale: Tale;
  /** What was read, up to the moment at which the reader stopped. */
  read: readonly Round[];
  player: Player;
  talk: readonly Message[];
  message: string;
  /** The same seed gives the same answer. */
  seed: number;
  young: boolean;
  language: Language;
}

/** As much as a small model has room for. */
const LAST_ROUNDS = 16;

function sceneOf({ tale, read, player: { person } }: Asked) {
  const speakers = new Map([
    ...tale.cast.map(({ id, name }) => [id, `${name}: `] as const),
    ['you', 'The reader: '] as const,
  ]);
  const place = placeIn(read);
  const lines = read.slice(-LAST_ROUNDS).map(({ who, text }) => `- ${speakers.get(who) ?? ''}${text}`);
  return [
    `You are in the middle of the story “${tale.title}”. Whoever writes to ${person.name} lives it, too, as ${tale.you}; “you” means them.`,
    `${place && `Where you are: ${place}. `}This has just happened, and ${person.name} knows nothing of what comes after:`,
    ...lines,
  ].join('\n');
}

/** What they say, as it is written down at first, and as it comes, for a language model may say it in its own words. */
export function answerOf(asked: Asked) {
  const { player, read, message, language, young } = asked;
  const talk: Message[] = [...asked.talk, { from: 'user', text: message }];
  const told = talk.filter(({ from }) => from === 'user').map(({ text }) => text);
  const isHelp = grieving(told);
  const now = atMoment(player.person, read, asked.talk);
  const text = nextReply(now.person, now.history, message, asked);
  const say = (pause: Pause) =>
    isHelp
      ? inPieces(text, pause)
      : composing({
          ask: 'Answer in one to three sentences, at this very moment of the story. Don’t carry the story on.',
          written: text,
          person: player.person,
          scene: sceneOf(asked),
          talk,
          language,
          young,
          longest: 300,
          pause,
        });
  return { text, say };
}
