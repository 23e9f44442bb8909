// Those whom one meets only in a story, by their names.
import type { Look } from './look';
import { person } from './looks';

/**
 * The keys are the names exactly as written, so 'Mr. Else' needs its dot, 'Mr Pym' has none and
 * Graça needs its cedilla. Each entry passes four groups to person: the body, the head, the
 * clothes, and last the seed with the setting. The seeds are set by hand and differ within this
 * table; take an unused one for a new entry, and leave the old ones alone if their pictures are to
 * stay the same. Since the type allows any string as a key, a misspelt name isn't caught by its
 * type and finds undefined.
 */
export const sideLooks: Record<string, Look> = {
  'Harbourmaster Lamb': person(
    { gender: 'man', build: 'round', age: 'old', skin: 0 },
    { face: 'round', mood: 'smile', hair: 'thin', hairColour: 'silver' },
    { clothes: 'robe', cloth: '#f4efe6', cover: 'wrap', coverCloth: '#dfe8ee' },
    { seed: 61, scene: 'dome', light: 'pool', view: 'turned', facing: 'right' },
  ),
  'The radio': person(
    { gender: 'woman', build: 'slim', age: 'adult', skin: 1 },
    { face: 'round', mood: 'speaking', hair: 'long', hairColour: 'black' },
    { clothes: 'hoodie', cloth: '#e0b23a', cover: 'headphones' },
    { seed: 62, scene: 'lighthouse', light: 'moon', backlit: true, view: 'profile', facing: 'left' },
  ),
  'Caspar Toll': person(
    { gender: 'man', build: 'medium', age: 'middle', skin: 0 },
    { face: 'square', mood: 'sly', hair: 'wind', hairColour: 'blond' },
    { clothes: 'jacket', cloth: '#f6f4ee' },
    { seed: 63, scene: 'mountains', light: 'ice', facing: 'left', view: 'turned' },
  ),
  Odd: person(
    { gender: 'man', build: 'slim', age: 'old', skin: 0 },
    { face: 'long', mood: 'smirk', hair: 'short', hairColour: 'white', beard: 'long' },
    { clothes: 'roll', cloth: '#7d848c' },
    { seed: 64, scene: 'lighthouse', light: 'gold', view: 'turned', facing: 'right' },
  ),
  Nuria: person(
    { gender: 'woman', build: 'medium', age: 'middle', skin: 3 },
    { face: 'fine', mood: 'smile', hair: 'tails', hairColour: 'silver' },
    { clothes: 'coat', cloth: '#d8453a' },
    { seed: 52, scene: 'field', light: 'moon', facing: 'left', view: 'turned' },
  ),
  Agostina: person(
    { gender: 'woman', build: 'slim', age: 'old', skin: 2 },
    { face: 'narrow', mood: 'stern', hair: 'bun', hairColour: 'white' },
    { clothes: 'blouse', cloth: '#2a2630' },
    { seed: 66, scene: 'home', light: 'mud', view: 'front', facing: 'right' },
  ),
  Graça: person(
    { gender: 'woman', build: 'broad', age: 'old', skin: 3 },
    { face: 'broad', mood: 'calm', hair: 'bun', hairColour: 'silver', tired: true },
    { clothes: 'apron', cloth: '#8a6a7a' },
    { seed: 67, scene: 'cafe', light: 'ember', facing: 'left', view: 'turned' },
  ),
  'King Odo': person(
    { gender: 'man', build: 'slim', age: 'old', skin: 1 },
    { face: 'long', mood: 'smile', hair: 'thin', hairColour: 'white', beard: 'full' },
    { clothes: 'shirt', cloth: '#c9a878', cover: 'strawhat' },
    { seed: 68, scene: 'flowers', light: 'moss', view: 'turned', facing: 'right' },
  ),
  'Mr. Else': person(
    { gender: 'man', build: 'medium', age: 'middle', skin: 1 },
    { face: 'soft', mood: 'smile', hair: 'thin', hairColour: 'brown' },
    { clothes: 'suit', cloth: '#7a5a42' },
    { seed: 69, scene: 'lobby', light: 'ember', facing: 'left', view: 'turned' },
  ),
  'Dr. Tull': person(
    { gender: 'man', build: 'round', age: 'old', skin: 0 },
    { face: 'round', mood: 'calm', hair: 'bald', hairColour: 'silver', beard: 'moustache' },
    { clothes: 'labcoat', cloth: '#f2efe8' },
    { seed: 70, scene: 'lobby', light: 'gold', view: 'turned', facing: 'right' },
  ),
  Barbara: person(
    { gender: 'woman', build: 'medium', age: 'middle', skin: 0 },
    { face: 'heart', mood: 'smile', hair: 'bob', hairColour: 'chestnut', extra: 'freckles' },
    { clothes: 'blouse', cloth: '#2f8a5a' },
    { seed: 71, scene: 'lobby', light: 'teal', view: 'front', facing: 'right' },
  ),
  'Mrs. Gunn': person(
    { gender: 'woman', build: 'broad', age: 'old', skin: 1 },
    { face: 'heavy', mood: 'stern', hair: 'bob', hairColour: 'silver' },
    { clothes: 'coat', cloth: '#2c2e38', cover: 'beret', coverCloth: '#1e2028' },
    { seed: 72, scene: 'lobby', light: 'plum', facing: 'left', view: 'turned' },
  ),
  'Mr Pym': person(
    { gender: 'man', build: 'slim', age: 'middle', skin: 1 },
    { face: 'fine', mood: 'afraid', hair: 'thin', hairColour: 'silver', extra: 'glasses' },
    { clothes: 'waistcoat', cloth: '#5a4a6a', prop: 'key' },
    { seed: 73, scene: 'museum', light: 'day', view: 'turned', facing: 'right' },
  ),
};
