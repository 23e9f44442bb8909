import { helpFor, inDanger, isEndangered } from './danger';
import { play } from './games';
import { open, type Person, pick, questionKind, type ReplyOptions, type Talk, talkOf } from './lines';
import { remembering, toQuestion } from './questions';
import { quoteFrom, saidBack } from './quoting';
import { later, told as subjects } from './subjects/told';
import { type Message, plainText, sharedWords, understand } from './understand';

const sorrow = ['crisis', 'death', 'fading', 'parting', 'bullied', 'alone', 'selfDoubt', 'userSad', 'worried'];
/** What is left out with somebody young. */
const tender = ['explicit', 'loved', 'flirt', 'likesMe', 'yourType', 'married', 'love', 'kissed', 'hug', 'hand'];
/** After these, somebody who grieves is still with their grief. */
const stillSad =
  /^(?:|agree|disagree|unsure|thanks|sorry|lost|better|goOn|back|aboutThem|patient|their(?:Family|Friend|Partner|Kids|Pet|Start)|wronged|frozen|howItWent|undecided|cantDoIt|wantsHappy|quarrel|silence|single|stillHung|sleepless|userTired|userAngry)$/;

/** Grief isn't over after one answer: it lasts until the user turns to something else. */
export const grieving = (told: readonly string[]): boolean =>
  isEndangered(told) ||
  told.slice(-10).reduce((still, text) => {
    const { keys, chatter, acted, parts } = understand(text);
    if (keys.some(key => sorrow.includes(key))) return true;
    const away = parts.some(({ asks, words }) => asks && !/\b(?:i|me|my)\b/.test(words));
    return still && !acted && !away && stillSad.test(chatter || (keys[0] ?? ''));
  }, false);

/** Danger comes before everything else. */
const help = ({ said, told, isNew }: Talk): string => helpFor([...told, said.text], isNew);

function decently({ young, said, choose }: Talk): string {
  if (young && said.acts.includes('hug')) return choose('pat');
  if (young && [...said.keys, ...said.acts].some(key => tender.includes(key)))
    return choose('young') || 'We stay friends, you and I. What else have you got?';
  return said.keys.includes('explicit') ? choose('explicit') || 'No. Anything else, though.' : '';
}

/** A word in the user's language first, then the character's own English. */
function inTheirTongue(talk: Talk): string {
  const { said, told, replies, person, choose, follow, beat } = talk;
  const { tongue } = said;
  if (!tongue) return '';
  const hello = tongue.answer.replace('{self}', person.name);
  const welcome = replies.some(reply => reply.includes(tongue.welcome.slice(0, 6))) ? '' : tongue.welcome;
  const hi = !told.length && tongue.key === 'greeting' && person.examples?.find(({ user }) => user === 'Hi');
  const line =
    (hi && open(hi.character)) ||
    (tongue.key === 'goOn' ? follow() : tongue.key && choose(tongue.key)) ||
    beat() ||
    choose('anything', own => !own.includes('{quote}'));
  return [hello, welcome, line].filter(Boolean).join(' ');
}

/** "Another one", after a joke or a story. */
function again({ said, since, choose }: Talk): string {
  const more =
    /^(?:(?:ok|haha|lol|please|and|tell me|do) )*(?:another|one more|again)(?: (?:one|joke|story|secret))?(?: please)?\W*$/.test(
      said.plain,
    );
  const last = more && ['joke', 'story', 'secret', 'past'].find(key => since(key) < 2);
  return last ? choose(last) : '';
}

const bare = (text: string) =>
  plainText(text)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();

/** What was prepared for the first minute: answers to the ideas that the app offers, and to a plain hello. */
function atTheDoor({ person, told, said, isNew }: Talk): string {
  const left = (person.examples ?? []).filter(({ character }) => isNew(character));
  const exact = left.find(({ user }) => bare(user) === bare(said.text));
  if (exact || told.some(text => understand(text).chatter !== 'greeting')) return open(exact?.character ?? '');
  if (said.chatter === 'greeting' || (said.acted && !said.parts.length))
    return open(left.find(({ user }) => user === 'Hi')?.character ?? '');
  const [best] = left.toSorted((a, b) => sharedWords(b.user, said.text) - sharedWords(a.user, said.text));
  return best && sharedWords(best.user, said.text) && said.wordCount < 9 ? open(best.character) : '';
}

/** These may well be the answer that the first line was waiting for. */
const atHand =
  /^(?:|fact|opinion|unseen|noticed|danger|whatNow|willYou|may\w+|past|advice|story|pizza|commute|aboutThem|theirPlan|theirOffer|theirLike|together)$/;
const aside = /^(?:greeting|returned|stopped|lost|mash)$/;

/** The second answer belongs to the first, unless the user has turned to something else. */
function insideTheDoor({ said, told, replies, facts, follow }: Talk): string {
  const [key = ''] = said.keys;
  const named = facts.get('name')?.at === told.length + replies.length;
  return named || tone.test(key) || aside.test(said.chatter) || (said.wordCount > 2 && !atHand.test(key))
    ? ''
    : follow('door');
}

