import { type Person, type ReplyOptions, voiceOf } from './lines';
import { ordinaryIn, sumIn } from './ordinary';
import { type Message, plainText, understand } from './understand';
import { plain } from './words';

const feeling = /^user|insult|love|flirt|compliment/;
/** Subjects that come up in passing. */
const topical = new Set(['food', 'music', 'weather', 'work', 'family']);
/** What is often said on the way to something else. */
const small = new Set(['greeting', 'agree', 'disagree', 'goOn', 'lost', 'back', 'drop']);
/** Guesses from very common words; something of the character's on the same subject is a better answer. */
const loose = new Set(['opinion', 'why', 'past', 'whatDoYouDo', 'advice']);
const stillSad = new Set([
  'agree',
  'disagree',
  'thanks',
  'sorry',
  'lost',
  'drop',
  'family',
  'work',
  'food',
  'weather',
  'music',
  'userTired',
  'userAngry',
  'love',
  'advice',
  'why',
]);
/** Ordinary questions about what happens just now. */
const ofTheScene = new Set(['noticed', 'danger', 'whoIsIt', 'whatIsIt', 'whatNow', 'mayI']);
/** The user wants something to happen. */
const wish =
  /^(?:(?:ok|please|then|now|so) )*(?:(?:can|may|could) (?:i|we|you)|let me|show|give|read|open|take|pick|play|do|try|put|get|bring|turn|use|hand|pass|look|wait|stop|come)\b/;
const ofOneself =
  /^(?:(?:and|so|but|no|yes|well|anyway|yesterday|today) )*(?:i|im|ive|id|my|mine|we|weve)\b(?! (?:think|see|hear|dont know|know|guess|can|bet|will|scared))/;
/** Answers that are an amount or a time; they don't fit "who" or "what". */
const amount = /^(?:forty|three|roughly|mostly|somewhere)\b|estimate|per cent|\bkilo\b/i;
const recovered = /\b(?:its|im) (?:ok|fine|alright)\b|long time ago|\bbetter\b/;

/** Grief isn't over after one answer: it lasts until the user turns to something else. */
export const grieving = (told: readonly string[]): boolean =>
  told.slice(-10).reduce((still, text) => {
    const { keys, acted, question } = understand(text);
    if (keys.includes('userSad') || keys.includes('crisis')) return true;
    const asksAway = question !== '' && !/\b(?:i|im|me|my)\b/.test(plainText(text).replace(/^tell me/, ''));
    return still && !acted && !asksAway && !recovered.test(plainText(text)) && keys.every(key => stillSad.has(key));
  }, false);

/** What is left out with somebody young, beside love. */
const tender = new Set(['date', 'hand', 'blushing', 'missed', 'hug']);

