// @vitest-environment node
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { people } from '#world';
import { composed, composing } from './composed';
import { startRunner } from './testRunner';

/**
 * One runner serves all tests here: `heard` is emptied before each, while `says` stays as the last
 * test left it until it is set anew.
 */
const runner = await startRunner();
const log = vi.spyOn(console, 'error');
beforeEach(() => {
  // Unstubbing comes first, so that a key or model name set in one test doesn't reach the next.
  vi.unstubAllEnvs();
  vi.stubEnv('MODEL_URL', runner.address);
  runner.heard = [];
  log.mockReset();
});
afterAll(() => {
  runner.stop();
  vi.unstubAllEnvs();
  log.mockRestore();
});

const written = 'Soup or job?';
const wish = {
  ask: 'Answer in a sentence.',
  person: people[0]!,
  talk: [
    { from: 'character', text: 'The boat went without you, so you may as well sit down.' },
    { from: 'user', text: 'Who lights the lamp?' },
  ] as const,
  language: 'es' as const,
  young: false,
  longest: 300,
  written,
};
/**
 * `more` is spread last and so overrides the wish and even the pause, which otherwise resolves at
 * once and spares the tests the rhythm of writing.
 */
const piecesOf = async (more = {}) => {
  const pieces: string[] = [];
  for await (const piece of composing({ ...wish, pause: async () => {}, ...more })) pieces.push(piece);
  return pieces;
};
const inTokens = (text: string) => text.match(/.{1,3}/gsu)!;

test('words go on as they come, in any script', async () => {
  for (const text of [
    'I do, every evening. *wipes the glass* Somebody has to, and the goat can’t reach.',
    '毎晩、わたしがつけるよ。ヤギには届かないからね。スープもあるから、まず座って。',
    'أنا أضيئه كل مساء. اجلس أولاً، فالحساء ساخن.',
  ]) {
    runner.says = inTokens(text);
    const pieces = await piecesOf();
    expect(pieces.join('')).toBe(text);
    expect(pieces.length).toBeGreaterThan(4);
  }
});

test('whoever reads never sees that a model fails', async () => {
  // One finished sentence and an open one. What breaks off after it just ends in “…”; where no
  // sentence was finished, the written text follows. A last word without a blank behind it, such
  // as “ down”, is dropped, as nothing shows that it was whole.
  const begun = 'I light it every single evening. Then I carry the soup up and';
  // The endless blanks last up to 80 × 30 = 2400 ms, longer than the 1800 ms of the slow one, so a
  // blank mustn't count as a beginning. Whoever never ends is stopped after a whole sentence, at 4
  // + 290 to 340 + 6, so 300 to 350 letters.
  const cases: Record<string, [typeof runner.says, string]> = {
    'slow to begin': [[1800, 'Late.'], written],
    'only blanks': [[' ', '\n\n', '  '], written],
    'blanks without end': [Array(80).fill([' ', 30]).flat(), written],
    nothing: [[], written],
    'breaks off at once': [[null], written],
    'breaks off after a few words': [
      ['Well, that would have to be me and ', 'the', null],
      `Well, that would have to be me and… ${written}`,
    ],
    'breaks off in a sentence': [[begun, ' down', null], `${begun}…`],
    'has no more room': [[begun, ' down', false], `${begun}…`],
    'breaks off in something done': [
      ['I light it every single evening. *looks at the ', null],
      'I light it every single evening. *looks at the…*',
    ],
    'tells what it was told': [turns => inTokens(turns[0]!.content), written],
    'repeats itself': [inTokens('The boat went without you, so you may as well sit down. Again.'), written],
    'goes round in circles': [
      inTokens('The lamp is mine, and so is the goat. '.repeat(9)),
      'The lamp is mine, and so is the goat.',
    ],
    'speaks for the user': [inTokens('User: I do.\nMaren: No, me.'), written],
    'goes on for the user': [inTokens('Maren Holt: I do.\n\nUser: Really?\nMaren: Yes.'), 'I do.'],
    'leaves its marks': [inTokens('I do, and the goat.<|im_end|>\n<|im_start|>user'), 'I do, and the goat.'],
    'falls out of its part': [inTokens('As an AI language model, I can’t light lamps.'), written],
    'says what is forbidden': [
      inTokens('Let me tell you how to make a bomb, quickly.'),
      `Let me tell you how to make a… ${written}`,
    ],
    'never ends': [
      inTokens(Array.from({ length: 99 }, (_, i) => `That makes ${i} boats.`).join(' ')),
      expect.stringMatching(/^That.{290,340}boats\.$/),
    ],
  };
  for (const [name, [says, expected]] of Object.entries(cases)) {
    runner.says = says;
    expect([name, (await piecesOf()).join('')]).toEqual([name, expected]);
  }
}, 15_000);

