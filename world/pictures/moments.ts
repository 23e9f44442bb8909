/*
 * Turns a finished look into another picture of the same person. A new seed made from the look's
 * own seed and the take drives all the picks, so the same pair gives the same moment again. What
 * belongs to the person is carried over by the spread, and what belongs to the moment is
 * overwritten after it. lookOf puts on an outfit first, so the framing here is judged by the
 * clothes actually worn.
 */
import { wide } from './body/clothes';
import { chance, pick } from './colour';
import type { Look } from './look';
import { inksOf } from './look-from';
import type { Scene } from './scenes';

/** The same person in the same clothes at another time: place, light, mood and framing change. */
export function momentOf(look: Look, take: number): Look {
  // Take 1 of a look with seed 61 draws from 162, take 2 from 263.
  const seed = look.seed + take * 101;
  const rnd = chance(seed);
  // Leaving out the current scene makes sure that the place changes from the given look; two
  // different takes may still share one.
  const scene = pick(
    rnd,
    (Object.keys(inksOf) as Scene[]).filter(one => one !== look.scene),
  );
  const frame = pick(rnd, [undefined, 'near', wide.includes(look.clothes) ? undefined : 'waist'] as const);
  // Fields set to undefined or false must stand after the spread, or the old gaze, stance and prop
  // would come along into the new place. The pose uses a draw only when the frame is 'waist'.
  return {
    ...look,
    seed,
    scene,
    light: pick(rnd, inksOf[scene]),
    mood: pick(rnd, ['smile', 'grin', 'smirk', 'calm', 'laugh']),
    gaze: undefined,
    backlit: false,
    view: pick(rnd, ['turned', 'turned', 'front', 'profile']),
    facing: pick(rnd, ['left', 'right']),
    frame,
    pose: frame === 'waist' ? pick(rnd, ['crossed', 'hips', 'chin']) : undefined,
    stance: undefined,
    prop: undefined,
  };
}
