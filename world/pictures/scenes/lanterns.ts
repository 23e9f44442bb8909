// A night market under paper lanterns.
import { mix } from '../colour';
import { box, layers, line, shape, times } from '../svg';
import { aside, houses, type Place, sky } from './parts';

/**
 * Sets two towers of stacked roofs behind a row of houses and hangs twelve lanterns in front.
 * Roofs are listed from top to bottom, since each one must cover the foot of the storey above. The
 * other method returns loose petals, each with its own strength and turn.
 */
export const lanterns: Place = {
  behind(k) {
    // The cord ends at y - s, where the cap begins. Callers give the first six lanterns a smaller
    // s and a higher place, so they read as further off; i % 6 makes the second six share their
    // columns.
    const lamp = (x: number, y: number, s: number, c: string) =>
      line(`M${x},0 V${y - s}`, k.ink, 1.2) +
      k.halo(x, y, s * 2.7, c, 0.65) +
      `<ellipse cx="${x}" cy="${y}" rx="${s}" ry="${s * 0.86}" fill="${c}"/>` +
      line(
        `M${x - s * 0.9},${y - s * 0.3} h${s * 1.8} M${x - s},${y} h${s * 2} M${x - s * 0.9},${y + s * 0.3} h${s * 1.8}`,
        mix(c, k.top, 0.5),
        1,
      ) +
      box(x - s * 0.4, y - s, s * 0.8, 4, k.ink) +
      box(x - s * 0.4, y + s * 0.76, s * 0.8, 4, k.ink);
    // y is the line of the eaves and the ridge is 30 above. The storey runs from y + 5 to y + 65,
    // so roofs about 60 apart leave no gap. At w 80 the eaves reach 49.6 to either side and the
    // storey is 67.2 wide.
    const roof = (y: number, x: number, w: number, c: string) =>
      shape(
        `M${x - w * 0.62},${y} C${x - w * 0.4},${y - 4} ${x - w * 0.3},${y - 20} ${x - w * 0.2},${y - 30} H${x + w * 0.2} C${x + w * 0.3},${y - 20} ${x + w * 0.4},${y - 4} ${x + w * 0.62},${y} L${x + w * 0.5},${y + 6} H${x - w * 0.5}Z`,
        c,
      ) + box(x - w * 0.42, y + 5, w * 0.84, 60, c);
    const b = k.h * 0.44;
    return layers(
      sky(k, 0.6),
      roof(b - 70, 84, 80, k.far(0.6)),
      roof(b - 8, 84, 112, k.far(0.6)),
      roof(b + 52, 84, 146, k.far(0.52)),
      roof(b + 16, 262, 130, k.far(0.4)),
      roof(b + 74, 262, 170, k.far(0.32)),
      houses(k, k.h * 0.72, 20, 50, k.far(0.2), k.glow, 0.5),
      times(12, i =>
        lamp(
          16 + (i % 6) * 60 + k.rnd(-12, 12),
          k.h * (i < 6 ? 0.07 : 0.19) + k.rnd(-8, 26),
          i < 6 ? k.rnd(8, 12) : k.rnd(13, 20),
          i % 3 ? k.glow : k.accent,
        ),
      ),
    );
  },
  before(k) {
    return times(16, () => {
      const x = aside(k);
      const y = k.rnd(k.h * 0.15, k.h * 0.8);
      // Each petal turns about its own starting point, so the turn does not carry it away from x
      // and y.
      return shape(
        `M${x},${y} q5,-6 9,0 q-4,5 -9,0Z`,
        k.glow,
        `opacity="${k.rnd(0.5, 0.95).toFixed(2)}" transform="rotate(${k.rnd(0, 180).toFixed(0)} ${x} ${y})"`,
      );
    });
  },
};
