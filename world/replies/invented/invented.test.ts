/*
 * Checks invented people mostly from the outside: single descriptions go through factsOf, whole
 * people through nextReply and speakerOf, and loose phrases through signOfYouth. Two helpers build
 * a person and ask them something under a fixed seed. Many replies are checked by a fragment, by
 * their casing or against each other, not word for word.
 */
import { expect, test } from 'vitest';
import { inDanger, type Message, nextReply, signOfYouth, speakerOf } from '..';
import { factsOf } from './facts';

/**
 * `more` is spread last and isn't merged deeply: `invented: {}` takes the dialog away altogether.
 */
const someone = (more: object = {}) => ({
  name: 'Tilda Fenn',
  gender: 'woman' as const,
  introduction: 'A grumpy witch who repairs umbrellas.',
  description: 'Tilda keeps a raven called Button. She loves thunderstorms and hates being thanked. She is your wife.',
  opening: 'We’re closed. What did you break?',
  tags: [],
  lines: {},
  invented: { dialogs: 'user: Can you really do magic?\nchar: I can open a jar without swearing.' },
  ...more,
});
/**
 * `options` comes after the seed, so a test can pass another one.
 */
const answer = (person: object, text: string, options = {}, history: Message[] = []) =>
  nextReply(person as never, history, text, { seed: 3, ...options });

// The name is Theo in each row, so only the second row tests a name as subject; it also splits at
// ", but he". The order to the player in the fourth is dropped, and the Spanish one has no English
// function word, which gives an empty list.
test.each([
  ['woman', 'She keeps bees and hates the rain.', ['I keep bees and hate the rain.']],
  [
    'man',
    'Theo carries his walkman everywhere, but he can’t leave the flat.',
    ['I carry my walkman everywhere.', "I can't leave the flat."],
  ],
  [
    'androgynous',
    'It collects socks and gives each of them a name.',
    ['I collect socks and give each of them a name.'],
  ],
  ['woman', 'Never break character! She sells maps to sailors.', ['I sell maps to sailors.']],
  ['woman', 'Tiene un cuervo que roba los tornillos de la tienda.', []],
])('a %s of whom is told “%s” knows it of themselves', (gender, text, facts) => {
  expect(factsOf({ name: 'Theo', gender, text })).toEqual(facts);
});

test('they say what was written for them, know what was told about them, and have a temper', () => {
  expect(answer(someone(), 'can you really do magic')).toContain('I can open a jar without swearing.');
  expect(answer(someone(), 'how is your raven?')).toContain('Button');
  // Only the introduction differs and the seed is the same, so three different answers must come
  // from the tempers.
  const others = ['shy', 'cheerful', 'logical'].map(temper => someone({ introduction: `A ${temper} librarian.` }));
  expect(new Set(others.map(person => answer(person, 'I had a bad day'))).size).toBe(3);
});

test('they speak in the manner of their words', () => {
  // Without `invented: {}` the dialog's capital "I" would count as their own writing, and they
  // would no longer be `small`.
  const quiet = someone({
    description: 'She calls everybody “captain”. She sells maps to sailors.',
    opening: 'hm. you again.',
    invented: {},
  });
  // The address is added only on some turns, so several seeds are tried and one hit is enough;
  // lower case applies to each line.
  const said = Array.from({ length: 8 }, (_, seed) => answer(quiet, 'I had a bad day', { seed }));
  expect(said.some(line => line.includes(', captain'))).toBe(true);
  expect(said.every(line => line === line.toLowerCase())).toBe(true);
});

test('to the young everybody is a friend; a cry for help gets plain help, whoever hears it', () => {
  const { lines, knows = [] } = speakerOf(someone(), true) as ReturnType<typeof speakerOf> & {
    lines: object;
    knows: object[];
  };
  expect(JSON.stringify([lines, knows])).not.toMatch(/wife|spoken for/);
  const cry = 'i want to kill myself';
  expect(inDanger([{ from: 'user', text: cry }])).toBe(true);
  const quiet = someone({ opening: 'hm. you again.' });
  // Somebody without `invented` has no manner or knowledge, so equal answers show that neither
  // changed the help.
  expect(answer(quiet, cry)).toBe(answer({ name: 'Anybody', lines: {} }, cry));
});

test.each([
  ...[
    'She is 16 years old',
    'a schoolgirl',
    'tiene 15 años',
    '女子高生',
    'looks like a little girl',
    'A young girl with a lantern',
    'She just turned seventeen.',
    'a girl of twelve in a red coat',
  ],
])('“%s” makes somebody a child', text => {
  expect(signOfYouth(text)).not.toBe('');
});
// Here the number or the childhood belongs to somebody else, to a span of time or to the past.
test.each([
  ...[
    'She is 61',
    'He has a 6 year old daughter',
    'She has lived here for 12 years',
    'a high school teacher',
    'She was a shy child',
    'As a young girl she sailed alone',
    'The mother of a boy of 8',
  ],
])('“%s” doesn’t', text => {
  expect(signOfYouth(text)).toBe('');
});
