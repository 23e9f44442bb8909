// @vitest-environment node
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import { creators, media, people, pictureOf, voiceOf } from '.';
import { paintPortrait } from './pictures/frames/portrait';
import { lookFrom } from './pictures/people/invented/look-from';

/**
 * A new, empty folder for each run: no picture or recording kept from an earlier run can answer in
 * place of a fresh one.
 */
const app = media(mkdtempSync(join(tmpdir(), 'melvo-')));
/**
 * Addresses are made with /media in front, but the app is asked without it. The request goes
 * straight to the app, so no port is opened.
 */
const ask = (address: string, headers: Record<string, string> = {}) =>
  app.request(address.replace('/media', ''), { headers });

describe('the people of Melvo', () => {
  it('are adults with a creator, an opening and something to say about the main subjects', () => {
    const subjects =
      'greeting howAreYou whoAreYou whereAreWe love userSad joke story question anything goOn ask goodbye';
    // A Set drops duplicates: 40 people of whom two share an id would count as 39.
    expect(new Set(people.map(({ id }) => id)).size).toBe(40);
    for (const person of people) {
      expect(person.age, person.name).toBeGreaterThan(20);
      expect(person.opening.length).toBeGreaterThan(40);
      expect(creators.map(({ id }) => id)).toContain(person.creator);
      // A subject that is missing altogether gives undefined, which fails here too; the subject is
      // passed along so that the failure names it.
      for (const subject of subjects.split(' ')) expect(person.lines[subject]?.length, subject).toBeGreaterThan(1);
    }
  });

  it('have pictures that are painted once and may be kept for ever', { timeout: 30_000 }, async () => {
    const address = pictureOf('1001', 'avatar');
    // The second request starts only when the first is answered, so it can be served from what the
    // first one left in the folder.
    const [first, again] = [await ask(address), await ask(address)];
    expect(first.headers.get('Content-Type')).toBe('image/avif');
    expect(first.headers.get('Cache-Control')).toContain('immutable');
    const bytes = Buffer.from(await first.arrayBuffer());
    // An AVIF file begins with four bytes of length, then the box type ftyp and the brand avif.
    expect(bytes.toString('latin1', 4, 12)).toBe('ftypavif');
    expect(Buffer.from(await again.arrayBuffer()).equals(bytes)).toBe(true);
    // Percent, plus, slash, hash, quotes and Arabic letters would each suffer in an address that
    // is not properly encoded.
    const look = { gender: 'man', words: 'a pirate, 100% “bad” + قرصان / #1' } as const;
    const described = await ask(pictureOf(look, 'avatar'));
    // Painted directly, without an address. Equal bytes below show that the words arrived
    // unharmed, and that the same look is painted the same way twice.
    const drawn = await paintPortrait(lookFrom(look), 'avatar');
    expect(Buffer.from(await described.arrayBuffer()).equals(drawn)).toBe(true);
    const photo = '/media/uploads/me.webp';
    expect(pictureOf({ ...look, photo }, 'card')).toBe(photo);
    // A photo stands for the person only as they are: with an outfit asked for, another picture is
    // needed.
    expect(pictureOf({ ...look, photo }, 'card', { outfit: 'sea' })).not.toBe(photo);
    // Every plain object inherits a constructor, so a bare lookup by file name would find
    // something under that name.
    for (const file of ['poster.webp', 'constructor'])
      expect((await ask(`/media/pictures/1/1001/${file}`)).status).toBe(404);
  });

  it('speak: a sound as long as the text, without the actions, in pieces where asked', async () => {
    const address = voiceOf('1002', '*stirs the pot* Don’t speak, chef, just taste it and let me see your face.');
    const response = await ask(address);
    expect(response.headers.get('Content-Type')).toBe('audio/mpeg');
    const sound = Buffer.from(await response.arrayBuffer());
    // An MP3 of 4000 bytes a second.
    expect(sound.readUInt16BE(0) >> 5).toBe(0x7ff);
    // At 4000 bytes a second, the two limits stand for 2.5 and 7 seconds.
    expect(sound.length).toBeGreaterThan(10_000);
    expect(sound.length).toBeLessThan(28_000);
    // Both ends of a range count, so 44 to 143 are 100 bytes.
    const piece = await ask(address, { Range: 'bytes=44-143' });
    expect([piece.status, (await piece.arrayBuffer()).byteLength]).toEqual([206, 100]);
    // Another text under the old mark, no mark at all, and a mark with one character too many,
    // since the mark stands last in the address.
    for (const other of [address.replace('chef', 'thief'), address.replace(/&mark=.*/, ''), `${address}0`])
      expect((await ask(other)).status).toBe(404);
    expect(voiceOf('1002', '*says nothing*')).toBe('');
  });
});
