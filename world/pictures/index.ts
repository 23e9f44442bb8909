// The drawing room: every picture of Melvo is drawn here, by code, when it is first asked for.
// All of it is one hand: a screen print in one set of inks (print/light.ts), lit from behind (print/filters.ts).
// people/ · places/ · things/   what is drawn, mostly as data: lists of [colour, path, width?]
// print/                        inks, light, paper, and eight prints of the same drawing
// frames/                       how it comes together: portrait, tile, moment, cover, card, panel, a story's place
// album/                        addresses, and the pictures that are kept
export { adPage, artOf, cardPicture, momentPicture, pictureOf, placePicture } from './album/addresses';
export { paintAhead, pictures } from './album/answer';
export type { PictureOptions } from './album/options';
export type { Mood } from './people/head/moods';
export type { Appearance } from './people/invented/look-from';

/** All that can be chosen about a look. */
export const lookChoices = async () => {
  const [{ choices }, { hairColours }] = await Promise.all([import('./frames/tiles'), import('./people/tones')]);
  return { ...choices, hairColours };
};
