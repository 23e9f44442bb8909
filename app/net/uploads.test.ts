/*
 * Gives `getFileType` a few leading bytes at a time and compares its verdicts.
 */
import { expect, it } from 'vitest';
import { getFileType } from '.';

it('knows a recording by its first bytes, whatever its name says', async () => {
  // The size after RIFF holds a line feed, which the dot in the pattern matches only thanks to its
  // `s` flag.
  const riff = [82, 73, 70, 70, 0, 10, 13, 0];
  const cases: [number[], string][] = [
    [[73, 68, 51, 4], 'mp3'],
    [[255, 251], 'mp3'],
    [[...riff, 87, 65, 86, 69], 'wav'],
    [[...riff, 65, 86, 73, 32], 'unknown'],
    [[255, 241], 'aac'],
    [[255, 249], 'aac'],
    [[65, 68, 73, 70], 'aac'],
    [[0, 251], 'unknown'],
    [[], 'unknown'],
  ];
  const types = await Promise.all(cases.map(([bytes]) => getFileType(new Blob([Uint8Array.from(bytes)]))));
  expect(types).toEqual(cases.map(([, type]) => type));
});
