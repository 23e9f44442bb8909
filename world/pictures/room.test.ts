// @vitest-environment node
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import { creators } from '../creators';
import { people } from '../people';
import { adPage, artOf, cardPicture, momentPicture, pictures, placePicture } from '.';
import { lookOf } from './album/look-of';
import { cardOf } from './frames/cards/card';
import { drawCard, drawFoil } from './frames/cards/draw';
import { cardParts } from './frames/cards/parts';
import { covers } from './frames/covers';
import { drawMoment } from './frames/moments';
import { momentOfShot, type Shot } from './frames/moments/shot';
import { momentFrom } from './frames/moments/words';
import { panels } from './frames/panels';
import { drawPanel } from './frames/panels/panel';
import { drawPortrait } from './frames/portrait';
import { drawStoryPlace } from './frames/story-place';
import { choices } from './frames/tiles';
import { cuts } from './people/head/hair-cuts';
import { moods } from './people/head/moods';
import { looks } from './people/looks';
import { outfits } from './people/outfits';
import { scenes } from './places';
import { stories } from './places/stories';
import { prints } from './print/styles';

/**
 * Object.keys is typed as plain strings; the cast gives the keys back their own type, so that they
 * fit the fields of a look.
 */
const names = <T extends object>(all: T) => Object.keys(all) as (keyof T)[];
const someone = lookOf('7');
const [ottoline, kofi] = [looks['Ottoline Marsh'], looks['Kofi Grey']];

/** Every kind of picture, all that it can show, as text. */
const drawings: Record<string, () => string[]> = {
  // Varies one thing at a time on a fixed person instead of crossing everything, which keeps the
  // number of drawings bearable. Only haircuts are crossed with views, as hair is drawn from all
  // sides. Each look is then drawn in three sizes, so one haircut alone makes 5 × 3 = 15 drawings.
  portraits: () =>
    [
      ...[...people, ...creators].map(({ id }) => lookOf(id)),
      ...people.flatMap(({ id }, take) => names(outfits).map(outfit => lookOf(id, { outfit, take }))),
      ...names(scenes).map((scene, at) => ({ ...lookOf(String(at)), scene })),
      ...names(prints).map(print => ({ ...someone, print })),
      ...names(moods).map(mood => ({ ...someone, mood })),
      ...names(cuts).flatMap(hair =>
        (['turned', 'front', 'profile', 'behind', 'back'] as const).map(view => ({ ...someone, hair, view })),
      ),
    ].flatMap(look => (['card', 'full', 'avatar'] as const).map(size => drawPortrait(look, size))),
  // The names may lie in nested lists, which flat opens by one level. Each name becomes an id of
  // the form tile:kind:name.
  tiles: () =>
    Object.entries(choices).flatMap(([kind, all]) =>
      Object.values(all)
        .flat()
        .map(name => drawPortrait(lookOf(`tile:${kind}:${name}`), 'tile')),
    ),
  covers: () => Object.values(covers).map(cover => drawMoment(cover)),
  panels: () => Object.values(panels).map(panel => drawPanel(panel)),
  // Each place is drawn twice, once empty and once with somebody in it, because the figure adds
  // paths of its own.
  places: () =>
    Object.values(stories)
      .flatMap(places => Object.values(places))
      .flatMap(place => [drawStoryPlace(place), drawStoryPlace(place, kofi)]),
  cards: () =>
    people.flatMap(({ id }, at) => {
      // Runs the second argument through 1 to 12 and round again: the first person gets 1, the
      // twelfth 12, the thirteenth 1.
      const card = cardOf(id, (at % 12) + 1);
      return [drawCard(card), drawFoil(card)];
    }),
  'parts of cards': () => Object.values(cardParts).map(draw => draw(0)),
  // Covers both ways to a moment, from a sentence and from a ready shot. The shot's resolver
  // answers kofi whatever it is asked, so the name 'a' needn't belong to anybody.
  moments: () => {
    const shot: Shot = { scene: 'cafe', light: 'dawn', frame: 'wide', people: [{ name: 'a', prop: 'lantern' }] };
    return [
      drawMoment(momentFrom('They hug in the rain, crying', [ottoline, kofi])),
      drawMoment(momentOfShot({ ...shot, thing: ['fedora#4a4a58', 'queen'] }, () => kofi)),
    ];
  },
};

// The kinds are functions, so nothing is drawn until the test for that kind runs, and an error
// shows up under its name. The pattern looks for what a missing or miscalculated value leaves
// behind in a template string: `M${undefined}` is valid code but no valid path.
describe('the drawing room', () => {
  it.each(Object.keys(drawings))('draws all %s without a broken path', kind => {
    for (const drawing of drawings[kind]!()) expect(drawing).not.toMatch(/NaN|undefined|Infinity|null|\[object/);
  });

  it('answers the addresses that it gives, and no others', { timeout: 30_000 }, async () => {
    // A new empty folder for each run, so that no picture left by an earlier run can answer in
    // place of a new one.
    const app = pictures(mkdtempSync(join(tmpdir(), 'melvo-')));
    // The app is asked without the prefix under which its addresses are given out. The type is cut
    // at the semicolon, so a charset after 'text/html' doesn't matter.
    const ask = async (address: string) => {
      const { status, headers } = await app.request(address.replace('/media/pictures', ''));
      return [status, headers.get('Content-Type')?.split(';')[0]];
    };
    const known = [
      cardPicture('1002', 3, 'foil'),
      artOf('cover', 'seven-soups'),
      artOf('panel', 'banner-read'),
      artOf('cards', 'badge-sr'),
      placePicture('seven-soups', 'Dining room', '1013'),
      momentPicture('She laughs', ['1002', '1003']),
    ];
    // The address is passed as the message too, so a failure in the loop tells which one it was.
    for (const address of known) expect(await ask(address), address).toEqual([200, 'image/avif']);
    expect(await ask(adPage('one-spoon-short'))).toEqual([200, 'text/html']);
    // 'constructor' is a name that plain objects inherit, so a lookup that doesn't ask for own
    // keys would find something. The other two ask for a room 'Attic' in a story whose 'Dining
    // room' is answered above, and for a card of '7'.
    for (const address of [artOf('cover', 'constructor'), placePicture('seven-soups', 'Attic'), cardPicture('7', 1)])
      expect((await ask(address))[0], address).toBe(404);
  });
});
