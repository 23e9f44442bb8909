/*
 * Holds the text formatters to exact strings, with empty and null inputs among the cases. The two
 * differ: formatNum leaves '' empty but writes null as 0.
 */
import { expect, it } from 'vitest';
import {
  BirthdayDateUtil,
  contentChangeStarAddN,
  formatNum,
  formatNumberManual,
  formatNumberManual1,
  getMaxString,
  getStringDeletePoint,
} from './formats';

// The unit is chosen before rounding, so 999999 is still below a million and becomes ≈1000K, while
// 2040000 gives 2.04 and is rounded to 2.
it.each([
  ['1500000', '≈1.5M'],
  ['2040000', '≈2M'],
  ['1500', '≈2K'],
  ['1240', '≈1K'],
  ['999999', '≈1000K'],
  ['12.46', '12.5'],
  [12, '12'],
  ['abc', 'abc'],
  ['', ''],
  [null, '0'],
])('counts %j as %j', (count, text) => {
  expect(formatNum(count)).toBe(text);
});

it('writes balances, prices and days', () => {
  expect(['', '999', '1234', '12345'].map(formatNumberManual)).toEqual(['', '999', '1,234', '9999+']);
  expect(formatNumberManual1(1234567)).toBe('1,234,567');
  // Decimals are cut, not rounded: 12.345 gives 12.34. They go only when those kept are all zeros,
  // so 12.30 stays whole.
  expect(['12.345', '12.0', '12.30', '12.', '12', null].map(getStringDeletePoint)).toEqual(
    ['12.34', '12', '12.30', '12', '12', ''], //
  );
  expect([getMaxString('abcdef', 3), getMaxString('abc', 3), getMaxString(null, 3)]).toEqual(['abc...', 'abc', '']);
  expect(BirthdayDateUtil.stripTimeDay(new Date(2025, 0, 5))).toBe('2025-01-05');
});

it.each([
  ['She nods. *smiles* Hello', 'She nods. \n\n*smiles*\n\n Hello'],
  ['*waves**sits down*', '*waves*\n\n*sits down*'],
  ['**word', 'word'],
  ['one\n\ntwo\nthree', 'onetwo\nthree'],
  ['\nHello', 'Hello'], // and not "ello"
  ['', ''],
])('puts starred passages of %j on paragraphs of their own', (text, apart) => {
  expect(contentChangeStarAddN(text)).toBe(apart);
});
