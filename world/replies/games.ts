// Small games. Where a game stands is read back from the character's last reply.

import { pick, type Talk } from './lines';

/**
 * Each game named here can be begun from the answer to it. "Truth" alone is understood because
 * this text holds "ruth or dare", which `play` looks for in the last reply.
 */
const offer =
  "Gladly. Rock, paper, scissors? A riddle? Shall I guess what you're thinking of, or will you guess my number? Or truth or dare, if you're brave.";
/**
 * The order is part of the game: each hand beats the one before it, and rock beats scissors, the
 * last.
 */
const hands = ['rock', 'paper', 'scissors'];
/**
 * Also a bookmark, as are `number` and the riddles: a round is on when the last reply holds these
 * very words.
 */
const three = 'One, two, three: what have you got?';
const number = "I'm thinking of a number from 1 to 20.";
/**
 * Small letters and no apostrophes, so it fits only text already brought into that form. A bare
 * "no" or "what" counts only as the whole message.
 */
const giveUp =
  /give up|dont know|no idea|tell me|what is it|no clue|whats the answer|what is the answer|^(?:what|idk|no)\W*$/;

/**
 * The riddle, what an answer must contain, and the solution. The riddle's own text shows later
 * that it was asked, so it has to go into the reply unchanged.
 */
const riddles: readonly (readonly [string, RegExp, string])[] = [
  ["What has hands, and can't clap?", /clock|watch/, 'A clock'],
  ['What gets wetter the more it dries?', /towel/, 'A towel'],
  ['What goes up and never comes down again?', /\bage\b/, 'Your age'],
  ['What can you catch, but never throw?', /cold|flu/, 'A cold'],
  ['I have towns without houses, and rivers without water. What am I?', /map|globe|atlas/, 'A map'],
  ['The more you take, the more you leave behind. What are they?', /step/, 'Footsteps'],
  ['What has a neck and no head?', /bottle|shirt/, 'A bottle'],
  ['What breaks as soon as you say its name?', /silence|quiet/, 'Silence'],
];

/** Questions about the thing that the user thinks of, and what it is by their answers. */
const guessing = [
  "Think of something, and I'll find it. Is it alive?",
  'Is it bigger than you?',
  'Would you find it indoors?',
];
/**
 * One letter for each question in `guessing`, in that order: "yny" is alive, not bigger, indoors.
 * Whoever changes the questions has to change these with them.
 */
const guesses: Readonly<Record<string, string>> = {
  yyy: 'another person',
  yyn: 'a horse',
  yny: 'a cat',
  ynn: 'a bird',
  nyy: 'a bed',
  nyn: 'a house',
  nny: 'a phone',
  nnn: 'a stone',
};

