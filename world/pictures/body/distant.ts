// A body seen from far away, head to foot.
import { mix } from '../colour';
import type { Kit } from '../light';
import type { Look } from '../look';
import { print } from '../print';
import { grips, lamps, type Prop, props } from '../props';
import { layers, limb, moved, type Point, points, shape } from '../svg';
import type { Tones } from '../tones';
import { type Clothes, sleeves } from './clothes';
import { stanceOf, wanderer } from './stances';

type Lit = (marks: string) => string;

/**
 * Clothes that get a skirt from the waist down to the hem of the stance.
 */
const long: readonly Clothes[] = ['coat', 'cloak', 'robe', 'gown', 'parka', 'oilskin'];

const neck = 'M-20,20 L-30,88 H30 L16,30Z';
const trunk =
  'M-30,70 C-52,80 -74,86 -84,104 C-90,150 -74,230 -66,372 H58 C64,230 80,150 74,102 C64,84 46,80 30,70 C14,86 -14,86 -30,70Z';
const trunkShade = 'M-84,104 C-90,150 -74,230 -66,372 H-26 C-44,230 -50,150 -44,84Z';

/**
 * The toe points to the right: with an ankle at 16,676 the sole runs from x -6 to 68 at y 690. So
 * a figure drawn here faces right.
 */
const boot = ([x, y]: Point): string =>
  `M${x - 20},${y - 26} L${x + 16},${y - 26} C${x + 20},${y - 8} ${x + 50},${y - 6} ${x + 52},${y + 14} H${x - 22}Z`;

/**
 * The joints are hip, knee and ankle, in this order; the cast doesn't check that there are three.
 * Thigh and shin are both 25 wide at the knee, so they meet without a step.
 */
function leg(joints: string, thigh: string, shin: string, shoe: string): string {
  const [hip, knee, ankle] = points(joints) as [Point, Point, Point];
  return shape(limb(hip, knee, 34, 25), thigh) + shape(limb(knee, ankle, 25, 15), shin) + shape(boot(ankle), shoe);
}

/**
 * The joints run from shoulder to wrist, but the upper arm is drawn after the forearm and so
 * covers the joint at the elbow. The hand is a stub that goes on 4 to the right and 10 down from
 * the wrist.
 */
function arm(joints: string, sleeve: string, skin: string): string {
  const [shoulder, elbow, wrist] = points(joints) as [Point, Point, Point];
  const hand = limb(wrist, [wrist[0] + 4, wrist[1] + 10], 14, 12);
  return shape(limb(elbow, wrist, 18, 13), sleeve) + shape(limb(shoulder, elbow, 25, 18), sleeve) + shape(hand, skin);
}

/** A prop in a hand; a torch points ahead and throws its beam. */
function carried(k: Kit, prop: Prop, lit: Lit): string {
  // The point where the prop is held, which moves to 0,0 so that the caller only has to shift the
  // whole to the hand. A prop without a grip is held at its own origin.
  const [x, y] = grips[prop]?.at ?? [0, 0];
  const lamp = lamps[prop];
  // The shift is applied before the turn, so a torch turns about the grip. The beam lies under the
  // prop, the flame and its halo over it, and all three stay outside `lit`.
  return moved(
    `${lamp?.beam ? 'rotate(78) ' : ''}translate(${-x},${-y})`,
    lamp?.beam ? shape(lamp.beam, k.fade(k.glow, k.glow, 0, 0.75)) : '',
    lit(print(k, props[prop])),
    lamp ? shape(lamp.flame, '#fffdf0') + k.halo(lamp.at[0], lamp.at[1], lamp.reach * 1.6, k.glow, 0.9) : '',
  );
}

/**
 * The leg at the back comes first, so the front one overlaps it. A singlet goes with shorts, bare
 * shins and shoes in the accent colour.
 */
function legs(k: Kit, look: Look, t: Tones, [back, front]: readonly [string, string]): string {
  if (look.clothes === 'singlet') {
    const shorts = mix(k.ink, k.top, 0.4);
    return leg(back, shorts, t.shade, k.accent) + leg(front, shorts, t.skin, k.accent);
  }
  const near = mix(t.cloth, k.ink, 0.62);
  // Darker than the near leg, which keeps the two apart where they cross.
  const far = mix(near, k.ink, 0.3);
  return leg(back, far, far, k.ink) + leg(front, near, near, k.ink);
}

export function distantBody(k: Kit, look: Look, t: Tones, lit: Lit): string {
  const kind = stanceOf(look.stance ?? 'stand');
  // This pair has a finished drawing of its own, which replaces everything below, the prop
  // included.
  if (look.stance === 'walk' && look.clothes === 'cloak') return wanderer.map(part => lit(print(k, part, t))).join('');
  const bare = sleeves[look.clothes] === 'none';
  const shade = mix(t.cloth, k.ink, 0.35);
  const skirt = long.includes(look.clothes) && shape(`M-70,250 L${kind.hem} L62,250Z`, t.cloth);
  // The last point of the front arm is its wrist. Put into the text below, the pair 170,74 reads
  // `translate(170,74)`.
  const hand = points(kind.arms[1]).at(-1);
  // Painted from back to front. Only the upper body leans, turning about 0,360 at the hips, so the
  // feet stay where the stance puts them. The front arm comes after the trunk, and the prop after
  // that arm.
  return layers(
    kind.behind && lit(print(k, kind.behind, t)),
    lit(legs(k, look, t, kind.legs)),
    moved(
      `rotate(${kind.lean} 0 360)`,
      lit(arm(kind.arms[0], bare ? t.shade : shade, t.skin)),
      shape(neck, t.shade),
      lit(layers(skirt, shape(trunk, t.cloth), shape(trunkShade, shade))),
      lit(arm(kind.arms[1], bare ? t.skin : mix(t.cloth, k.glow, 0.08), t.skin)),
    ),
    look.prop && moved(`translate(${hand})`, carried(k, look.prop, lit)),
    kind.before && lit(print(k, kind.before, t)),
  );
}
