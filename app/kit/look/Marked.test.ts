/*
 * Checks `marks` by joining its parts again with brackets around the marked ones, so a lost letter
 * fails as a wrong mark does.
 */
import { expect, it } from 'vitest';
import { marks } from './Marked';

it.each([
  ['Anna and Ian', 'an', '[An]na [an]d I[an]'],
  ['ai chat', 'AI', '[ai] chat'],
  ['Noé Vidal', 'noe v', '[Noé V]idal'],
  ['深夜のラジオ', 'ラジオ', '深夜の[ラジオ]'],
  ['aaa', 'aa', '[aa]a'],
  ['A name', '', 'A name'],
  ['A name', 'names', 'A name'],
])('in "%s" marks "%s"', (text, search, shown) => {
  expect(
    marks(text, search)
      .map(({ part, marked }) => (marked ? `[${part}]` : part))
      .join(''),
  ).toBe(shown);
});