/** The next move of a game, when one is on or somebody wants one. */
export function play({ said, told, replies, seed, choose, person }: Talk): string {
  const last = replies.at(-1) ?? '';
  const { plain } = said;
  const start = (place: string) => pick(1000, person.name, place, replies.length);

  // Comes before the single hands, or "rock, paper, scissors" after a round would be taken as
  // playing rock.
  if (/rock,? ?paper/.test(plain)) return `On three. ${three}`;
  const hand = hands.findIndex(name => plain.includes(name));
  if (hand >= 0 && last.includes(three)) {
    const own = pick(3, seed, replies.length);
    // Paper (1) against rock (0) gives 1, a win; rock (0) against scissors (2) gives (0 - 2 + 3) %
    // 3 = 1, a win too. Adding 3 keeps the index from being negative.
    const end = [
      "The same. We think alike, it's worrying.",
      "You win, and I've never been so proud.",
      'Mine, I believe.',
    ][(hand - own + 3) % 3];
    // Ends on `three` again, so the next hand is understood without a new start.
    return `*shows* ${hands[own]![0]!.toUpperCase()}${hands[own]!.slice(1)}. ${end} Again? ${three}`;
  }

  if (/(?:guess|think(?:ing)? of) (?:a|the|your|my) number|number game|^(?:your )?number\W*$/.test(plain))
    return `${number} Go on.`;
  const begun = replies.findLastIndex(reply => reply.includes(number));
  // Without a number this is NaN, which equals no secret and counts as false below, so the message
  // can still be a wish to give up.
  const tip = Number(/\b\d+\b/.exec(plain)?.[0]);
  if (begun >= 0 && /number from|^(?:Higher|Lower)\./.test(last)) {
    // The secret is stored nowhere. It is drawn anew each time from the name and the place of the
    // opening reply, which both stay the same while the game lasts; with `replies.length` it would
    // change at every guess.
    const secret = 1 + pick(20, person.name, begun);
    if (tip === secret) return `${secret}! How did you do that? I hadn't even told my face.`;
    if (tip) return tip < secret ? 'Higher.' : 'Lower.';
    if (giveUp.test(plain)) return `It was ${secret}. I nearly gave it away twice.`;
  }

  // Three replies back, because the riddle, "No. One more try" and the solution may follow each
  // other, and "another" after that should still mean a riddle.
  const posed = riddles.find(([riddle]) => replies.slice(-3).some(reply => reply.includes(riddle)));
  if (/riddle/.test(plain) || (posed && /^(?:another|again|one more)/.test(plain))) {
    const left = riddles.filter(([riddle]) => !replies.some(reply => reply.includes(riddle)));
    // With no riddle left, `|| 1` avoids a remainder by zero: `left[0]` is then undefined, and the
    // last sentence is said instead.
    return left[start('riddle') % (left.length || 1)]?.[0] ?? "I'm out of riddles. You ask me one, and I'll suffer.";
  }
  if (posed && (last.includes(posed[0]) || last.startsWith('No. One more try')) && said.wordCount < 9) {
    if (posed[1].test(plain)) return `${posed[2]}. Yes! That took me a week, the first time.`;
    // The first miss gets another try, the second the solution. That a try was used up is seen
    // only from how the last reply begins, so both places must keep the same words.
    return giveUp.test(plain) || last.startsWith('No. One')
      ? `${posed[2]}. You'll be cross with yourself in the bath.`
      : 'No. One more try, or shall I tell you?';
  }

  if (/20 questions|twenty questions|guess what i am thinking|guess(?:ing)? game|you guess/.test(plain))
    return guessing[0]!;
  const asked = guessing.findIndex(question => last.endsWith(question));
  if (asked >= 0 && /^(?:yes|yep|yeah|yup|no|nope|nah|not|it is|maybe|sort|kind)\b/.test(plain)) {
    if (asked < 2) return guessing[asked + 1]!;
    // The two earlier answers come from `told`, the third is the present message. Whatever doesn't
    // begin with a no counts as yes, "maybe" too: "Yes", "no", "yes" make "yny", a cat. With fewer
    // than two messages in `told` the key is too short, and it's a spoon.
    const answers = [...told.slice(-2), plain].map(text => (/^(?:no|nope|nah|not)\b/i.test(text) ? 'n' : 'y'));
    return `Then it's ${guesses[answers.join('')] ?? 'a spoon'}. Am I right?`;
  }
  // "another person" has no article before it, hence the second pattern.
  if (/^Then it's an? [\w ]+\. Am I right\?$|^Then it's another person\. Am/.test(last))
    return /^(?:no|nope|nah|wrong)/.test(plain)
      ? 'Then I give up. What was it?'
      : "I knew it. I'll be unbearable all evening.";

  if (/truth or dare/.test(plain)) return 'Truth or dare? You first.';
  // The first letter is left out so that both "Truth or dare" and the "truth or dare" in `offer`
  // fit.
  if (last.includes('ruth or dare') && /^(?:ok |um |haha )*(?:truth|dare)/.test(plain))
    return choose(plain.includes('truth') ? 'truth' : 'dare');
  if (/never have i ever|two truths|would you rather\W*$/.test(plain)) return choose('rather');
  // Comes last, so that a game asked for by name starts at once. An empty string means that there
  // is no move to make.
  return /(?:play|want|know|like|about) (?:a |any |some |another )?games?\b|^games?\W*$/.test(plain) ? offer : '';
}
