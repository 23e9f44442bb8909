/*
 * Loads each language in tables and compares it with English, so that a key or an argument lost in
 * translation fails the test.
 */
import { expect, it } from 'vitest';
import en from './en';
import { tables } from './S';

/**
 * A translation may reorder or repeat arguments, so they are compared as a sorted set: [1, '/', 0]
 * and [0, ' of ', 1] both give [0, 1]. Plain text gives undefined.
 */
const argumentsOf = (entry: unknown) =>
  Array.isArray(entry) ? [...new Set(entry.filter(part => typeof part === 'number'))].sort() : undefined;

it.each(Object.keys(tables))('has the same keys and arguments in %s as in English', async code => {
  const { default: table } = await tables[code]!();
  const entries = Object.entries(en);
  // Arabic leaves what its users don't see yet to English.
  const expected = entries.filter(([key]) => code !== 'ar' || key in table);
  const blank = (of: object) => Object.entries(of).filter(([, entry]) => entry.length === 0);

  expect(Object.keys(table).sort()).toEqual(expected.map(([key]) => key).sort());
  for (const [key, entry] of expected) {
    expect([key, argumentsOf(table[key as keyof typeof en])]).toEqual([key, argumentsOf(entry)]);
  }
  expect(blank(table)).toEqual(blank(en));
});
