import { expect, it } from 'vitest';
import { tryToLose } from './lost/trials';

// `node --import tsx e2e/lost/main.ts` tries sixty, at the pace of a person.
it('says a thing once, and has it paid once, wherever it is cut off', async () => {
  expect(await tryToLose({ times: 8, seed: 5, hurry: true })).toEqual([]);
}, 120_000);
