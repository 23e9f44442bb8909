// Skies, hills, houses and trees that several places share.
import type { Kit } from '../light';
import { box, disc, line, shape, times } from '../svg';

export interface Place {
  behind: (k: Kit) => string;
  before?: (k: Kit) => string; // what passes between the figure and the viewer
}

export const W = 330;

export const sky = (k: Kit, to = 0.62) =>
  box(0, 0, W, k.h * to + 2, k.fade(k.top, k.low)) + box(0, k.h * to, W, k.h, k.low);
export const stars = (k: Kit, n: number, to = 0.4) =>
  times(n, () =>
    disc(k.rnd(0, W), k.rnd(0, k.h * to), k.rnd(0.4, 1.5), k.glow, `opacity="${k.rnd(0.3, 0.95).toFixed(2)}"`),
  );

/** A moon or sun with its haze. */
export function orb(k: Kit, x: number, y: number, r: number): string {
  const sickle = r < 40 && k.rnd() > 0.45;
  return (
    k.halo(x, y, r * 2.6, k.glow, 0.5) +
    (sickle
      ? shape(
          `M${x - r * 0.3},${y - r} A${r},${r} 0 1,1 ${x - r * 0.3},${y + r} A${r * 1.12},${r * 1.12} 0 0,0 ${x - r * 0.3},${y - r}Z`,
          k.glow,
          `transform="rotate(-28 ${x} ${y})"`,
        )
      : disc(x, y, r, k.glow))
  );
}

/** Hills, dunes or waves: a smooth crest from side to side. */
export function crest(k: Kit, y: number, swing: number, parts: number, fill: string): string {
  let d = `M-20,${k.h + 5} L-20,${y}`;
  let x = -20;
  let up = k.rnd() > 0.5 ? 1 : -1;
  const step = (W + 40) / parts;
  for (let i = 0; i < parts; i++, up = -up) {
    const end = y + up * swing * k.rnd(0.3, 1);
    d += ` C${x + step * 0.45},${y + up * swing * 0.2} ${x + step * 0.6},${end} ${x + step},${end}`;
    x += step;
  }
  return shape(`${d} L${W + 20},${k.h + 5}Z`, fill);
}

/** Peaks with a lit and a dark flank. */
export function peaks(k: Kit, y: number, size: number, count: number, lit: string, dark: string): string {
  return (
    times(count, i => {
      const x = (W / (count - 0.5)) * i + k.rnd(-20, 20);
      const t = y - size * k.rnd(0.6, 1);
      const s = size * k.rnd(0.8, 1.15);
      return (
        shape(
          `M${x - s},${y + 4} L${x - s * 0.3},${t + s * 0.3} L${x},${t} L${x + s * 0.35},${t + s * 0.42} L${x + s},${y + 4}Z`,
          lit,
        ) +
        shape(
          `M${x},${t} L${x + s * 0.35},${t + s * 0.42} L${x + s},${y + 4} L${x - s * 0.1},${y + 4} L${x + s * 0.1},${t + s * 0.62} L${x - s * 0.08},${t + s * 0.35}Z`,
          dark,
        )
      );
    }) + box(0, y, W, k.h, lit)
  );
}

/** A street front with lit windows. */
export function houses(
  k: Kit,
  base: number,
  low: number,
  high: number,
  fill: string,
  lit: string,
  chanceLit: number,
): string {
  let out = '';
  for (let x = -8; x < W; ) {
    const w = k.rnd(26, 58);
    const t = base - k.rnd(low, high);
    out += box(x, t, w + 1, k.h - t, fill);
    if (k.rnd() > 0.6) out += box(x + w * 0.4, t - 16, 2, 16, fill);
    for (let wy = t + 9; wy < base; wy += 12)
      for (let wx = x + 6; wx < x + w - 7; wx += 9)
        if (k.rnd() < chanceLit) out += box(wx, wy, 4.5, 6.5, lit, `opacity="${k.rnd(0.45, 1).toFixed(2)}"`);
    x += w;
  }
  return out;
}

export const pine = (x: number, y: number, s: number, fill: string) =>
  shape(
    `M${x},${y - s * 2.6} L${x + s * 0.35},${y - s * 1.6} L${x + s * 0.2},${y - s * 1.65} L${x + s * 0.6},${y - s * 0.7} L${x + s * 0.35},${y - s * 0.76} L${x + s * 0.8},${y + 6} L${x - s * 0.8},${y + 6} L${x - s * 0.35},${y - s * 0.76} L${x - s * 0.6},${y - s * 0.7} L${x - s * 0.2},${y - s * 1.65} L${x - s * 0.35},${y - s * 1.6}Z`,
    fill,
  );

export const leaf = (x: number, y: number, len: number, turn: number, fill: string, vein: string) =>
  `<g transform="translate(${x},${y}) rotate(${turn})">` +
  shape(
    `M0,0 C${len * 0.3},${-len * 0.32} ${len * 0.75},${-len * 0.24} ${len},0 C${len * 0.75},${len * 0.2} ${len * 0.3},${len * 0.26} 0,0Z`,
    fill,
  ) +
  line(`M0,0 L${len * 0.9},0`, vein, 1) +
  '</g>';

/** Left or right of the face. */
export const aside = (k: Kit) => (k.rnd() > 0.5 ? k.rnd(4, 76) : k.rnd(254, 326));
