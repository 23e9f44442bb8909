// People who belong to one novel: its cover and its other pictures show the same person.
import type { Look } from './look';
import { looks } from './looks';

export const cast = {
  /** No Overtaking. */
  anselmo: {
    ...looks['Amos Whitlock'],
    seed: 83,
    skin: 3,
    beard: 'moustache',
    clothes: 'blouse',
    cloth: '#fff6e4',
    cover: 'strawhat',
  },
  /** Anyone but Bernard. */
  bernard: {
    ...looks['Idris Marlow'],
    skin: 1,
    face: 'round',
    build: 'round',
    age: 'middle',
    hair: 'thin',
    hairColour: 'brown',
    beard: undefined,
    clothes: 'coat',
    cloth: '#4a6278',
    cover: undefined,
  },
  /** The Harbour Master's Armbands. */
  brekke: {
    ...looks['Ser Brannoch'],
    build: 'round',
    skin: 0,
    hair: 'short',
    hairColour: 'copper',
    clothes: 'singlet',
    cloth: '#f8f2e4',
  },
  /** Ting. */
  greta: {
    ...looks['Isolde Varga'],
    seed: 91,
    age: 'middle',
    hair: 'bun',
    hairColour: 'silver',
    clothes: 'gown',
    cloth: '#1a1c2c',
    lips: false,
  },
  /** Anyone but Bernard. */
  hattie: {
    ...looks['Salma Reyes'],
    skin: 0,
    face: 'long',
    build: 'slim',
    hair: 'bob',
    hairColour: 'brown',
    clothes: 'blouse',
    cloth: '#d8c08a',
  },
  /** Another Reader Is Waiting. */
  ned: {
    ...looks['Matteo Fiori'],
    seed: 71,
    build: 'round',
    age: 'middle',
    hair: 'thin',
    hairColour: 'brown',
    beard: undefined,
    clothes: 'jacket',
    cloth: '#4a7a86',
  },
  /** Mud at Eleven. */
  pomfret: {
    ...looks['Ottoline Marsh'],
    age: 'old',
    hairColour: 'white',
    extra: undefined,
    lips: false,
  },
} satisfies Record<string, Look>;
