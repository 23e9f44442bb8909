/*
 * Tries the shelf on real temporary folders with a single maker, so that requests have to queue
 * and it can be counted how many are made, refused or thrown away.
 */
import { mkdtempSync, readdirSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { expect, it } from 'vitest';
import { shelf } from './shelf';

const folder = () => mkdtempSync(join(tmpdir(), 'melvo-'));

it('makes each thing once; whoever floods it is sent away, and keeps nobody from what is known', async () => {
  const place = folder();
  const made: string[] = [];
  const ask = shelf(place, { makers: 1 });
  const get = async (name: string, isKnown = false) => {
    const make = async () => {
      await wait(1);
      made.push(name);
      return Buffer.from(name);
    };
    return readFileSync(join(place, await ask(name, make, isKnown)), 'utf8');
  };
  // One request takes the only maker, 100 wait and the rest get 503: 150 - 1 - 100 = 49.
  const flood = Array.from({ length: 150 }, (_, i) => get(`made up ${i}`).catch(({ status }) => status));
  await wait(20);
  // Both ask for the same name while it is on its way, so they share one promise and it is made
  // once.
  expect(await Promise.all([get('known', true), get('known', true)])).toEqual(['known', 'known']);
  expect(made.length).toBeLessThan(100);
  const answers = await Promise.all(flood);
  expect(answers.filter(answer => answer === 503)).toHaveLength(49);
  expect(made.filter(name => name === 'known')).toHaveLength(1);
});

it('throws away what nobody asked for the longest', async () => {
  const place = folder();
  const ask = shelf(place, { makers: 1, most: 1000 });
  const names: string[] = [];
  for (let i = 0; i < 30; i++) {
    // Each file of 100 bytes uses up the room of 1000 / 10, so old files are cleared down to 900
    // before the next is written: ten at most.
    names.push(await ask(i, async () => new Uint8Array(100)));
    // The age of a file is read from its times, so they must lie apart.
    await wait(3);
  }
  const left = readdirSync(place);
  expect(left.length).toBeLessThanOrEqual(10);
  expect(left).toContain(names.at(-1));
  expect(left).not.toContain(names[0]);
});
