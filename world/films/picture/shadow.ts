// The upper or lower part of the picture goes dark, so that words can be read there.
import { box } from '../../pictures/print/svg';
import { high } from './piece';
import { paint, type Sheet, scale } from './sheet';

/** Darkest at one edge (0 is the top, 1 the foot), clear from another height on. */
export const shadow = (ink: string, edge: 0 | 1, clear: number, strength: number): Promise<Sheet> =>
  paint(
    box(0, Math.min(edge, clear) * high, 330, Math.abs(edge - clear) * high, 'url(#shadow)'),
    `<linearGradient id="shadow" x2="0" y1="${edge}" y2="${1 - edge}"><stop stop-color="${ink}" stop-opacity="${strength}"/><stop offset="1" stop-color="${ink}" stop-opacity="0"/></linearGradient>`,
    [0, 0, 330, high],
    scale,
  );
