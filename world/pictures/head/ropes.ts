// Locs and braids.
import { mix } from '../colour';
import type { Kit } from '../light';
import { layers, line, moved, type Point, points, shape, times } from '../svg';
import type { Tones } from '../tones';
import type { Side } from './hair';

/** A loc with its rings, or a thin braid. */
function rope(k: Kit, t: Tones, d: string, width: number, thin: boolean): string {
  // Three strokes along the same path. For a width of 8 they are 10, 8 and 4 wide: a dark outline,
  // the hair, and a dashed light whose gaps make the rings.
  return layers(
    line(d, mix(t.hair, k.ink, 0.35), width + 2),
    line(d, t.hair, width),
    line(d, mix(t.hair, k.key, 0.3), width * 0.5, `stroke-dasharray="${thin ? '2.4 4.6' : '6 6'}"`),
  );
}

/** Where ropes begin: those behind the neck, and those that fall before the shoulder. */
const roots: Record<'behind' | 'before', Record<Side, Point[]>> = {
  behind: {
    turned: points('-40,-20 -39,-8 -35,2 -30,8 -26,14'),
    profile: points('-50,-22 -48,-8 -42,4 -34,10 -26,14 -18,16'),
    front: points('-40,-18 -38,-4 -35,6 40,-18 38,-4 35,6'),
  },
  before: {
    turned: points('-36,6 -28,14'),
    profile: points('-40,12 -28,18'),
    front: points('-37,8 -33,14 37,8'),
  },
};

/**
 * Called once for each layer, since the hair behind the neck and the hair before the shoulder lie
 * on different sides of other parts.
 */
export function ropes(k: Kit, t: Tones, side: Side, where: 'behind' | 'before', thin: boolean): string {
  const each = roots[where][side];
  // Thin braids hang twice as close: every root gets a second one 4 to the right and 4 down, so
  // five locs become ten braids.
  const from = thin ? [...each, ...each.map(([x, y]): Point => [x + 4, y + 4])] : each;
  const hang = ([x, y]: Point, i: number) => {
    // The sign makes a rope swing away from the middle, to the left from a root on the left. The
    // distance goes 9, 12, 15 and begins again.
    const out = Math.sign(x) * (9 + (i % 3) * 3);
    // Lengths look uneven but depend on the index alone, so the same head always gets the same
    // hair. The ends lie between 104 and 137: the first three at 104, 133 and 128.
    const end = 104 + ((i * 29) % 34);
    // The first root, -40,-20 with a swing of -9, gives a curve by -54.4,14 and -44.5,64 to its
    // end at -49,104.
    const d = `M${x},${y} C${x + out * 1.6},${y + 34} ${x + out * 0.5},${end - 40} ${x + out},${end}`;
    return rope(k, t, d, thin ? 4 : 8, thin);
  };
  return from.map(hang).join('');
}

/**
 * Each path holds four locs, every one with its own M. They are stroked together, so no dark
 * outline crosses a neighbour's hair.
 */
const crown = {
  turned:
    'M6,-56 C-22,-52 -38,-28 -40,14 M6,-50 C-14,-46 -30,-26 -32,16 M8,-44 C-6,-38 -20,-20 -24,16 M12,-56 C28,-50 34,-34 32,-18',
  profile:
    'M10,-58 C-18,-62 -46,-40 -50,10 M10,-50 C-14,-52 -38,-32 -42,18 M8,-42 C-8,-42 -28,-22 -32,22 M4,-32 C-6,-30 -16,-12 -20,18',
  front:
    'M-4,-60 C-26,-54 -38,-28 -38,14 M-4,-50 C-18,-44 -28,-28 -31,0 M4,-60 C26,-54 38,-28 38,14 M4,-50 C18,-44 28,-28 31,0',
};

/** Locs that lie over the crown of the head. */
export const crownLocs = (k: Kit, t: Tones, side: Side): string => rope(k, t, crown[side], 7, false);

const plaitTop: Record<Side, Point> = { turned: [-31, 16], profile: [-36, 22], front: [-34, 8] };

/** One heavy braid over the shoulder: lobes from left and right in turn, and a tie. */
export function plait(k: Kit, t: Tones, side: Side): string {
  const [x, y] = plaitTop[side];
  // Drawn around its own origin and then put in place: each step goes 15 down and 1.6 to the left,
  // and is 4.5 percent smaller than the first.
  const lobe = (i: number, d: string, light: number) =>
    moved(
      `translate(${x - i * 1.6},${y + i * 15}) scale(${1 - i * 0.045})`,
      shape(d, mix(t.hair, k.key, light)),
      line(d, mix(t.hair, k.ink, 0.4), 1.2),
    );
  // The right lobe is lighter and covers part of the left one, and the next pair covers the foot
  // of this one. That order makes the strands seem woven.
  const lobes = times(8, i =>
    layers(
      lobe(i, 'M1,-9 C-12,-9 -15,4 -6,11 C0,9 5,2 1,-9Z', 0.04),
      lobe(i, 'M-1,-2 C12,-2 15,11 6,18 C0,16 -5,9 -1,-2Z', 0.2),
    ),
  );
  const tail = shape('M-6,-2 C-12,14 -6,26 -1,34 C5,24 8,10 5,-2Z', t.hair) + shape('M-6,-5 H6 V1 H-6Z', k.accent);
  // Eight steps come to 12.8 left and 120 down, so the tail at 13 and 118 carries on where the
  // lobes stop.
  return lobes + moved(`translate(${x - 13},${y + 118})`, tail);
}
