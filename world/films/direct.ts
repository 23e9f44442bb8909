// How a shot is filmed: what the camera does, what is in the air, where people look.
import type { Gaze } from '../pictures/people/head/moods';
import type { Shot } from './drama';
import type { Air } from './picture/air';
import { still, type View } from './picture/camera';

type Told = Shot['people'][number];

export interface Direction {
  /** How the picture is framed, from its first to its last moment. */
  frame: View;
  from: View;
  to: View;
  air?: Air;
  /** The one who listens, before us with their back to us. */
  over?: Told;
}

export interface Directed {
  shot: Shot;
  direction: Direction;
}

const airs: { [S in Shot['scene']]?: Air } = {
  mountains: 'snow',
  museum: 'dust',
  hall: 'dust',
  library: 'dust',
  bakery: 'sparks',
  kitchen: 'steam',
  lanterns: 'petals',
};

const airOf = ({ scene, light }: Shot) => (scene === 'alley' && light === 'moon' ? 'rain' : airs[scene]);

function moves({ move, frame, place }: Shot, seconds: number): Pick<Direction, 'from' | 'to'> {
  if (/^The far end/.test(place)) return { from: still, to: { ...still, near: 1.5, y: -30 } };
  const near = { ...still, near: frame === 'close' ? 1.085 : 1.1 };
  const side = { ...still, near: 1.05, x: 9 };
  const other = { ...side, x: -9 };
  if (move === 'in') return { from: still, to: near };
  if (move === 'out') return { from: near, to: still };
  if (move === 'right') return { from: other, to: side };
  if (move === 'left') return { from: side, to: other };
  // Who talks for long is slowly drawn nearer; all others hold still.
  return { from: still, to: seconds > 2.8 ? { ...still, near: 1.03 } : still };
}

/** Lines that one wants to see from near by. */
const quiet = /whisper|slowly|low|hardly|voice|small|confidence|near\b|see\b|calm/;

function framed({ place, frame, line }: Shot): View {
  const downhill = place.includes('downhill');
  const tight = frame === 'close' && quiet.test(line?.how ?? '');
  const nearer = place.includes('nearer');
  if (place.includes('fills the picture')) return { ...still, near: 1.42, y: -62 };
  return {
    ...still,
    near: (downhill ? 1.17 : 1) * (tight ? 1.22 : nearer ? 1.12 : 1),
    y: tight || nearer ? -26 : downhill ? -14 : 0,
    lean: downhill ? 5 : 0,
  };
}

const same = /^The same picture/;

/** The first answer that somebody gives to another is seen over the other's shoulder, so that one knows who is where. */
function listener(
  { people: [one, more], frame, line, scene, light, place }: Shot,
  before: readonly Directed[],
): Told | undefined {
  const last = before.at(-1);
  const other = last?.shot.people[0];
  if (!one || more || !line || frame !== 'close' || one.view !== 'turned' || same.test(place)) return undefined;
  if (!other || other.name === one.name || last.shot.scene !== scene || last.shot.light !== light) return undefined;
  const known = before.some(
    ({ shot, direction }) => direction.over?.name === other.name && shot.people[0]?.name === one.name,
  );
  return known || /\bus\b/.test(line.how)
    ? undefined
    : { ...other, stance: undefined, pose: undefined, prop: undefined };
}

export function direct(shot: Shot, seconds: number, before: readonly Directed[], next?: Shot): Direction {
  const air = airOf(shot);
  const { from, to } = moves(shot, seconds);
  // A joke that changes one thing in a picture needs all else to stay where it was.
  const who = shot.people[0]?.name;
  const model =
    same.test(shot.place) &&
    before.findLast(
      one => one.shot.people[0]?.name === who && one.shot.scene === shot.scene && one.shot.frame === shot.frame,
    );
  if (model) {
    const { frame, to: last } = model.direction;
    return { frame, from: last, to: { ...last, near: last.near + (shot.move === 'in' ? 0.06 : 0) }, air };
  }
  return {
    frame: framed(shot),
    from,
    to,
    air,
    over: next && same.test(next.place) ? undefined : listener(shot, before),
  };
}

/** Where the eyes of somebody rest; on us only if the line is for us or the face is turned to us. */
export function gazeOf({ line, place }: Shot, { gaze, view }: Told): Gaze | undefined {
  if (gaze || view === 'front') return gaze;
  return /\bus\b/.test(`${line?.how} ${place}`) ? undefined : 'away';
}
