// What somebody in a story says of themselves is what they say in their own chat; to all else they say what there is to say of the moment.
import type { Person, Round } from '#world';
import type { Message } from '#world/replies';

/**
 * What somebody has to say of the moment is told in this order: what happens, how it is, what to do. Each suits some subjects
 * of talk, is asked for in some ways, and has something to follow once it was said.
 */
const ofTheMoment = [
  {
    subjects: 'greeting returned now whereAreWe lost why amazed doubt goOn question anything acted wait',
    asked: ['what happened', 'what is going on', 'what was that', 'what is that', 'did you see that'],
    after: [
      "You were there. I was rather hoping that you'd tell me.",
      "Give me a moment. I'm still getting over the last bit.",
      "I know as much as you do, and I've probably got half of it wrong.",
    ],
  },
  {
    subjects: 'howAreYou opinion happy',
    asked: ['are you ok', 'are you worried', 'what do you think of this', 'can I trust you', 'do you believe that'],
    after: [
      "Ask me again when it's over. I'd like to be able to say yes.",
      "Better, with you here. Don't let it go to your head.",
      "I'd say so. I've been wrong before, but it was a lovely day out.",
    ],
  },
  {
    subjects: 'advice undecided mayI',
    asked: [
      'what should we do',
      'what do we do now',
      'what now',
      "what's the plan",
      'I think we should go',
      "let's go",
    ],
    after: [
      "You choose. I'll be right behind you.",
      "We go on. I've never liked stopping in the middle.",
      'Whatever makes the better story afterwards.',
    ],
  },
].map(part => ({ ...part, subjects: part.subjects.split(' ') }));
const scene = new Set(['agree', 'disagree', 'unsure', 'goodbye', ...ofTheMoment.flatMap(({ subjects }) => subjects)]);

/** In a user's own story a place is only a picture. */
export const placeIn = (read: readonly Round[]) => read.at(-1)?.place.replace(/^(?:\/|http).*/, '') ?? '';

/** Somebody as they are at this moment of a story, and what they have just said. The scene of their own chat stays out of it. */
export function atMoment(person: Person, read: readonly Round[], talk: readonly Message[]) {
  const { says = {} } = read.at(-1) ?? {};
  const place = placeIn(read);
  const said = talk.map(({ text }) => text).join('\n');
  const left = (says[person.id] ?? []).filter(line => !said.includes(line.slice(0, 40)));
  const now = [left[0], left[1] ?? left[0], left.at(-1)].map(line => (line ? [line] : []));
  const lines = {
    ...Object.fromEntries(Object.entries(person.lines).filter(([subject]) => !scene.has(subject))),
    goOn: [],
    ...(place && { whereAreWe: [`${place}.`] }),
    ...Object.fromEntries(
      ofTheMoment.flatMap(({ subjects }, i) => (now[i]!.length ? subjects.map(subject => [subject, now[i]!]) : [])),
    ),
  };
  const knows = [
    ...(person.knows ?? []),
    ...ofTheMoment.map(({ asked, after }, i) => ({ names: asked, says: [...now[i]!, ...after] })),
    ...left.map(line => ({ names: line.match(/\p{L}{4,}/gu) ?? [], says: [line] })),
  ];
  // They know each other already, and have just said something.
  const before = read.filter(({ who }) => who === person.id).slice(-3);
  const history: Message[] = [
    { from: 'user', text: '…' },
    ...before.map(({ text }): Message => ({ from: 'character', text })),
    ...talk,
  ];
  return { person: { ...person, examples: [], lines, knows }, history };
}
