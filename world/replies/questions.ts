/*
 * Takes a question from the user and finds the character's answer to it, or gives back an empty
 * string so that the caller can try something else. Questions about what the user said before are
 * answered from the stored facts, then from a search through the earlier messages. Other questions
 * pass a row of tests in which the first hit wins: a known answer, "and you?", a matching example,
 * then the subject of the question's own words. The order matters, since later tests take whatever
 * the earlier ones declined.
 */
import { known } from './known';
import { open, pick, questionKind, type Talk } from './lines';
import { toldAbout } from './memory';
import { saidBack } from './quoting';
import { understand } from './understand';

/** What the user told, asked back: "what's my cat's name?", "do you remember my exam?" */
export function remembering({ said, told, facts, choose }: Talk): string {
  const { plain } = said;
  const asks = said.parts.some(({ asks }) => asks) || /^(?:say|guess) my name/.test(plain);
  if (!asks) return '';
  const knows = (it: string | undefined) => (it ? choose('knows', undefined, { it }) : choose('unknown'));
  // The noun becomes the key into `facts`. The lazy group leaves a plural or possessive s outside:
  // "my cats name" looks up "cat", and so does "my old cats name", whose extra word is skipped.
  const whose =
    /\bmy (?:\w+ )?(\w+?)s? (?:name|called)\b|name of my (?:\w+ )?(\w+?)(?: again)?\b(?= ?[?]|$)|\bmy (\w+) (?:is )?called/.exec(
      plain,
    );
  if (/\bmy name\b/.test(plain)) return knows(facts.get('name')?.value);
  if (whose) return knows(facts.get((whose[1] ?? whose[2] ?? whose[3])!)?.value);
  if (/their names?\b/.test(plain)) return knows(facts.get('kid')?.value);
  if (/how old (?:am i|i am)|what (?:is )?my age/.test(plain)) return knows(facts.get('age')?.value);
  if (/where (?:am i from|do i (?:live|come from))|where i (?:live|am from)/.test(plain))
    return knows(facts.get('place')?.value);
  // Without a job among the facts this doesn't answer "unknown". "what is my job" then matches
  // `back` below and is searched for in the earlier messages, while "where do i work" matches
  // neither pattern and returns an empty string.
  if (/what (?:is )?my job|what (?:do )?i do for|where (?:do )?i work/.test(plain) && facts.get('job'))
    return knows(`You're ${facts.get('job')!.value}`);

  const back =
    /remember (?:what|when|that|my|the|how|who|where)|(?:what|who|when|where) (?:did|have) i (?:just )?(?:said|say|told|tell|mention)|did i (?:tell|mention)|how many \w+ (?:do|did) i|what (?:is|are|was|were) (?:my|their name)|who is my|what do i (?:like|love|hate|want|have|study|play)\b(?! to)/.test(
      plain,
    );
  const lost =
    /what (?:were|was|are) we (?:just )?(?:talking|saying|discussing)|where were we|what did i just say|what was i saying/.test(
      plain,
    );
  if (!back && !lost) return '';
  // `lost` is tested first because "what did i just say" matches both patterns. It wants the
  // newest message that asks nothing and that `saidBack` can turn round; the other case searches
  // by the words of the question.
  const text = lost
    ? told.findLast(before => !understand(before).parts.some(({ asks }) => asks) && saidBack(before))
    : toldAbout(told, plain);
  const it = text && saidBack(text);
  return it
    ? choose('recalls', undefined, { it })
    : text
      ? `You said “${text.replace(/[.!\s]+$/, '')}”. I was listening.`
      : choose('unknown');
}

/** "Beach or mountains?" wants one of the two. */
function either({ said, choose, person }: Talk): string {
  const words = said.parts.findLast(({ asks }) => asks)?.words ?? '';
  const [, one = '', other = ''] =
    /^(?:.*\b(?:rather|prefer|better|like|more|choose|pick)\b )?((?:[\p{L}\p{N}-]+ ?){1,5}) or ((?:[\p{L}\p{N}-]+ ?){1,5})$/u.exec(
      words,
    ) ?? [];
  if (!one || /\b(?:not|what|something|you|i|me|we|is|are|do)\b/.test(`${one} ${other}`)) return '';
  const it = [one, other][pick(2, person.name, one)]!.replace(/^(?:be able to|be|have|to) /, '').trim();
  return choose('either', undefined, { it });
}

/** What they like and are; "and you?" fits behind it. */
const ofThemselves = /^(?:your|married|believes|happy|regret|proud|hates|travels|rich|meaning)/;
const back = ['And you?', 'You?', 'What about you?'];
/** Guesses from very common words; something of the character's on the same subject is a better answer. */
const loose =
  /^(?:|opinion|willYou|mayI|whatIf|past|weather|dream|family|noticed|unseen|danger|whatNow|advice|secret|doYouLike|canYou|whyPeople|fact)$/;

