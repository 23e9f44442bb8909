// Draws the pictures of one shot, one after the other.
import { lights } from '../../pictures/print/light';
import { pictures } from '../cut';
import type { Direction } from '../direct';
import type { Drama, Shot } from '../drama';
import { joint } from '../sound/room';
import { blow } from './air';
import { between, eased, seen } from './camera';
import { caption } from './caption';
import { darkness } from './dark';
import { lively, plain } from './lively';
import { around } from './passing';
import { areaOf, type Heard, high, type Piece } from './piece';
import { shadow } from './shadow';
import { about, height, lay, type Matrix, times, width } from './sheet';
import { stageOf } from './stage';

/** A train gives people a small push at each joint of the rail. */
const push = (time: number): number => (time % joint < 0.09 ? 0.7 : 0);

/** `part` is how much of the shot is over. */
function put(
  frame: Uint8Array,
  piece: Piece,
  i: number,
  time: number,
  part: number,
  toFrame: Matrix,
  aboard: boolean,
): void {
  const { sheets, fine, acts, foot, speed, slide = 0, life } = piece;
  // A layer that stays as it is has a single sheet, which then serves for every picture.
  const sheet = sheets[Math.min(i, sheets.length - 1)]!;
  const [left, top] = areaOf(piece);
  // Turns pixels of the sheet into points of the picture. A slide is spread evenly about the
  // middle: one of 224 starts 112 points to the right and ends 112 to the left.
  const points: Matrix = [1 / fine, 0, 0, 1 / fine, left + (0.5 - part) * slide, top];
  if (speed) {
    // The double remainder keeps x above -`around` and at most 0 for either sign of the speed; the
    // second copy, one length further on, fills the gap that the first leaves.
    const x = -(((time * speed) % around) + around) % around;
    for (const next of [x, x + around]) lay(frame, sheet, times(toFrame, times([1, 0, 0, 1, next, 0], points)));
    return;
  }
  const [alive, bright] = life ? lively(life, time) : ([plain, 1] as const);
  const pose = acts?.[i];
  const stands: Matrix =
    pose && foot
      ? about(foot[0], foot[1], foot[0] + pose.x, foot[1] + pose.y + (aboard ? push(time) : 0), 1, pose.turn)
      : plain;
  // The matrices work from right to left: pixels to points, then the piece's own life, then the
  // pose about the foot, then the camera.
  lay(frame, sheet, times(toFrame, times(stands, times(alive, points))), bright);
}

const rides: readonly Shot['scene'][] = ['train', 'bakery', 'kitchen'];

export interface Filmed extends Heard {
  from: number; // pictures since the episode began
}

/** `first` leaves out what comes before a picture. */
export async function* film(
  drama: Drama,
  shot: Shot,
  direction: Direction,
  heard: Filmed,
  first = 0,
): AsyncGenerator<Uint8Array> {
  const inks = lights[shot.light];
  // One buffer serves the whole shot and is yielded again and again, so whoever takes a picture
  // must use or copy it before asking for the next.
  const frame = new Uint8Array(width * height * 3);
  const words = shot.caption ? await caption(shot.caption, '#fffdf6', inks.ink) : undefined;
  if (shot.place.includes('pitch dark')) {
    yield* darkness(frame, inks.glow, heard.long, shot.sound === 'thump');
    return;
  }
  const stage = await stageOf(drama, shot, direction, heard);
  const [foot, head] = [await shadow(inks.ink, 1, 0.6, 0.72), await shadow(inks.ink, 0, 0.3, 0.85)];
  // The far half of the air is blown just before this first piece that acts, and the near half
  // after all pieces, so that people stand in the midst of it.
  const people = stage.findIndex(({ acts }) => acts);
  const aboard = rides.includes(shot.scene);
  for (let i = first; i < heard.long; i++) {
    const time = i / pictures;
    // `time` starts anew with each shot, while `now` runs through the episode, so air and passing
    // land do not jump at a cut.
    const now = time + heard.from / pictures;
    // The last picture gets 1 before easing: with 24 pictures, 23 / 23. The lower bound of 1 keeps
    // a shot of one picture from dividing by zero.
    const part = eased(i / Math.max(1, heard.long - 1));
    const view = between(direction.from, direction.to, part);
    for (const [n, piece] of stage.entries()) {
      if (n === people && direction.air) blow(frame, direction.air, inks, now, false);
      // The land goes on where it was when we last looked out.
      const clock = piece.speed || piece.life?.kind === 'pass' ? now : time;
      put(frame, piece, i, clock, part, seen(direction.frame, view, piece.depth, high), aboard);
    }
    if (direction.air) blow(frame, direction.air, inks, now, true);
    lay(frame, foot, plain);
    // The words and the shade behind them come in over five pictures: 0.2, 0.4 and so on up to 1.
    if (words) for (const sheet of [head, words]) lay(frame, sheet, plain, Math.min(1, (i + 1) / 5));
    yield frame;
  }
}
