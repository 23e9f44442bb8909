// The people of a shot, in all drawings that it needs. Drawings that are alike are painted once.

import { type Layer, layersOf } from '../../pictures/frames/moments';
import type { Actor } from '../../pictures/frames/moments/cast';
import type { Moment, Person } from '../../pictures/frames/moments/moment';
import { momentOfShot } from '../../pictures/frames/moments/shot';
import { haze, lit } from '../../pictures/print/filters';
import type { Kit } from '../../pictures/print/kit';
import { print } from '../../pictures/print/marks';
import { moved } from '../../pictures/print/svg';
import { props } from '../../pictures/things/props';
import { type Direction, gazeOf } from '../direct';
import { type Drama, lookOf, type Shot, seedOf } from '../drama';
import { type Act, act } from './acting';
import { area, type Heard, high, type Piece } from './piece';
import { paint, type Sheet } from './sheet';

/** A person alone leaves room on the side to which they look. */
const placed = (person: Person): Person => {
  // Without a view a person counts as seen from the front and stays where they are, as does
  // anybody who already has a place.
  const view = person.view ?? 'front';
  if (view === 'front' || view === 'behind' || person.at) return person;
  return { ...person, at: [person.change?.facing === 'left' ? 0.56 : 0.44, 0] };
};

/** Two who talk, seen over the shoulder of the one who listens. */
function overShoulder([listener, speaker]: readonly Person[]): Person[] {
  // The listener must come first: `played` and the shading in `players` both take number 0 for the
  // one seen from behind.
  const left = speaker!.change?.facing === 'left';
  return [
    { ...listener!, at: [left ? 0.1 : 0.9, -0.42], to: 'far', view: 'back', feeling: 'calm' },
    { ...speaker!, at: [left ? 0.66 : 0.34, 0] },
  ];
}

/** Where everybody stands: as the shot says, or as people of such a number do. */
function standing({ place, frame }: Shot, people: readonly Person[], over: boolean): readonly Person[] {
  // This case goes first because the later ones would overwrite the places that it gives.
  if (over) return overShoulder(people);
  if (/^The far end/.test(place)) return people.map(one => ({ ...one, at: [0.535, 1.3] }));
  if (frame === 'wide' && people.length === 2)
    return people.map((one, i) => ({ ...one, at: [i ? 0.735 : 0.22, 0.12] }));
  return people.length === 1 ? people.map(placed) : people;
}

export function momentOf(drama: Drama, shot: Shot, over: Direction['over']): Moment {
  const people = over ? [over, ...shot.people] : shot.people;
  // Hats, and things alone, are shown by `exhibits`.
  const thing = shot.frame === 'detail' || people.length ? [] : shot.things;
  const moment = momentOfShot({ ...shot, people, thing }, name => lookOf(drama, name));
  // The place is made empty, so the layers drawn from this moment hold the people and their things
  // without a background.
  return { ...moment, people: standing(shot, moment.people, Boolean(over)), place: { behind: () => '' } };
}

/** What each of them does, picture by picture. */
function played(moment: Moment, shot: Shot, over: boolean, heard: Heard): Act[][] {
  const frozen = /not move|without moving/.test(`${shot.place} ${shot.line?.how}`);
  const unseen = /unseen|dark/.test(shot.line?.how ?? '');
  // Speech ends seven pictures after the mouth was last open wider than 0.2. If that was picture
  // 40, `end` is 47, and the speaker glances away only in a shot of at least 56 pictures, where
  // more than 8 remain.
  const end = (heard.says?.findLastIndex(wide => wide > 0.2) ?? 0) + 7;
  return moment.people.map((person, i) => {
    // Over a shoulder the listener is number 0 and the people of the shot follow one place later.
    // For the listener this is undefined, so they neither speak nor get a gaze from the shot.
    const told = shot.people[over ? i - 1 : i];
    const speaks = shot.line && shot.line.who === told?.name && !unseen && !frozen;
    const gaze = told && gazeOf(shot, told);
    return act(
      {
        look: { ...person.look, mood: person.feeling },
        seed: seedOf(told?.name ?? 'listens') + i,
        rate: heard.rate,
        says: speaks ? heard.says : undefined,
        gaze,
        glance: speaks && heard.long - end > 8 ? [end, gaze ? undefined : 'away'] : undefined,
        frozen,
        posed: heard.posed,
        steps: person.change?.stance,
        ahead: person.change?.facing === 'left' ? -1 : 1,
        nears: /kisses/.test(shot.place) ? (i ? 36 : 7) : /\bnear/.test(shot.line?.how ?? '') ? 6 : 0,
      },
      heard.long,
    );
  });
}

