// A picture without light: one sees eyes, and nothing else.
import { chance } from '../../pictures/print/colour';
import { box, disc, moved } from '../../pictures/print/svg';
import { pictures } from '../cut';
import { high } from './piece';
import { lay, paint, type Sheet, scale } from './sheet';

const night = '#07060c';

const places = [
  [70, 250, 1],
  [172, 214, 1.18],
  [262, 262, 0.94],
  [118, 338, 0.86],
  [226, 352, 1.06],
] as const;

const pair = (open: number, look: number, white: string): string =>
  [-13, 13]
    .map(x =>
      open
        ? `<ellipse cx="${x}" cy="0" rx="9.4" ry="${9.8 * open}" fill="${white}"/>${disc(x + look * 4, 0.8, 4.4 * Math.min(1, open * 1.1), night)}`
        : `<path d="M${x - 8},0 q8,5 16,0" fill="none" stroke="${white}" stroke-width="2" stroke-linecap="round" opacity=".8"/>`,
    )
    .join('');

/** All eyes at a moment; after `fright` they are wide open and look the same way. */
function eyes(time: number, white: string, fright: number): string {
  const beat = Math.floor(time * 12);
  return places
    .map(([x, y, size], i) => {
      // The seed changes only every 0.7 seconds, so a pair holds its glance that long, and the
      // step of 97 gives each pair its own seed at any moment.
      const rnd = chance(i * 97 + Math.floor(time / 0.7) * 13);
      const look = time > fright ? (x > 165 ? -1 : 1) : Math.round(rnd(-1.4, 1.4));
      // A blink is two beats of a twelfth of a second: the first pair shuts once in 17 beats, the
      // last once in 29, so their blinks drift apart.
      const shut = (beat + i * 7) % (17 + i * 3) < 2;
      return moved(`translate(${x},${y}) scale(${size})`, pair(shut ? 0 : time > fright ? 1.24 : 0.82, look, white));
    })
    .join('');
}

export async function* darkness(
  frame: Uint8Array,
  white: string,
  long: number,
  fright: boolean,
): AsyncGenerator<Uint8Array> {
  const known = new Map<string, Sheet>();
  for (let i = 0; i < long; i++) {
    // `long` counts pictures but stands for seconds here, a moment that the shot does not reach,
    // so without a fright the eyes stay calm.
    const marks = eyes(i / pictures, white, fright ? 0.2 : long);
    // Equal marks share one sheet, so only a blink or a new glance costs another painting.
    const sheet = known.get(marks) ?? (await paint(box(0, 0, 330, high, night) + marks, '', [0, 0, 330, high], scale));
    known.set(marks, sheet);
    lay(frame, sheet, [1.003, 0, 0, 1.003, -1, -1]);
    yield frame;
  }
}