/** What "and you?" asks, after the user has told something. */
const mirrored: Readonly<Record<string, string>> = {
  theirPlace: 'yourHome',
  theirAge: 'age',
  theirJob: 'whatDoYouDo',
  nights: 'yourNight',
  sleepless: 'yourNight',
  theirPet: 'yourPets',
  theirKids: 'yourKids',
  theirPartner: 'married',
  single: 'married',
  theirFamily: 'family',
  theirFriend: 'yourFriends',
  theirPlans: 'yourWeekend',
  theirPlan: 'dream',
  theirFear: 'fear',
  theirStart: 'past',
  study: 'yourSchool',
  ate: 'food',
  hungry: 'food',
  listening: 'music',
  reading: 'yourFilm',
  watching: 'yourFilm',
  making: 'yourHobby',
  training: 'yourHobby',
  gaming: 'yourHobby',
  travelled: 'travels',
};

/** Answers a question: by its own subject first, then with whatever of the character's has to do with it. */
export function toQuestion(talk: Talk): string {
  const { said, person, choose, recall, beat, since, join, replies, told, facts, follow, seed, asks, isNew } = talk;
  const asking = said.parts.findLast(part => part.asks);
  if (!asking || (said.chatter && said.chatter !== 'back')) return '';
  const right = known(asking.words);
  if (right) return choose(/^[-\d]/.test(right) ? 'sum' : 'capital', undefined, { it: right });

  const names = [...person.name.split(' ').filter(name => name.length > 2), '{self}'];
  const named = (line: string) => names.some(name => line.includes(name));
  if (said.chatter === 'back') {
    // A name given in the turn before was stored with the count of messages at that time, and a
    // turn adds two. With 0 told and 1 reply the name is at 1; at the next turn the counts are 1
    // and 2, and 3 - 2 is 1 again.
    if (facts.get('name')?.at === told.length + replies.length - 2) return choose(['whoAreYou', 'name'], named);
    const before = understand(told.at(-1) ?? '').keys[0] ?? '';
    return (
      follow() || choose(mirrored[before] ?? (Math.min(since('howAreYou'), since('greeting')) ? 'past' : 'howAreYou'))
    );
  }

  const alike = person.examples?.find(({ user, character }) => {
    const { topics } = understand(user);
    // An example with no topics has to be refused by its length, since `every` is true of an empty
    // list and would let it answer any question.
    return topics.length && topics.every(topic => said.topics.includes(topic)) && isNew(character);
  });
  if (alike) return open(alike.character);

  const [key = ''] = asking.keys;
  const ofYou = /\b(?:you|your|yours|yourself)\b/.test(asking.words);
  if (loose.test(key)) {
    const near = (!ofYou && follow('story')) || recall(key ? 0.9 : 0.35) || either(talk);
    if (near) return near;
    // In the middle of a scene its next turn answers "Who is it?".
    if (since('goOn') === 0 && !ofYou && key !== 'advice') return beat() || choose(key || asking.asks);
    if (/^(?:noticed|unseen|danger|whatNow)$/.test(key) && since('goOn') > 3) return choose(['question', key]);
  }
  // "Who's that man?" is a question to the scene, begun or not.
  const ofHere = !ofYou && /^(?:who|what|where|yesNoThem)$/.test(asking.asks);
  if (!key && ofHere && since('goOn') > 0 && beat()) return beat();
  if (!key)
    return (
      (since('question') > 5 && !/^how(?:Many|Long)$/.test(asking.asks) && pick(3, seed) === 0 && choose('question')) ||
      choose([asking.asks, 'question'])
    );
  // `since` is Infinity for a subject not yet used, so the first question about it goes on to the
  // real answer and a later one gets "toldYou".
  if (ofThemselves.test(key) && since(key) < Infinity) return choose(['toldYou', 'question']);

  const line = choose(key, own => key !== 'whoAreYou' || !/\bname\b|^who/.test(asking.words) || named(own));
  // The question is handed back only when neither the answer nor the last two replies ask
  // something, so questions don't pile up, and then only on one of two picks.
  const returns =
    ofThemselves.test(key) && asks && ![line, ...replies.slice(-2)].some(questionKind) && pick(2, seed, key);
  // Whoever tells something and then asks gets a word on both.
  const telling = said.parts.find(part => !part.asks && part.keys.length)?.keys[0];
  const first = telling && line.length < 200 ? choose(telling, own => own.length < 60 && !/[?*]/.test(own)) : '';
  return join(first, returns ? `${line} ${back[pick(back.length, seed)]}` : line);
}
