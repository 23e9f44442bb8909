// The port for the moon, on a wet night: ships at their masts, and where they go.
import { mix } from '../colour';
import { box, disc, layers, line, moved, points, shape, times } from '../svg';
import { crest, type Place, stars, W } from './parts';

/** From the middle of the moon. */
const craters = points('-22,-20 14,-30 20,10 -10,24 -34,8 30,-12');

/**
 * The craters are offsets from the moon's centre at x 84 and 0.2 of k.h, so both must move
 * together. Their radius grows with the distance above or below the middle: the one at 14,-30 gets
 * 14 and reaches about 47 out, inside the disc of 56.
 */
export const harbour: Place = {
  behind(k) {
    const y = k.h * 0.56;
    // A ship is drawn with its base at 0 and its nose at -122, then scaled, so s 1.15 stands about
    // 140 high. The mast and its lamp at x 40 belong to the same group and shrink with it. The
    // shaded piece reuses the hull's right edge, so the two outlines must be edited together.
    const ship = (x: number, t: number, s: number) =>
      moved(
        `translate(${x},${t}) scale(${s})`,
        shape('M-14,0 C-18,-50 -14,-92 0,-122 C14,-92 18,-50 14,0Z', mix(k.glow, k.low, 0.35)),
        shape('M3,0 C10,-50 10,-92 0,-122 C14,-92 18,-50 14,0Z', k.far(0.35)),
        shape('M-14,-24 L-32,8 L-13,2Z M14,-24 L32,8 L13,2Z', k.accent),
        disc(-1, -74, 6, k.ink) + disc(-1, -74, 4, k.glow),
        line('M40,10 V-104 M40,-84 L16,-78 M40,-40 L18,-36', k.far(0.25), 3),
        disc(40, -108, 3.4, k.accent) + k.halo(40, -108, 26, k.accent, 0.9),
      );
    return layers(
      box(0, 0, W, k.h, k.fade(k.ink, k.top)),
      stars(k, 60, 0.5),
      k.halo(84, k.h * 0.2, 130, k.glow, 0.6),
      disc(84, k.h * 0.2, 56, mix(k.glow, k.low, 0.12)),
      craters.map(([x, t]) => disc(84 + x, k.h * 0.2 + t, 5 + Math.abs(t) * 0.3, mix(k.glow, k.low, 0.32))).join(''),
      crest(k, y, 12, 4, k.far(0.62)),
      ship(226, y + 10, 1.15),
      ship(292, y + 2, 0.8),
      ship(40, y + 8, 0.7),
      crest(k, y + 34, 8, 5, k.far(0.4)),
      times(
        8,
        () =>
          `<ellipse cx="${k.rnd(0, W)}" cy="${y + k.rnd(50, 120)}" rx="${k.rnd(12, 30)}" ry="5" fill="${k.far(0.22)}"/>`,
      ),
      crest(k, y + 118, 8, 3, k.far(0.2)),
    );
  },
  // Rain slants 5 to the left for a fall of 14 to 30, so longer streaks look steeper.
  before: k =>
    times(46, () => line(`M${k.rnd(0, W)},${k.rnd(0, k.h * 0.8)} l-5,${k.rnd(14, 30)}`, k.rim, 1, 'opacity=".4"')),
};