/** The character's next reply to `text`, made of their own lines. `history` is the chat before it, newest last. */
export function nextReply(person: Person, history: readonly Message[], text: string, options: ReplyOptions): string {
  const { said, told, young, facts, lastKind, quote, since, choose, has, beat, recall, join, withQuestion } = voiceOf(
    person,
    history,
    text,
    options,
  );
  const plainly = plainText(text);
  const is = (key: string) => said.keys.includes(key);
  const keys = said.keys.filter(key => !small.has(key) && !(key === 'why' && !said.question));
  const sad = grieving([...told, text]);
  const quoting = (line: string) => line.includes('{quote}');
  /** An ordinary thing with an ordinary answer, unless the last reply was one of these already. */
  const common = ordinaryIn(text, said.question !== '').find(key => has(key) && since(key) > 1) ?? '';

  /** One clear subject, or two when they stand in different parts of the message. */
  const toSubject = (main: string): string => {
    const about = said.question && loose.has(main) ? recall(0.2) : '';
    if (about) return about;
    const second = keys.find(
      key => key !== main && !topical.has(key) && !(feeling.test(main) && feeling.test(key)) && said.apart(main, key),
    );
    if (!second) return choose([main]);
    const [first = '', then = ''] = [main, second].sort(
      (a, b) => (said.places.get(a) ?? 0) - (said.places.get(b) ?? 0),
    );
    return join(choose([first]), choose([then]));
  };

  const toQuestion = (): string => {
    const sum = sumIn(plainly);
    if (sum) return sum;
    const asked = keys.find(key => topical.has(key) && has(key));
    const about = recall(common || asked ? 1 : 0.2);
    if (about) return about;
    if (asked) return choose([asked]);
    if (is('back')) return choose(['past', 'secret']);
    // In the middle of a scene its next beat answers "Who is it?"; later on somebody has to.
    if (common) return (ofTheScene.has(common) && since('goOn') === 0 && beat()) || choose([common]);
    if (keys.length) return choose(keys);
    // "What is it?" in the middle of a scene is a question to the scene.
    if ((since('goOn') === 0 && !/\byour?\b/.test(plainly)) || since('question') === 0 || wish.test(plainly))
      return beat() || choose(['question']);
    const counts = /\b(?:how|when)\b|\d/.test(plainly);
    return choose(
      ['question'],
      line => (said.question === 'yesNo' || !/\b(?:yes|no)\b/i.test(line)) && (counts || !amount.test(line)),
    );
  };

  /** Something the user told a while ago, now and then. */
  const fromMemory = (): string => {
    if (['remember', 'pet', 'job', 'place'].some(list => since(list) < 6)) return '';
    const due = [...facts].filter(
      ([fact, { at }]) => history.length - at > 7 && (/name|like/.test(fact) || since(fact) > 24),
    );
    const [fact = ''] = due[options.seed % (due.length || 1)] ?? [];
    return /name|like/.test(fact) ? choose(['remember'], line => line.includes(`{${fact}}`)) : fact && choose([fact]);
  };

  const toStatement = (): string => {
    if (facts.get('pet')?.at === history.length) return choose(['petMet']);
    if (facts.get('name')?.at === history.length)
      return join(
        choose(['met']),
        choose(['anything'], line => !quoting(line)),
      );
    // Somebody who speaks of their own life wants an answer to that, not the next beat; after a few such answers the scene moves again.
    const longer = said.wordCount > 2;
    const telling =
      (said.wordCount > 9 ||
        (longer && [plainly, plainText(told.at(-1) ?? '')].some(message => ofOneself.test(message)))) &&
      since('goOn') < 4;
    const remembered = since('goOn') > 0 && !text.includes('!') && !telling && said.wordCount < 5 ? fromMemory() : '';
    if (remembered) return remembered;
    if (is('greeting') && (!told.length || !longer)) return choose(['greeting']);
    if (common) return choose([common]);
    if (since('goOn') === 0 && !telling)
      return join(quote && said.wordCount > 3 ? choose(['anything'], quoting) : '', beat()) || choose(['anything']);
    const topic =
      said.wordCount < 20 && keys.filter(has).sort((a, b) => (said.places.get(a) ?? 0) - (said.places.get(b) ?? 0))[0];
    if (topic) return choose([topic]);
    if (is('agree') || is('disagree'))
      return lastKind === 'yesNo' ? choose([is('agree') ? 'agree' : 'disagree']) : beat() || choose(['shortAnswer']);
    if (quote) return choose(['anything'], quoting);
    if (!said.topics.length && said.wordCount < 4)
      return (since('shortAnswer') > 3 && choose(['shortAnswer'])) || beat() || choose(['userBored', 'shortAnswer']);
    return recall(1.2) || (since('anything') === 0 && !telling && beat()) || choose(['anything']);
  };

  const answer = (): string => {
    // Nothing clever here, and these lines may come again.
    if (is('crisis')) return choose(['crisis']) || (plain.crisis?.[0] ?? '');
    if (sad && told.slice(-10).some(message => understand(message).keys.includes('crisis')))
      return choose(['near']) || (plain.crisis?.[0] ?? '');
    if (['flirt', 'love', 'compliment'].some(is) || tender.has(common))
      if (young) return choose(['young']) || (plain.young?.[0] ?? '');
    if (is('greeting') && !told.length && !keys.length) return choose(['greeting']);
    const again = /^(?:(?:ok|haha|lol|please|and) )*(?:tell me )?(?:another|one more|again)\b/.test(plainly);
    const last = again && ['joke', 'story', 'secret', 'past'].find(key => since(key) < 2);
    if (last) return choose([last]);
    // Whoever asks for a name gets it.
    if (/\b(?:your name|who are you)\b/.test(plainly) && is('whoAreYou')) {
      const names = [...person.name.split(' ').filter(word => word.length > 2), '{self}'];
      return choose(['whoAreYou', 'name'], line => names.some(name => line.includes(name)));
    }
    const main = keys.find(key => !topical.has(key));
    if (main && !(loose.has(main) && (common || keys.some(key => topical.has(key))))) return toSubject(main);
    if (is('drop')) return join(choose(['drop']), beat() || choose(['ask']));
    if (is('lost')) return join(choose(['lost']), choose(['ask']));
    if (is('goOn')) {
      const tale = ['story', 'past', 'secret', 'love', 'family', 'fear'].some(key => since(key) === 0);
      return (
        (tale && /then|happen|next/.test(plainly) && choose(['after'])) || beat() || choose(['story', 'userBored'])
      );
    }
    if (said.language && !said.keys.length)
      return (since('foreign') > 24 && choose(['foreign'])) || beat() || choose(['userBored']);
    if (said.question && !(is('greeting') && said.wordCount < 3)) return toQuestion();
    if (wish.test(plainly) && keys.some(has)) return choose(keys);
    if (said.acted && common) return join(choose([common]), since('goOn') < 4 ? beat() : '');
    if (said.acted || wish.test(plainly)) return beat() || choose(['anything']);
    if (sad && !is('greeting')) return choose([since('stay') > 1 ? 'stay' : 'userSad']);
    return toStatement();
  };

  const reply = answer() || choose(['anything', 'story', 'past', 'secret', 'opinion']);
  return sad || ['crisis', 'real', 'goodbye', 'userAngry'].some(is) ? reply : withQuestion(reply);
}
