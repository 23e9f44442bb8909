// Colours of a person as they look in the light of a picture.
import { mix, under } from './colour';
import type { Kit } from './light';
import type { Look } from './look';

const skins = ['#f9d5b9', '#f0c09a', '#e0a679', '#cd8b59', '#b27146', '#955a3b', '#7b4833'];

export const hairColours = {
  black: '#231d2a',
  brown: '#543024',
  chestnut: '#8a4428',
  copper: '#cf5c2b',
  blond: '#e2b161',
  silver: '#b9b8c0',
  white: '#efe9e2',
  red: '#a82c2c',
  blue: '#2f6fb0',
  pink: '#e0709a',
  green: '#3c8a62',
  violet: '#7a4fa8',
};
export type HairColour = keyof typeof hairColours;

export interface Tones {
  skin: string;
  shade: string;
  bright: string;
  hair: string;
  brow: string;
  lip: string;
  dark: string;
  white: string;
  cloth: string;
}

export function tones(k: Kit, look: Look): Tones {
  const deep = look.skin > 3;
  const plain = under(skins[look.skin]!, k.key);
  const skin = look.backlit ? mix(plain, k.top, 0.36) : plain;
  const dark = mix(k.ink, '#000000', 0.15);
  const depth = look.gender === 'woman' ? 0.4 : 0.5;
  const hair = mix(under(hairColours[look.hairColour], k.key), k.top, 0.1);
  const pale = look.hairColour === 'white' || look.hairColour === 'silver';
  const cloth = under(look.cloth, mix(k.key, '#ffffff', 0.4));
  return {
    skin,
    dark,
    hair,
    cloth: mix(cloth, k.top, look.backlit ? 0.5 : 0.2),
    shade: deep
      ? mix(mix(skin, '#3f1420', depth + 0.05), k.top, 0.2)
      : mix(mix(skin, '#9a3a3c', depth), k.top, depth * 0.6),
    bright: mix(skin, look.backlit ? k.low : '#ffd9a8', deep ? 0.3 : 0.5),
    brow: mix(hair, dark, pale ? 0.3 : 0.5),
    lip: mix(skin, look.lips ? '#b3202c' : '#97343a', look.lips ? 0.88 : 0.5),
    white: mix(skin, '#fff8ee', 0.72),
  };
}
