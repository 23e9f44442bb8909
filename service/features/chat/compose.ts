import { nextReply, nextTurn, openingThoughts } from '#world';
import { grieving, type Message } from '#world/replies';
import { modelOf } from './models';

interface Options {
  modelId: string | undefined;
  /** The same seed gives the same reply. */
  seed: number;
  /** The user is under eighteen. */
  young: boolean;
  /** What was answered before and shall not come again. */
  earlier?: string[];
}

/** What the character says to a text, in the style of the chosen model. */
export function compose(
  { person }: { person: Parameters<typeof nextReply>[0] },
  history: Message[],
  text: string,
  { modelId, seed, young, earlier = [] }: Options,
) {
  const reply = nextReply(person, history, text || 'Go on.', { seed, young, regenerate: earlier });
  const said: Message[] = [...history, { from: 'user', text }, { from: 'character', text: reply }];
  const { price } = modelOf(modelId);
  const told = said.filter(({ from }) => from === 'user').map(message => message.text);
  if (price === 'sceneReply' && !grieving(told)) return `${reply}\n\n${nextTurn(person, said, { seed, young })}`.trim();
  if (price === 'insightReply') return `${reply}\n\n*${openingThoughts(person, said, { young }).replaceAll('*', '')}*`;
  return reply;
}

/** One message for each thing said or done, as people write on a phone. */
export function partsOf(reply: string) {
  return reply
    .split(/(\*[^*]+\*)|\n+/)
    .map(part => part?.trim() ?? '')
    .filter(part => /\p{L}|\p{N}/u.test(part))
    .map(part =>
      part.startsWith('*')
        ? ({ kind: 'narration', text: part.slice(1, -1) } as const)
        : ({ kind: 'text', text: part } as const),
    );
}
