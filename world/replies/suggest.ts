import { actions, after, thoughts, toQuestions, turns } from './ideas';
import { holds, type Person, pick, questionKind, type ReplyOptions, tender } from './lines';
import { grieving } from './reply';
import { type Message, saysYoung, understand } from './understand';

type Hearer = Pick<ReplyOptions, 'young'>;

/** Nothing for somebody young to say, or to be thought of them. */
const intimate = /\b(?:closer|love)\b/;

/** The two things that a question like "Tea or coffee?" leaves to choose from. */
function choices(text: string): string[] {
  const [, one, other] =
    /(?:^|[,:.*] |\b(?:be|it|you|something) )((?:[\p{L}-]+ ){0,2}[\p{L}-]+),? or ((?:[\p{L}-]+ ){0,2}[\p{L}-]+)\?/iu.exec(
      text,
    ) ?? [];
  return one && other ? [one, other].map(choice => `${choice.charAt(0).toUpperCase()}${choice.slice(1)}.`) : [];
}

/** Three things the user might say next: an answer, an action, a turn of subject. */
export function suggestReplies(person: Person, history: readonly Message[], hearer: Hearer = {}): string[] {
  const said = history.filter(({ from }) => from === 'user').map(({ text }) => text);
  const young = hearer.young || said.some(saysYoung);
  const heard = history.filter(({ from }) => from === 'character').map(({ text }) => text);
  // Their own ideas for the first answer; whoever looks again wants others.
  if (!said.length && heard.length < 2 && person.suggestions?.length === 3) return [...person.suggestions];
  if (grieving(said))
    return ["I don't know where to start.", '*takes a deep breath*', 'Can we talk about something else?'];

  const last = heard.at(-1) ?? '';
  const from = Object.keys(after).find(key => (person.lines[key] ?? []).some(line => holds(last, line))) ?? '';
  const kind = questionKind(last);
  const answers = kind
    ? [
        ...choices(last),
        ...(choices(last).length ? [] : (toQuestions[kind.replace('whose', 'who').replace('which', 'what')] ?? [])),
      ]
    : after[from];
  const one = (options: readonly string[], place: string) => {
    const fitting = options.filter(option => !(young && intimate.test(option)));
    const unsaid = fitting.filter(option => !said.slice(-20).includes(option));
    const left = unsaid.length ? unsaid : fitting;
    return left[pick(left.length, history.length, person.name, place)] ?? '';
  };
  const untold = turns.filter(
    ([key]) => !heard.some(text => (person.lines[key] ?? []).some(line => holds(text, line))),
  );
  return [
    one(answers?.length ? answers : toQuestions['']!, 'answer'),
    one(actions, 'action'),
    one(
      (untold.length ? untold : turns).map(([, turn]) => turn),
      'turn',
    ),
  ];
}

/** Where the things are that somebody thinks of and doesn't mention. */
const untold = [
  'secret',
  'past',
  'fear',
  'love',
  'family',
  'dream',
  'regret',
  'lonely',
  'proud',
  'happy',
  'travels',
  'married',
  'yourFriends',
  'yourHobby',
];

/** What the character thinks and doesn't say: a word on the last message, and now and then something of their own. */
export function openingThoughts(person: Person, history: readonly Message[], hearer: Hearer = {}): string {
  const young = hearer.young || history.some(({ from, text }) => from === 'user' && saysYoung(text));
  const text = history.findLast(({ from }) => from === 'user')?.text ?? '';
  const heard = history.filter(({ from }) => from === 'character').map(message => message.text);
  const { keys, parts, wordCount, acted } = understand(text);
  const has = (...names: readonly string[]) => names.some(name => keys.includes(name));
  const sorts: readonly (readonly [string, boolean])[] = [
    ['sad', grieving([text])],
    ['young', young],
    ['fond', has('flirt', 'loved', 'compliment', 'likesMe')],
    ['insult', has('insult')],
    ['acted', acted],
    ['question', parts.some(({ asks }) => asks)],
    ['short', text !== '' && wordCount < 4],
    ['told', keys.length > 0],
  ];
  const [sort = ''] = sorts.find(([, fits]) => fits) ?? [];
  const own = untold
    .filter(key => !(young && ['love', 'married'].includes(key)))
    .flatMap(key => person.lines[key] ?? [])
    .filter(line => !heard.some(reply => holds(reply, line)) && !(young && tender.test(line)))
    .map(line => /^(?:\*[^*]+\* )?([^.!?“”*‖]{24,110}\.)/.exec(line)?.[1] ?? '')
    .filter(
      sentence => /\b(?:I|my|me|we)\b/i.test(sentence) && !/\b(?:you|your|yours|that|it|say|ask)\b/i.test(sentence),
    );
  // In one style every reply carries a thought: what was thought before comes again only when nothing else is left.
  const unthought = (options: readonly string[]) =>
    options.filter(option => !heard.some(reply => reply.includes(option)) && !(young && intimate.test(option)));
  const fitting = thoughts[sort] ?? [];
  const [options = fitting] = [unthought(fitting), unthought(thoughts[young ? 'young' : '']!)].filter(
    left => left.length,
  );
  const thought = options[pick(options.length, history.length, person.name)] ?? '';
  const more = own[pick(own.length || 1, history.length, 'own')];
  return sort === 'sad' || !more || pick(3, history.length, 'more') === 0 ? thought : `${thought} ${more}`;
}
