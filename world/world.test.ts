// @vitest-environment node
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import { creators, media, people, pictureOf, voiceOf } from '.';
import { drawCharacter } from './pictures/character';
import { cuts } from './pictures/head/hair-cuts';
import { lookOf } from './pictures/look-of';
import { outfits } from './pictures/outfits';
import { scenes } from './pictures/scenes';

const app = media(mkdtempSync(join(tmpdir(), 'melvo-')));
const ask = (address: string, headers: Record<string, string> = {}) =>
  app.request(address.replace('/media', ''), { headers });

describe('the people of Melvo', () => {
  it('are adults with a creator, an opening and something to say about the main subjects', () => {
    const subjects =
      'greeting howAreYou whoAreYou whereAreWe love userSad joke story question anything goOn ask goodbye';
    expect(new Set(people.map(({ id }) => id)).size).toBe(40);
    for (const person of people) {
      expect(person.age, person.name).toBeGreaterThan(20);
      expect(person.opening.length).toBeGreaterThan(40);
      expect(creators.map(({ id }) => id)).toContain(person.creator);
      for (const subject of subjects.split(' ')) expect(person.lines[subject]?.length, subject).toBeGreaterThan(1);
    }
  });

  it('are drawn without a broken path, in every size, outfit, place and haircut', () => {
    const looks = [
      ...[...people, ...creators].map(({ id }) => lookOf(id, {})),
      ...people.flatMap(({ id }, at) =>
        Object.keys(outfits).map(outfit => lookOf(id, { outfit: outfit as never, take: at })),
      ),
      ...Object.keys(scenes).map((scene, at) => ({ ...lookOf(String(at), {}), scene: scene as never })),
      ...Object.keys(cuts).flatMap(hair =>
        (['turned', 'front', 'profile', 'behind'] as const).map(view => ({
          ...lookOf('7', {}),
          hair: hair as never,
          view,
        })),
      ),
    ];
    for (const look of looks)
      for (const size of ['card', 'full', 'avatar'] as const)
        expect(drawCharacter(look, size)).not.toMatch(/NaN|undefined|Infinity|null/);
  });

  it('have pictures that are painted once and may be kept for ever', async () => {
    const address = pictureOf('1001', 'avatar');
    const [first, again] = [await ask(address), await ask(address)];
    expect(first.headers.get('Content-Type')).toBe('image/webp');
    expect(first.headers.get('Cache-Control')).toContain('immutable');
    const bytes = Buffer.from(await first.arrayBuffer());
    expect(bytes.toString('latin1', 8, 12)).toBe('WEBP');
    expect(Buffer.from(await again.arrayBuffer()).equals(bytes)).toBe(true);
    const described = pictureOf('5', 'avatar', { look: { gender: 'man', words: 'a pirate' } });
    expect(Buffer.from(await (await ask(described)).arrayBuffer()).equals(bytes)).toBe(false);
    for (const file of ['poster.webp', 'constructor'])
      expect((await ask(`/media/pictures/1/1001/${file}`)).status).toBe(404);
  });

  it('speak: a sound as long as the text, without the actions, in pieces where asked', async () => {
    const address = voiceOf('1002', '*stirs the pot* Don’t speak, chef, just taste it and let me see your face.');
    const response = await ask(address);
    expect(response.headers.get('Content-Type')).toBe('audio/wav');
    const sound = Buffer.from(await response.arrayBuffer());
    const seconds = (sound.length - 44) / sound.readUInt32LE(28);
    expect(seconds).toBeGreaterThan(2.5);
    expect(seconds).toBeLessThan(7);
    const samples = new Int16Array(new Uint8Array(sound.subarray(44)).buffer);
    expect(samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0)).toBeGreaterThan(4000);
    const piece = await ask(address, { Range: 'bytes=44-143' });
    expect([piece.status, (await piece.arrayBuffer()).byteLength]).toEqual([206, 100]);
    expect(voiceOf('1002', '*says nothing*')).toBe('');
  });
});
