// The printing inks of a picture. Every picture uses one set and nothing else.
import { type Chance, mix } from './colour';

export interface Inks {
  ink: string; // darkest tone, in every shadow
  top: string; // upper sky, walls
  low: string; // sky at the horizon, haze
  glow: string; // moon, sun, lamps
  accent: string; // the one loud colour
  key: string; // light that falls on the face
  rim: string; // light along the edges, from behind
}

const set = (ink: string, top: string, low: string, glow: string, accent: string, key: string, rim: string): Inks => ({
  ink,
  top,
  low,
  glow,
  accent,
  key,
  rim,
});

export const lights = {
  moon: set('#0a1022', '#14264d', '#4a7f9c', '#f6ebc8', '#ffc64a', '#ffe6cc', '#a9dcff'),
  ember: set('#1c0a14', '#45122a', '#d9532f', '#ffc873', '#ffe08a', '#ffdcb8', '#ff9d4d'),
  teal: set('#06191f', '#0d3d48', '#4aa699', '#f7e9bd', '#ff7a5c', '#fff0dc', '#9af2dc'),
  rose: set('#1d0f28', '#47265f', '#e5768c', '#ffdcbc', '#ffd75e', '#ffe4d6', '#ffb9c4'),
  neon: set('#0d0822', '#1f1150', '#7d2ba0', '#ff5fa8', '#38e1ea', '#ffd6e0', '#4fe6f0'),
  gold: set('#1d1109', '#5b3412', '#dc9c3c', '#fff0be', '#e4492f', '#fff2d6', '#ffe6a3'),
  moss: set('#0a1712', '#17402f', '#86a862', '#f6efb6', '#ff9052', '#fff2d8', '#dcf3a6'),
  mars: set('#230d10', '#7a2a1e', '#ec9158', '#ffe8c8', '#54cfc0', '#ffe8d4', '#ffcf9c'),
  ice: set('#101b2e', '#3d6386', '#bcd9e2', '#fffaf0', '#ea4f3a', '#fff6ee', '#ffffff'),
  plum: set('#170b1c', '#3a1638', '#94406a', '#ffcf9e', '#ffb13d', '#ffe0cc', '#ff9fb0'),
  day: set('#17233f', '#2c7cae', '#f0d9ac', '#fffbe9', '#ef5438', '#fff6e8', '#ffffff'),
  noon: set('#2a1420', '#a84a34', '#f5c46a', '#fff4cf', '#ffcf33', '#fff2dc', '#ffe9b0'),
  dawn: set('#261a38', '#6d63a8', '#f6b49c', '#fff1d2', '#ef5468', '#fff0e4', '#fff0de'),
} satisfies Record<string, Inks>;

export type Light = keyof typeof lights;

/** What a scene or a figure needs to draw: its inks, its size, its chance and a way to make gradients. */
export interface Kit extends Inks {
  h: number; // height of the picture; the width is always 330
  rnd: Chance;
  /** Haze between the ink (0) and the horizon (1): near things are dark, far things pale. */
  far: (t: number) => string;
  /** A soft light; returns a drawn circle. */
  halo: (x: number, y: number, r: number, colour: string, strength?: number) => string;
  /** A fill that runs from one colour to another, top to bottom of the shape it fills. */
  fade: (from: string, to: string, fromStrength?: number, toStrength?: number) => string;
  defs: string[];
  id: string;
}

export function kit(light: Light, h: number, rnd: Chance, id: string): Kit {
  const inks = lights[light];
  const defs: string[] = [];
  return {
    ...inks,
    h,
    rnd,
    defs,
    id,
    far: t => mix(inks.ink, inks.low, t),
    halo(x, y, r, colour, strength = 0.8) {
      const name = `${id}h${defs.length}`;
      defs.push(
        `<radialGradient id="${name}"><stop stop-color="${colour}" stop-opacity="${strength}"/>` +
          `<stop offset=".45" stop-color="${colour}" stop-opacity="${strength * 0.35}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`,
      );
      return `<circle cx="${x}" cy="${y}" r="${r}" fill="url(#${name})"/>`;
    },
    fade(from, to, a = 1, b = 1) {
      const name = `${id}f${defs.length}`;
      defs.push(
        `<linearGradient id="${name}" x2="0" y2="1"><stop stop-color="${from}" stop-opacity="${a}"/>` +
          `<stop offset="1" stop-color="${to}" stop-opacity="${b}"/></linearGradient>`,
      );
      return `url(#${name})`;
    },
  };
}