/** A cello on the back of somebody whom one sees whole. */
function carried(k: Kit, { x, y, scale, look }: Actor): string {
  const cello = `<g filter="url(#${k.id}lit)">${print(k, props.cello)}</g>`;
  // A negative width mirrors the cello together with somebody who looks to the left, so it stays
  // on their back.
  const place = `translate(${x},${y}) scale(${look.facing === 'left' ? -scale : scale},${scale})`;
  return moved(place, moved('translate(-142,262) rotate(13) scale(1.75)', cello));
}

/**
 * A first layering fixes the list of pieces; for each picture the layering is made again with that
 * moment's play, and the layer of the same index gives the sheet. So play and stance must not
 * change the number or order of the layers.
 */
export async function players(
  drama: Drama,
  shot: Shot,
  { over }: Direction,
  heard: Heard,
  fine: number,
): Promise<Piece[]> {
  const moment = momentOf(drama, shot, over);
  const acts = played(moment, shot, Boolean(over), heard);
  const { all, k, actors } = layersOf(moment);
  // Promises are kept, not finished sheets: all layers are painted at the same time, and a second
  // request must find the first while it is still under way.
  const painted = new Map<string, Promise<Sheet>>();
  /** Whoever stands before the speaker is in their own shadow. */
  const shade = haze('shade', k.ink, 0.5);
  const sheet = ({ marks, who }: Layer, { defs }: Kit) => {
    const dark = over && who === 0 ? `<g filter="url(#shade)">${marks}</g>` : marks;
    // The marks alone are the key, so whatever should make a drawing different has to be in them,
    // as the load of a cello is.
    const known = painted.get(marks) ?? paint(dark, defs.join('') + lit(k) + shade, area, fine);
    painted.set(marks, known);
    return known;
  };
  /** The layers as they are when everybody does what they do in one picture. */
  const drawn = new Map<string, ReturnType<typeof layersOf>>();
  const layersAt = (i: number) => {
    const now = acts.map(one => ({ play: one[i]!.play, stance: one[i]!.stance }));
    // Only play and stance call for a new drawing. The small shifts and turns of a pose are left
    // out, since `put` makes them by moving the finished sheet; with them in the key, far fewer
    // pictures would share a layering.
    const key = JSON.stringify(now);
    const known =
      drawn.get(key) ??
      layersOf({
        ...moment,
        people: moment.people.map((person, who) => {
          // Only a look down goes into the drawing from here; any other gaze is cleared, and `act`
          // gets its own from `gazeOf`.
          const gaze = person.change?.gaze === 'down' ? ('down' as const) : undefined;
          const { prop } = person.change ?? {};
          // In a wide frame the cello is carried on the back, so it is taken out of the hands, or
          // it would be drawn twice.
          const held = shot.frame === 'wide' && prop === 'cello' ? undefined : prop;
          return { ...person, change: { ...person.change, ...now[who], gaze, prop: held } };
        }),
      });
    drawn.set(key, known);
    return known;
  };
  return Promise.all(
    all.map(async (layer, i): Promise<Piece> => {
      // Depth shrinks with distance: `behind` 0 gives 1, where people stand, and 1 gives 1 / 1.7,
      // about 0.59. A value below 0 comes out nearer to us than 1.
      const depth = 1 / (1 + layer.behind * 0.7);
      // A layer that belongs to nobody gets one sheet and no acts, so it is neither posed nor
      // pushed.
      if (layer.who === undefined) return { depth, fine, sheets: [await sheet(layer, k)] };
      const pictures = Array.from({ length: heard.long }, (_, at) => layersAt(at));
      const me = actors[layer.who]!;
      // One person may have several layers; the cello goes only into the first of them, before its
      // marks, so that the body covers it.
      const first = all.findIndex(({ who }) => who === layer.who) === i;
      const cello = first && shot.frame === 'wide' && shot.people[layer.who]?.prop === 'cello';
      const load = cello ? carried(k, me) : '';
      const sheets = await Promise.all(
        pictures.map(({ all: now, k: kit }) => sheet({ ...now[i]!, marks: load + now[i]!.marks }, kit)),
      );
      // The foot is the point about which a pose turns, 40 points below `high`.
      return { depth, fine, sheets, acts: acts[layer.who], foot: [me.x, high + 40] };
    }),
  );
}