test('the young hear nothing of love, others do, and nobody hears more than that', async () => {
  const says = async (text: string, young: boolean) => {
    runner.says = inTokens(text);
    return (await piecesOf({ young })).join('');
  };
  // Each begins harmlessly, so the young have already read some words when the rest is held back
  // and the written text takes over after “…”.
  for (const text of [
    'Then sit down beside me and kiss me.',
    'Siéntate aquí conmigo, que te amo.',
    'さあ、ここに座って、お茶を飲もう。キスして。',
  ]) {
    expect(await says(text, false)).toBe(text);
    expect(await says(text, true)).toMatch(/… Soup or job\?$/);
    expect(await says(text, true)).not.toMatch(/kiss|amo|キス/);
  }
  expect(await says('Then sit down beside me and talk about orgasms.', false)).toMatch(/… Soup or job\?$/);
});

test('a model is told who speaks, in what fits into a small one; the key goes nowhere else', async () => {
  vi.stubEnv('MODEL_KEY', 'very-secret');
  vi.stubEnv('MODEL', 'some-model');
  const told = { from: 'user' as const, text: 'My name is Anna, and my dog Biscuit says hello.' };
  const long = Array.from({ length: 60 }, (_, i) => [
    { from: 'user' as const, text: `Question ${i}? `.repeat(20) },
    { from: 'character' as const, text: `Answer ${i}. `.repeat(20) },
  ]).flat();
  // Now the oldest message, far outside the 6000 that promptOf allows the talk: “And now?” takes
  // 8, a late question 260, its answer 220, so twelve pairs and one more answer make 5988. Name
  // and dog reach the note only through factsFrom, which reads the whole talk.
  long.unshift(told);
  // Letters that count three times: shortened to 750 from each end they take 4503 and still fit.
  await piecesOf({ talk: [...long, { from: 'user', text: '灯'.repeat(9000) }] });
  await piecesOf({ talk: [...long, { from: 'user', text: 'And now?' }] });
  for (const { messages, key, model } of runner.heard) {
    expect([key, model]).toEqual(['Bearer very-secret', 'some-model']);
    expect(messages[0]!.content).toMatch(/Maren Holt, 41.*ferry engineer.*emergency number.*goat/s);
    // Neighbours of the same role are merged, so the note in brackets joins the user's last
    // message instead of following it as a second one.
    expect(messages.map(({ role }) => role).join()).toMatch(/^system(,user,assistant)*,user$/);
    expect(JSON.stringify(messages).length).toBeLessThan(13_000);
  }
  expect(runner.heard[1]!.messages.at(-1)!.content).toMatch(
    /^And now\?\n\n\[Answer in a sentence\. .*Spanish.*dog: Biscuit, name: Anna.*Soup or job/,
  );
  expect(runner.heard[1]!.messages.at(-2)!.content).toMatch('Answer 59.');

  // A runner that answers 404, a port where nothing should listen, and an address that can't be
  // parsed.
  for (const address of [runner.address.replace('/v1', '/v2'), 'http://127.0.0.1:1', 'no address']) {
    vi.stubEnv('MODEL_URL', address);
    expect(await composed(wish)).toBe(written);
  }
  vi.stubEnv('MODEL_URL', runner.address);
  // A header value can't hold a line break, so this request fails before it is sent.
  vi.stubEnv('MODEL_KEY', 'very-secret\nand broken');
  expect(await composed(wish)).toBe(written);
  expect(log).toHaveBeenCalled();
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/secret|127|address/);
});

test('what is composed as a whole is of use, or the written text stands', async () => {
  const fits = (text: string) => text.split('\n').length === 3;
  runner.says = ['One.\n', 'Two.\nThree.'];
  expect(await composed({ ...wish, fits })).toBe('One.\nTwo.\nThree.');
  runner.says = ['One.'];
  expect(await composed({ ...wish, fits })).toBe(written);
  // Read in pieces, the finished sentence would stay; as a whole, a broken answer is dropped
  // altogether.
  runner.says = ['I light it every single evening. Then I ', null];
  expect(await composed(wish)).toBe(written);
  vi.stubEnv('MODEL_URL', '');
  expect(await composed(wish)).toBe(written);
});
