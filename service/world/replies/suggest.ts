import { holds, type Person, pick, questionKind } from './lines';
import { grieving } from './reply';
import { type Message, quoteFrom, understand } from './understand';
import { actions, answers, thoughts, turns } from './words';

/** Three things the user might say next: an answer, an action, a turn of subject. */
export function suggestReplies(person: Person, history: readonly Message[]): string[] {
  const said = history.filter(({ from }) => from === 'user').map(({ text }) => text);
  const heard = history.filter(({ from }) => from === 'character').map(({ text }) => text);
  // Their own ideas for the first answer; whoever looks again wants others.
  if (!said.length && heard.length < 2 && person.suggestions?.length === 3) return [...person.suggestions];
  if (grieving(said))
    return ["I don't know where to start.", '*takes a deep breath*', 'Can we talk about something else?'];
  const last = heard.at(-1) ?? '';
  const kind = questionKind(last);
  const sort =
    kind === 'yesNo' && /\bor\b[^.!?]*\?[^?]*$/.test(last)
      ? 'or'
      : kind === 'which'
        ? 'or'
        : /^who/.test(kind)
          ? 'who'
          : kind;
  const unsaid = (options: readonly string[], place: string) => {
    const left = options.filter(option => !said.slice(-20).includes(option));
    return (
      (left.length ? left : options)[pick((left.length ? left : options).length, history.length, person.name, place)] ??
      ''
    );
  };
  const untold = turns.filter(
    ([key]) => !(person.lines[key] ?? []).some(line => heard.some(text => holds(text, line))),
  );
  return [
    unsaid(answers[sort] ?? answers[''] ?? [], 'answer'),
    unsaid(actions, 'action'),
    unsaid(
      (untold.length ? untold : turns).map(([, turn]) => turn),
      'turn',
    ),
  ];
}

/** What the character thinks and doesn't say: a word on the last message, and something of their own. */
export function openingThoughts(person: Person, history: readonly Message[]): string {
  const text = history.findLast(({ from }) => from === 'user')?.text ?? '';
  const heard = history.filter(({ from }) => from === 'character').map(message => message.text);
  const { keys, question, wordCount, language } = understand(text);
  const quote = language ? '' : quoteFrom(text, false);
  const has = (...names: readonly string[]) => names.some(name => keys.includes(name));
  const sort = has('userSad', 'crisis')
    ? 'userSad'
    : has('flirt', 'love', 'compliment')
      ? 'fond'
      : has('insult')
        ? 'insult'
        : question
          ? 'question'
          : quote
            ? 'quote'
            : text && wordCount < 4
              ? 'short'
              : '';
  const options = thoughts[sort] ?? [];
  const own = ['secret', 'past', 'fear', 'love', 'family', 'dream', 'whoAreYou']
    .flatMap(key => person.lines[key] ?? [])
    .filter(line => !heard.some(reply => holds(reply, line)))
    .map(
      line => /^(?:\*[^*]+\* )?((?:I(?:['’]\w+)?|My|Once|There(?:'s| was)) [^.!?“”*]{24,110}\.)/.exec(line)?.[1] ?? '',
    )
    .filter(sentence => sentence && !/\b(?:you|your|yours|that|it)\b/i.test(sentence));
  const thought = (options[pick(options.length, history.length, person.name)] ?? '').replace('{quote}', quote);
  return sort === 'userSad' || !own.length
    ? thought
    : `${thought} ${own[pick(own.length, history.length, 'own')] ?? ''}`;
}