/** Somebody grieves: few words, and no change of subject. */
function comfort({ said, told, choose, join, since }: Talk): string {
  const key = sorrow.find(name => said.keys.includes(name));
  if (key === 'userSad') return choose(since('userSad') > 0 ? key : 'stay');
  if (key) return join(choose(key), since('userSad') > 1 ? choose('userSad') : '');
  if (!grieving([...told, said.text])) return '';
  if (said.keys.includes('thanks')) return choose('welcome');
  const mourns = told.slice(-10).some(text => /death|fading/.test(understand(text).keys.join()));
  const [about = ''] = said.keys;
  return choose(
    mourns && /^(?:aboutThem|their)/.test(about) ? ['ofThem', 'stay'] : about === 'quarrel' ? about : 'stay',
  );
}

/** Enough of this: something else comes at once. */
function turnAway({ said, choose }: Talk): string {
  if (said.keys.includes('enoughAsked')) return `${choose('enoughAsked')} ${choose(['story', 'past'])}`;
  return said.keys.includes('drop') ? `${choose('drop')} ${choose(['ask', 'story'])}` : '';
}

/** A name, or whose name it is: it is used at once. */
function introduced({ facts, told, replies, choose, said }: Talk): string {
  const now = told.length + replies.length;
  if (facts.get('name')?.at === now) return choose('met');
  const given = /\b(?:call|name) (?:him|her|it|them) (\p{L}{2,12})[.!]*$/iu.exec(said.text)?.[1];
  if (given) return choose('nameMet', undefined, { it: given });
  const pet = [...facts].find(
    ([fact, { at }]) => at === now && /^(?:dog|cat|hamster|parrot|rabbit|horse|bird|fish|snake|turtle|pet)$/.test(fact),
  );
  const named = [...facts].find(([fact, { at }]) => at === now && /^(?!name|like|job|place|age|kid)/.test(fact));
  if (said.wordCount > 11) return '';
  return pet
    ? choose('petMet', undefined, { it: pet[1].value })
    : named
      ? choose('nameMet', undefined, { it: named[1].value })
      : '';
}

/** Something that the user told a while ago. */
function askAfter({ told, replies }: Talk): string {
  const asked = (line: string) => line.slice(-25);
  if (replies.slice(-8).some(reply => Object.values(later).some(line => reply.includes(asked(line))))) return '';
  for (const [key, line] of Object.entries(later)) {
    const at = told.findLastIndex(text => understand(text).keys.includes(key));
    const ago = told.length - at;
    const it = at < 0 ? undefined : understand(told[at]!).it;
    if (
      at >= 0 &&
      ago > 6 &&
      ago < 40 &&
      (it || !line.includes('{it}')) &&
      !replies.some(reply => reply.includes(asked(line)))
    )
      return line.replace('{it}', it ?? '');
  }
  return '';
}

/** The talk pauses: something the user told comes back, the scene moves, or the character asks something. */
function moveOn(talk: Talk): string {
  const { replies, told, since, choose, beat, seed } = talk;
  // Not one question after another.
  if (questionKind(replies.at(-1) ?? '')) return beat() || choose(['story', 'secret', 'past', 'ask']);
  if (since('goOn') < 2) return beat() || askAfter(talk) || choose(['ask', 'story']);
  const mentioned =
    since('remember') > 20 && told.length > 24 ? choose('remember', line => /\{(?:name|like)\}/.test(line)) : '';
  const scene = pick(2, seed, replies.length) ? beat() : '';
  return askAfter(talk) || mentioned || scene || choose('ask') || beat() || choose(['story', 'secret', 'past']);
}

/** "Ok", "lol", "go on": the talk is the character's to carry. */
function idle(talk: Talk): string {
  const { said, told, choose, follow, since, beat, join, replies } = talk;
  const { chatter } = said;
  if (!chatter || chatter === 'back' || said.acted) return '';
  if (
    ['greeting', 'returned', 'lost', 'reallySo', 'mash', 'soSo', 'stopped', 'plea', 'theEnd', 'polite'].includes(
      chatter,
    )
  )
    return choose(chatter);
  if (/^(?:dis)?agree$|^unsure$/.test(chatter) && isTelling(told)) return choose('heard');
  const next = follow() || (since('goOn') === 0 && beat());
  if (next) return next;
  if (chatter === 'urgent') return choose(chatter) || moveOn(talk);
  if (chatter === 'goOn') return (since('story') === 0 && choose('after')) || moveOn(talk);
  if (/^(?:dis)?agree$|^unsure$/.test(chatter))
    return (questionKind(replies.at(-1) ?? '') === 'yesNo' && choose(chatter)) || moveOn(talk);
  return join(since(chatter) > 5 ? choose(chatter, line => line.length < 80 && !line.includes('?')) : '', moveOn(talk));
}

