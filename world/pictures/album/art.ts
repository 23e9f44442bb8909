// Pictures that aren't portraits of one person: cards, covers, panels, places of stories, moments, advertisements.
import { people } from '../../people';
import { ads } from '../frames/ads';
import { pageOf } from '../frames/ads/page';
import { cardOf } from '../frames/cards/card';
import { paintCard, paintFoil, paintPart } from '../frames/cards/paint';
import { cardParts } from '../frames/cards/parts';
import { covers } from '../frames/covers';
import { paintMoment } from '../frames/moments';
import { momentFrom } from '../frames/moments/words';
import { panels } from '../frames/panels';
import { paintPanel } from '../frames/panels/panel';
import { paintPortrait } from '../frames/portrait';
import { paintStoryPlace } from '../frames/story-place';
import { type Mood, moods } from '../people/head/moods';
import { stories } from '../places/stories';
import type { Asked, Query } from './asked';
import { knownLook } from './look-of';
import { namesIn } from './options';

/**
 * Looks at own properties only, so a name from an address such as `constructor` finds nothing
 * instead of what every object inherits.
 */
const known = <T>(all: Record<string, T>, name: string): T | undefined =>
  Object.hasOwn(all, name) ? all[name] : undefined;

/**
 * The pattern lets through 1 to 12 without a leading zero: `card-12` matches, `card-0`, `card-13`
 * and `card-01` don't. `cardOf` looks up both person and number without a check of its own, so
 * both are settled here first.
 */
function cardAsked(id: string, name: string): Asked | undefined {
  const [, part, n] = /^(card|foil|full)-([1-9]|1[0-2])$/.exec(name) ?? [];
  if (!n || !people.some(person => person.id === id)) return undefined;
  const card = cardOf(id, Number(n));
  // A full picture depends on the look alone, so its key leaves out the caption, the inks and the
  // rest of the card.
  if (part === 'full') return { key: ['full', card.look], paint: () => paintPortrait(card.look, 'full') };
  return { key: [part, card], paint: () => (part === 'card' ? paintCard(card) : paintFoil(card)) };
}

/** By the first word of the id. */
const kinds: Record<string, (name: string, query: Query, story: string) => Asked | undefined> = {
  cover(name) {
    const cover = known(covers, name);
    return cover && { key: ['cover', name], paint: () => paintMoment(cover) };
  },
  panel(name) {
    const panel = known(panels, name);
    return panel && { key: ['panel', name], paint: () => paintPanel(panel) };
  },
  cards: name => known(cardParts, name) && { key: ['cards', name], paint: () => paintPart(name) },
  ad(name) {
    const ad = known(ads, name);
    // Built before it is known whether there is such an advertisement, but handed out only
    // together with a found one, which is why `ad!` holds.
    const paint = async () => Buffer.from(await pageOf(ad!));
    return ad && { key: ['ad', name], paint, type: 'text/html; charset=utf-8' };
  },
  place(name, { speaker, feels = '' }, story) {
    // An unknown story counts as one without places, so it ends in undefined just like an unknown
    // place.
    const place = known(known(stories, story) ?? {}, name);
    const person = speaker ? knownLook(speaker) : undefined;
    // A mood that isn't known, or none, leaves the person's own. The mood is set on a copy,
    // because the looks are shared between pictures.
    const look = person && (known(moods, feels) ? { ...person, mood: feels as Mood } : person);
    return place && { key: [story, name, look], paint: () => paintStoryPlace(place, look) };
  },
  moment(who, { words = '' }) {
    // Cut to seven before the looks are found, so an unknown name uses up one of the seven places:
    // nine names with the second unknown give six looks.
    const looks = namesIn(who)
      .slice(0, 7)
      .flatMap(name => knownLook(name) ?? []);
    // The cut text goes into the key as well as the painting, so texts that differ only after 400
    // characters share one picture.
    const told = words.slice(0, 400);
    return looks.length ? { key: [told, looks], paint: () => paintMoment(momentFrom(told, looks)) } : undefined;
  },
};

export function artAsked(id: string, name: string, query: Query): Asked | undefined {
  // `place:some-story` gives the kind `place` and the story `some-story`; an id without a colon
  // gives an empty story, which only `place` reads.
  const [kind = '', story = ''] = id.split(':');
  return known(kinds, kind)?.(name, query, story) ?? cardAsked(id, name);
}
