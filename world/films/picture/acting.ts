// What people do while one looks at them: they speak, blink, shift their weight, turn their eyes.

import type { Gaze, MoodKind } from '../../pictures/people/head/moods';
import { moods } from '../../pictures/people/head/moods';
import type { Look } from '../../pictures/people/look';
import { chance } from '../../pictures/print/colour';

/** One drawing of somebody, and how the body stands. */
export interface Act {
  play: Partial<MoodKind>;
  x: number; // points
  y: number;
  turn: number; // degrees
  stance?: Look['stance'];
}

export interface Role {
  look: Look;
  seed: number;
  rate: number; // pictures a second
  /** How wide the mouth is open in each picture, 0 to 1; nothing while somebody else speaks. */
  says?: readonly number[];
  /** Where the eyes rest. */
  gaze?: Gaze;
  /** The picture from which they look somewhere else, and where. */
  glance?: readonly [from: number, gaze: Gaze | undefined];
  frozen?: boolean; // nothing but the lids moves
  posed?: boolean; // not even those
  steps?: Look['stance']; // whole figures walk and run
  ahead: 1 | -1; // the way that they look
  nears: number; // points that they come nearer to somebody
}

type Mouth = MoodKind['mouth'];

/** Half open and open, as the feeling allows. */
const lips: { [M in Mouth]?: readonly [Mouth, Mouth] } = {
  smile: ['grin', 'speaking'],
  grin: ['smile', 'laugh'],
  laugh: ['grin', 'laugh'],
  smirk: ['grin', 'speaking'],
  tender: ['parted', 'speaking'],
};

function mouthOf(mouth: Mouth, wide: number, round: boolean): Mouth {
  const [half, open] = lips[mouth] ?? ['parted', 'speaking'];
  if (wide < 0.2) return mouth;
  if (wide < 0.52) return half;
  return round ? 'round' : open;
}

/** People stand still, and then shift to another foot. */
function weight(seed: number, at: number): readonly [x: number, turn: number] {
  const step = (i: number) => chance(seed * 31 + i * 7 + 3)(-1, 1);
  const i = Math.floor(at);
  const t = Math.min(1, (at - i) / 0.34);
  const soft = t * t * (3 - 2 * t);
  const now = step(i - 1) + (step(i) - step(i - 1)) * soft;
  return [now * 2.1, now * 0.55];
}

/** The pictures in which the eyes are shut. */
function blinks(seed: number, frames: number, rate: number): Set<number> {
  const rnd = chance(seed + 11);
  const shut = new Set<number>();
  for (let at = rnd(0.5, 1.5) * rate; at < frames; at += rnd(1.7, 3.3) * rate)
    for (let i = 0; i < 3; i++) shut.add(Math.round(at) + i);
  return shut;
}

/** One step has two drawings, and the body rises between them. */
function step(steps: Look['stance'], seconds: number, span: number): Pick<Act, 'x' | 'y' | 'turn' | 'stance'> {
  if (steps !== 'walk' && steps !== 'run') return { x: 0, y: 0, turn: 0, stance: steps };
  const [pace, far, rise] = steps === 'walk' ? [0.3, 13, 2.4] : [0.17, 22, 7];
  const half = Math.floor(seconds / pace) % 2;
  const up = Math.sin(((seconds / pace) % 1) * Math.PI) * rise;
  return {
    x: (seconds - span / 2) * far,
    y: -up,
    turn: half ? 0.9 : -0.9,
    stance: steps === 'walk' && half ? 'stand' : steps,
  };
}

export function act(role: Role, frames: number): Act[] {
  const { look, seed, rate, says, gaze, glance, frozen, posed, steps, ahead, nears } = role;
  const mood = moods[look.mood ?? 'calm'] as MoodKind;
  const shut = posed ? new Set<number>() : blinks(seed, frames, rate);
  const rnd = chance(seed + 5);
  let [bow, nod, loud] = [0, 0, 0];
  return Array.from({ length: frames }, (_, i): Act => {
    // Drawings stand for two pictures each, as in hand-made films.
    const at = i - (i % 2);
    const wide = says?.[at] ?? 0;
    loud = loud * 0.86 + wide * 0.14;
    if (says && at === i && wide > 0.7 && rnd() > 0.72) bow = rnd() > 0.5 ? 3 : -2;
    if (loud < 0.1) bow = 0;
    if (at === i) nod += Math.sign(bow - nod) * Math.min(Math.abs(bow - nod), 1.5);
    const now = glance && i >= glance[0] ? glance[1] : gaze;
    const play: Partial<MoodKind> = { gaze: shut.has(i) && mood.lids[0] ? 'down' : (now ?? mood.gaze) };
    if (says) play.mouth = mouthOf(mood.mouth, wide, at % 14 > 10);
    if (nod && !frozen) play.bow = (mood.bow ?? 0) + nod;
    const { x, y, turn, stance } = step(steps, at / rate, frames / rate);
    const [shift, sway] = frozen || steps ? [0, 0] : weight(seed, at / rate / 1.6);
    const near = nears * Math.min(1, (i / frames) * 1.5) ** 2;
    const breath = frozen ? 0 : Math.round(loud * -4) / 2.5;
    return { play, stance, x: shift + ahead * (x + near), y: y + breath, turn: sway + turn };
  });
}
