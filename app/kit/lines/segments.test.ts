/*
 * Checks how segments tells speech from actions, including line breaks, quotations and unfinished
 * actions.
 */
import { expect, it } from 'vitest';
import { segments } from './segments';

/**
 * Puts the asterisks back around actions, so that kind and text can be compared as one string. In
 * '*a* *b*' the blank between them is trimmed to nothing and dropped.
 */
const told = (message: string, options = {}) =>
  segments(message, options).map(({ kind, text }) => (kind === 'acted' ? `*${text}*` : text));

it.each([
  ['*She smiles.* "Hi!"How are you?', {}, ['*She smiles.*', '"Hi!"\nHow are you?']],
  ['"Hi!" and "you"', {}, ['"Hi!" and "you"']],
  ['  x *a* b ', {}, ['x', '*a*', 'b']],
  ['*a* *b*', {}, ['*a*', '*b*']],
  ['**bold** word', {}, ['bold word']],
  ['Hello\nworld\\nagain', {}, ['Hello world again']],
  ['Hello\nworld', { keepBreaks: true }, ['Hello\nworld']],
  ['2 * 3 is six', {}, ['2 * 3 is six']],
  ['Yes. *she tur', { growing: true }, ['Yes.', '*she tur*']],
  ['', {}, []],
])('tells apart %j', (message, options, expected) => {
  expect(told(message, options)).toEqual(expected);
});
