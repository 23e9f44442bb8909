import { helpFor, inDanger, isEndangered } from './danger';
import { play } from './games';
import { type Person, pick, questionKind, type ReplyOptions, type Talk, talkOf } from './lines';
import { quoteFrom } from './quoting';
import { either, reckoning, remembering } from './remembering';
import { subjectOf } from './subjects/subject';
import { wordInTheirTongue } from './tongues';
import { type Message, plainText, understand } from './understand';

const sorrow = ['crisis', 'death', 'fading', 'parting', 'bullied', 'alone', 'selfDoubt', 'userSad', 'worried'];
/** What is left out with somebody young. */
const intimate = ['explicit', 'loved', 'flirt', 'likesMe', 'yourType', 'married', 'love', 'kissed', 'hug', 'hand'];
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

function decently({ young, said, choose, heard }: Talk): string {
  const [best] = heard;
  const subject = best && best.score > 0 ? (best.card.subject ?? '') : '';
  if (young && said.acts.includes('hug')) return choose('pat');
  if (young && [subject, ...said.keys, ...said.acts].some(key => intimate.includes(key)))
    return choose('young') || 'We stay friends, you and I. What else have you got?';
  return said.keys.includes('explicit') ? choose('explicit') || 'No. Anything else, though.' : '';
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

/** Somebody grieves: few words, and no change of subject. */
function comfort({ said, told, choose, join, since }: Talk): string {
  const key = sorrow.find(name => said.keys.includes(name));
  if (key === 'death' || key === 'fading') return join(choose('death'), since('userSad') > 1 ? choose('userSad') : '');
  if (key) return choose([subjectOf(key), 'userSad', 'stay']);
  if (!grieving([...told, said.text])) return '';
  if (said.keys.includes('thanks')) return choose('welcome');
  const mourns = told.slice(-10).some(text => /death|fading/.test(understand(text).keys.join()));
  return choose(mourns && said.keys[0] === 'aboutThem' ? ['ofThem', 'stay'] : 'stay');
}

/** What "and you?" asks, after the user has told something. */
const mirrored: Readonly<Record<string, string>> = {
  theirPlace: 'yourHome',
  theirJob: 'whatDoYouDo',
  work: 'whatDoYouDo',
  theirPet: 'yourPets',
  theirKids: 'yourKids',
  theirPartner: 'married',
  crush: 'love',
  theirFamily: 'family',
  theirFriend: 'yourFriends',
  plan: 'dream',
  userScared: 'fear',
  study: 'yourSchool',
  ate: 'food',
  culture: 'yourFilm',
  hobby: 'yourHobby',
  travelled: 'travels',
  userTired: 'yourNight',
};

/** "And you?" wants to know what was just told or asked, of the character. */
function inReturn({ said, told, choose, follow }: Talk): string {
  if (said.chatter !== 'back' || !told.length) return '';
  const [before = ''] = understand(told.at(-1) ?? '').keys.map(subjectOf);
  return follow() || choose([mirrored[before] ?? 'howAreYou', 'past']);
}

/** So little was said that the scene may move. */
const passing = /^(?:goOn|agree|disagree|unsure|laughed|liked|amazed|meToo|wait|anyway)$/;

/** Word for word what the app suggests, or what is known that people ask just them. */
function foreseen({ heard, said, tell }: Talk): string {
  const bare = (text: string) => text.replace(/[^\p{L}\p{N}]+/gu, ' ').trim();
  const own = heard.filter(({ card }) => !card.subject).slice(0, 3);
  const asked = own.find(({ card }) => card.cues.some(cue => bare(plainText(cue)) === bare(said.plain)));
  return asked ? tell(asked.card.says) : '';
}

/** Answers just what was said, when there is something to say on it. */
function fitting({ heard, choose, tell, told, said, known }: Talk): string {
  const asks = said.parts.some(({ asks }) => asks);
  const idle = passing.test(subjectOf(said.chatter));
  for (const { card, score } of heard.slice(0, 3)) {
    if (score < (card.opening ? -0.5 : 0)) break;
    // What fits their first words only by half fits the lines for any other answer better.
    if (!told.length && known && !card.opening && !card.subject && score < 1 && !asks) continue;
    // "Go on" isn't "Go on, knock at her door".
    if (idle && !card.subject && !card.opening) continue;
    if (passing.test(card.subject ?? '')) {
      // "Ok, I should go to bed" says more than "ok".
      if (said.wordCount > 3 && !said.chatter) continue;
      break;
    }
    const line = card.subject ? choose(card.subject) : tell(card.says);
    if (line) return line;
  }
  return '';
}

/** The next turn of the scene, or something of the character's own. */
function moveOn({ replies, since, choose, beat, seed }: Talk): string {
  const asked = questionKind(replies.at(-1) ?? '');
  if (since('goOn') < 3 || asked || pick(3, seed, replies.length)) return beat() || choose(['story', 'secret', 'ask']);
  return choose('ask') || beat() || choose(['story', 'secret', 'past']);
}

/** "Ok", "lol", "go on": the talk is the character's to carry. */
function idle(talk: Talk): string {
  const { said, heard, choose, follow, since, join, replies } = talk;
  const [best] = heard;
  const subject = subjectOf(said.chatter) || (best && best.score > 0 ? (best.card.subject ?? '') : '');
  if (!passing.test(subject) || said.acted) return '';
  const next = follow();
  if (next) return next;
  // A yes or a no to a question of theirs is an answer, not only a sign of life.
  const answers = /^(?:dis)?agree$|^unsure$/.test(subject) && questionKind(replies.at(-1) ?? '') === 'yesNo';
  if (answers) return choose(subject) || moveOn(talk);
  const word = subject === 'goOn' || since(subject) < 4 ? '' : choose(subject, line => line.length < 110);
  return join(word, moveOn(talk));
}

/** Something done: the scene answers it. */
function toAction({ said, told, known, choose, beat, join, since }: Talk): string {
  if (!said.acted || said.parts.some(({ keys }) => keys.length)) return '';
  // "Put down tired" answers their first words.
  if (known && !told.length && !said.text.includes('*')) return '';
  const [act = 'acted'] = said.acts;
  const line = choose(subjectOf(act));
  if (line) return line;
  return since('acted') > 3 ? join(choose('acted'), beat()) : beat() || choose('acted');
}

/** A name, or whose name it is: it is used at once. */
function introduced({ facts, told, replies, choose, said }: Talk): string {
  const now = told.length + replies.length;
  if (facts.get('name')?.at === now) return choose('met');
  if (said.wordCount > 11) return '';
  const given = /\b(?:call|name) (?:him|her|it|them) (\p{L}{2,12})[.!]*$/iu.exec(said.text)?.[1];
  if (given) return choose('nameMet', undefined, { it: given });
  const [fact, named] =
    [...facts].find(([key, { at }]) => at === now && /^(?!name|like|job|place|age|kid)/.test(key)) ?? [];
  const isPet = /^(?:dog|cat|hamster|parrot|rabbit|horse|bird|fish|snake|turtle|pet)$/.test(fact ?? '');
  return named ? choose(isPet ? 'petMet' : 'nameMet', undefined, { it: named.value }) : '';
}

/** Which lines answer any question of a sort: "Yes, and I'd thank you not to put it in the log" fits what asks for a yes. */
function sortOf(asks: string, words: string): string {
  if (/^(?:can|could|may) i\b/.test(words)) return 'mayI';
  if (/^what time/.test(words)) return 'when';
  if (/^how (?:is|was|are|were)\b/.test(words)) return 'howAreYou';
  if (/^how (?:old|deep|big|tall|fast|often|(?:do|does|did) (?:it|that) feel)\b/.test(words)) return '';
  return /^wh(?:at|y)/.test(asks) ? '' : asks.replace('Them', '');
}

/** Nobody prepared for this: a line that fits any answer, any question or anything told. */
function whatever(talk: Talk): string {
  const { said, told, known, choose, tell, follow, since, replies } = talk;
  const { asks, words = '' } = said.parts.findLast(({ asks }) => asks) ?? {};
  if (asks)
    return (
      (!told.length && tell(known?.opening.else ?? [])) ||
      either(talk) ||
      choose(sortOf(asks, words)) ||
      choose(['question', 'opinion'])
    );
  if (!told.length) return tell(known?.opening.else ?? []) || choose('anything');
  const answered = questionKind(replies.at(-1) ?? '') && said.wordCount < 14 ? follow() : '';
  const quote = since('anything', '{quote}') > 2 ? quoteFrom(said.text) : '';
  return (
    answered ||
    (quote && choose('anything', line => line.includes('{quote}'), { quote })) ||
    choose('anything', line => !line.includes('{quote}')) ||
    moveOn(talk)
  );
}

/** Whoever has something to say first, says it. */
const inOrder = [
  foreseen,
  play,
  reckoning,
  remembering,
  again,
  introduced,
  // Whoever grieves may ask something else, and is answered.
  (talk: Talk) => (talk.said.parts.some(({ asks }) => asks) ? '' : comfort(talk)),
  inReturn,
  fitting,
  idle,
  toAction,
  whatever,
];

/** Whether a silence may be broken: not twice, not after a goodbye, and not while somebody may be ringing for help. */
export function mayBreakSilence(history: readonly Message[]): boolean {
  if (inDanger(history)) return false;
  const last = history.findLast(({ from }) => from === 'user')?.text ?? '';
  const alone = history.length > 1 && history.slice(-2).every(({ from }) => from === 'character');
  return !alone && !understand(last).keys.includes('goodbye');
}

/** What happens next, without a word from the user: a turn of the scene, or a question. */
export function nextTurn(person: Person, history: readonly Message[], options: ReplyOptions): string {
  const talk = talkOf(person, history, '*waits*', options);
  return talk.beat() || talk.choose(['story', 'secret', 'past', 'dream', 'ask']);
}

/** The character's next reply to `text`, made of their own lines. `history` is the chat before it, newest last. */
export function nextReply(person: Person, history: readonly Message[], text: string, options: ReplyOptions): string {
  const talk = talkOf(person, history, text, options);
  const first = help(talk) || decently(talk);
  if (first) return first;
  for (const answer of inOrder) {
    const reply = answer(talk);
    if (reply) return [wordInTheirTongue(talk), reply].filter(Boolean).join('\n\n');
  }
  return talk.choose(['anything', 'question']);
}