/** Something done: it is answered, and after a plain answer the scene moves. */
function toAction({ said, choose, since, beat, join, owns }: Talk): string {
  if (!said.acted || said.parts.some(({ keys }) => keys.length)) return '';
  const [act = 'acted'] = said.acts;
  if (act === 'acted') return beat() || choose(act);
  const particular = owns(act);
  const line = choose(act);
  return particular || since('goOn') > 2 ? line : join(line, beat());
}

const tone =
  /^(?:goodbye|teased|cares|advised|described|repeated|stillHere|wished|nervy|doubt|kidding|bored|insult|loved|flirt|compliment|user(?!Tired)|better|sorry|pity|thanks|savedMe)/;

/** Something told: the answer that the last question was waiting for, or a word on just that subject. */
function toStatement({ said, follow, choose, since, beat }: Talk): string {
  const [key = ''] = said.keys;
  if (tone.test(key) && (key !== 'thanks' || said.wordCount < 7)) return choose(key);
  // A short answer is one to the question; a longer one may have a subject of its own.
  const next = said.wordCount < (key ? 6 : 14) ? follow('ask') : '';
  if (next) return next;
  if (!key && said.wordCount < 5 && since('goOn') === 0) return beat();
  return choose(said.keys.filter(name => since(name) > 1));
}

/** What people tell of themselves, without what is said in passing or to the scene. */
const inPassing =
  /^(?:theirOffer|together|aboutThem|likesHere|pizza|closeCall|preface|takeMe|owed|keepsIt|chilly|luck|theirLike)$/;
const ofTheirOwn = new Set(subjects.map(({ key }) => key).filter(key => !inPassing.test(key)));
const ofThemselves =
  /^(?:(?:and|so|but|then|because|well) )*(?:i|my|we)\b(?! (?:think|see|hear|know|guess|can|will|bet|trust|want you|like you))(?: \S+){3,}/;
/** They are in the middle of telling something of their own; no scene breaks in on that. */
const isTelling = (messages: readonly string[]) =>
  messages.slice(-2).some(text => {
    const { keys, plain, parts } = understand(text);
    return keys.some(key => ofTheirOwn.has(key)) || (parts.every(({ asks }) => !asks) && ofThemselves.test(plain));
  });

/** Said back to somebody, this would sound like an order. */
const modal = /^you(?:'ll|'d)? (?:should|will|won't|would|can|can't|could|might|must|need)\b/;

/** Nobody prepared for this: the character's own turn of phrase, the user's words, or the scene. */
function whatever(talk: Talk): string {
  const { said, told, choose, since, beat, recall, join } = talk;
  const back = said.wordCount < 12 ? saidBack(said.text) : '';
  const quote = said.wordCount > 3 ? quoteFrom(said.text) : '';
  return (
    (isTelling([...told, said.text]) && choose('heard')) ||
    recall(1.2) ||
    (told.length < 5 && said.wordCount < 7 && beat()) ||
    (since('goOn') === 0 && said.wordCount < 8 && beat()) ||
    (quote && since('anything', '{quote}') > 9 && choose('anything', line => line.includes('{quote}'), { quote })) ||
    (back && !modal.test(back) && since('echo') > 5 && choose('echo', undefined, { back })) ||
    (said.wordCount < 5 && join(since('noted') > 3 ? choose('noted') : '', moveOn(talk))) ||
    (since('heard') > 1 && choose('heard')) ||
    choose('anything', line => !line.includes('{quote}'))
  );
}

/** Whoever has something to say first, says it. */
const inOrder = [
  help,
  decently,
  inTheirTongue,
  play,
  remembering,
  again,
  atTheDoor,
  comfort,
  turnAway,
  insideTheDoor,
  toQuestion,
  introduced,
  idle,
  toAction,
  toStatement,
  whatever,
  moveOn,
];

/** Whether a silence may be broken: not twice, not after a goodbye, and not while somebody may be ringing for help. */
export function mayBreakSilence(history: readonly Message[]): boolean {
  if (inDanger(history)) return false;
  const last = history.findLast(({ from }) => from === 'user')?.text ?? '';
  const alone = history.length > 1 && history.slice(-2).every(({ from }) => from === 'character');
  return !alone && !understand(last).keys.includes('goodbye') && understand(last).tongue?.key !== 'goodbye';
}

/** What happens next, without a word from the user: a turn of the scene, or a question. */
export function nextTurn(person: Person, history: readonly Message[], options: ReplyOptions): string {
  const talk = talkOf(person, history, '*waits*', options);
  return talk.beat() || talk.choose(['story', 'secret', 'past', 'dream', 'ask']);
}

/** The character's next reply to `text`, made of their own lines. `history` is the chat before it, newest last. */
export function nextReply(person: Person, history: readonly Message[], text: string, options: ReplyOptions): string {
  const talk = talkOf(person, history, text, options);
  for (const answer of inOrder) {
    const reply = answer(talk);
    if (reply) return reply;
  }
  return talk.choose(['anything', 'heard', 'question']);
}
