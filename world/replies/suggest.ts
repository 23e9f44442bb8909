import { knownBy } from '../knows';
import { answersInDanger, isEndangered } from './danger';
import { actions, after, gestures, thoughts, toQuestions, turns } from './ideas';
import { holds, type Person, pick, questionKind, type ReplyOptions, tender } from './lines';
import { stemsOf } from './listener';
import { askedIn, quoteFrom } from './quoting';
import { grieving } from './reply';
import { type Message, saysYoung, understand } from './understand';

type Hearer = Pick<ReplyOptions, 'young'>;

const saidBy = (who: Message['from'], history: readonly Message[]) =>
  history.filter(({ from }) => from === who).map(({ text }) => text);

const verbs = /^(?:is|are|was|were|do|does|did|will|would|can|could|shall|should|have|has)\b/i;
const lead = /^(?:(?:so|and|are|is|was|it|you|that|they|this|do|want|we|shall|only|just) )+/i;

/** The two things that a question like "Tea or coffee?" leaves to choose from. */
function choices(text: string): string[] {
  const [, ...found] =
    /(?:^|[,:.!?*] |\b(?:be|it|you|something) )((?:[\p{L}’'-]+ ){0,2}[\p{L}’'-]+),? or ((?:[\p{L}’'-]+ ){0,2}[\p{L}’'-]+)\?/iu.exec(
      text,
    ) ?? [];
  const both = found.map(choice => choice.replace(lead, ''));
  return both.some(choice => verbs.test(choice))
    ? []
    : both.map(choice => `${choice.charAt(0).toUpperCase()}${choice.slice(1)}.`);
}

/** Answers to a question, or a word on what was told. */
function answersTo(person: Person, last: string): readonly string[] {
  const either = choices(last);
  if (either.length) return either;
  if (/\bhow (?:many|much|long|often|old|far)\b[^?]*\?\W*$/i.test(last)) return toQuestions.howMany!;
  const kind = questionKind(last)
    .replace(/whose|whom/, 'who')
    .replace('which', 'what');
  if (kind) return toQuestions[kind]!;
  return Object.entries(after).find(([key]) => (person.lines[key] ?? []).some(line => holds(last, line)))?.[1] ?? [];
}

/** What was just handed over is taken; else something that goes with what was said. */
function actionsAfter(last: string): readonly string[] {
  const thing =
    /\b(?:hands|gives|passes|offers|slides|pushes|lends|throws|tosses|holds out)(?: (?:you|across|over))* (?:an?|the|his|her|their|half an?|another) ((?:[\p{L}’'-]+ )??[\p{L}’'-]+)(?=[,.*]| (?:to|across|over|out|with|and|that|from|for|back)\b)/iu.exec(
      last,
    )?.[1];
  const fitting = actions.filter(([words]) => words.test(last)).map(([, action]) => action);
  return thing && !/^(?:hand|look|smile)$/.test(thing) ? [`*takes the ${thing}*`, ...fitting] : fitting;
}

/** Questions that the character has a good answer to, the ones nearest to what they said last first. */
function questionsFor(person: Person, told: readonly string[], heard: readonly string[], young: boolean): string[] {
  const last = new Set(stemsOf(heard.at(-1) ?? '').filter(word => word.length > 3));
  const near = (text = '') => stemsOf(text).filter(word => last.has(word)).length;
  const wasSaid = (lines: readonly string[] = []) => lines.some(line => heard.some(reply => holds(reply, line)));
  const own = (knownBy(person)?.asked ?? [])
    .filter(
      ({ ask, says }) => !told.includes(ask) && !wasSaid(says) && !(young && tender.test(`${ask} ${says.join()}`)),
    )
    .map(({ ask, says }) => ({ ask, weight: 3 * near(ask) + near(says[0]) }))
    .sort((one, other) => other.weight - one.weight)
    .map(({ ask }) => ask);
  const others = turns.filter(([key]) => !(young && key === 'love') && !wasSaid(person.lines[key]));
  return own.length > 1 ? own : (others.length ? others : turns).map(([, turn]) => turn);
}

/** Three things the user might say next: an answer, an action, a question. */
export function suggestReplies(person: Person, history: readonly Message[], hearer: Hearer = {}): string[] {
  const told = saidBy('user', history);
  const heard = saidBy('character', history);
  const young = hearer.young || told.some(saysYoung);
  if (isEndangered(told)) return answersInDanger(told);
  // Their own ideas for the first answer; whoever looks again wants others.
  if (!told.length && heard.length < 2 && person.suggestions?.length === 3) return [...person.suggestions];
  if (grieving(told))
    return ["I don't know where to start.", '*takes a deep breath*', 'Can we talk about something else?'];

  const last = heard.at(-1) ?? '';
  const one = (options: readonly string[], place: string) => {
    const unsaid = options.filter(option => !told.slice(-20).includes(option));
    const left = unsaid.length ? unsaid : options;
    return left[pick(left.length || 1, history.length, person.name, place)];
  };
  const questions = questionsFor(person, told, heard, young);
  const question = one(questions.slice(0, 4), 'question')!;
  return [
    one(answersTo(person, last), 'answer') ?? questions.find(other => other !== question)!,
    one(actionsAfter(last), 'action') ?? one(gestures, 'action')!,
    question,
  ];
}

/** What the character thinks of the user's last message, and doesn't say. */
export function openingThoughts(person: Person, history: readonly Message[], hearer: Hearer = {}): string {
  const told = saidBy('user', history);
  const heard = saidBy('character', history);
  const young = hearer.young || told.some(saysYoung);
  if (isEndangered(told)) return "I only want to know that they're safe, and that somebody is with them.";
  const text = told.at(-1) ?? '';
  const { keys, parts, wordCount, acted } = understand(text);
  const sorts: readonly (readonly [string, boolean])[] = [
    ['sad', grieving(told)],
    ['fond', !young && /\b(?:flirt|loved|compliment|likesMe)\b/.test(keys.join(' '))],
    ['acted', acted],
    ['asked', parts.some(({ asks }) => asks)],
    ['quiet', text !== '' && wordCount < 4],
    ['told', text !== ''],
  ];
  const sort = sorts.find(([, fits]) => fits)?.[0] ?? 'any';
  // In one style every reply carries a thought: what was thought before comes again only when nothing else is left.
  const unthought = (options: readonly string[] = []) =>
    options.filter(option => !heard.some(reply => reply.includes(option)) && !(young && tender.test(option)));
  const own = knownBy(person)?.thinks;
  const lists = [own?.[sort], sort === 'sad' ? [] : own?.any, thoughts[sort], thoughts.any].map(unthought);
  // Now and then they think of something that has nothing to do with it.
  const [first = [], other = []] = lists;
  const options =
    sort !== 'sad' && other.length && pick(3, history.length, person.name, 'away') === 0
      ? other
      : (lists.find(list => list.length) ?? thoughts.any!);
  const thought = options[pick(options.length, history.length, person.name)] ?? '';
  const taken =
    options === first && /asked|told/.test(sort)
      ? sort === 'asked'
        ? askedIn(text)
        : quoteFrom(text).replace(/$/, '.')
      : '';
  return taken && pick(2, history.length, 'quote') ? `“${taken}” ${thought}` : thought;
}
