// Decorated bubbles. Each is a small drawing, three times as fine as it shows, of which only a band through the middle
// stretches around the text.
import type { CSSProperties } from 'react';

/**
 * Size of the drawing in its own pixels. Three of them make one design point, so 212 shows about
 * 71 points wide.
 */
const WIDTH = 212;
const HEIGHT = 206;
/**
 * The slices are cut around this band: (212 - 4) / 2 = 104 at the sides and (206 - 4) / 2 = 101
 * above and below.
 */
const BAND = 4;

interface Art {
  fill: string;
  edge: string;
  /** An ornament is one path, turned around its middle. */
  path: string;
  /**
   * How many copies of the path make up the ornament, spread evenly over the circle: 5 gives turns
   * of 0, 72, 144, 216 and 288 degrees.
   */
  times: number;
  colour: string;
}

/**
 * The paths start near 0 0 and point upwards, to about -30 at most, because rotate() turns them
 * around that origin.
 */
const round = 'M0 0c-11-8-10-24 0-26c10 2 11 18 0 26';
const slim = 'M0 0c-8-12-6-22 0-30c6 8 8 18 0 30';
const heart = 'M0 0c-18-8-18-28-7-28q6 0 7 7q1-7 7-7c11 0 11 20-7 28';
const ray = 'M-5 0L0-29L5 0';
const crystal = 'M-2 0V-27H2V0ZM0-12l-9-8l2-3l7 6l7-6l2 3Z';
const facet = 'M0 0L-15-15L0-27L15-15Z';
const cell = 'M0-3L-11-9V-21L0-27L11-21V-9Z';
const cloud = 'M-10 0a10 10 0 0 1-3-19a13 13 0 0 1 24-3a11 11 0 0 1 3 22Z';
const drop = 'M0 2C-13 2-13-12 0-28C13-12 13 2 0 2';
const moon = 'M6-27A15 15 0 1 0 16-4A17 17 0 0 1 6-27';

const art = (fill: string, edge: string, path: string, times: number, colour = edge): Art => ({
  fill,
  edge,
  path,
  times,
  colour,
});

/**
 * Its ids must match those in ChatBubbleTypeConfig. ChatBubble asks there first and comes here
 * only for an id that has colours, so a style needs an entry in both.
 */
const arts: Record<number, Art> = {
  2: art('#7440a3', '#c9a2ee', round, 5),
  3: art('#f3f1ec', '#1a1a1a', drop, 1),
  4: art('#855591', '#dba8e2', round, 3),
  5: art('#5a71c9', '#c4d4ff', cloud, 1),
  6: art('#97521f', '#ffc46b', facet, 4),
  7: art('#ffdfea', '#f08bb2', heart, 5),
  8: art('#221033', '#d17bff', ray, 8),
  9: art('#74131f', '#e8b65a', facet, 5),
  10: art('#dcf2fb', '#7fc0dd', crystal, 6),
  11: art('#ffe7bb', '#f0a94a', cell, 6),
  12: art('#5b41cf', '#b9a8ff', ray, 5),
  13: art('#dff0c8', '#7fb35e', slim, 6),
  14: art('#d2ecd0', '#5fa35d', heart, 4),
  15: art('#cbe8da', '#4f9a7a', slim, 3),
  16: art('#7a2bc9', '#f0b4ff', ray, 4),
  17: art('#143f82', '#ffe08a', moon, 1),
  18: art('#7b2fbf', '#f2c1ff', slim, 5),
  19: art('#fff', '#000', cell, 3),
};

/**
 * Finished url() values by style and side, kept as long as the module lives. There are at most two
 * for each style.
 */
const drawn = new Map<string, string>();

function draw({ fill, edge, path, times, colour }: Art, isMine: boolean) {
  const ornament = (x: number, y: number, size: number) => {
    const turned = Array.from(
      { length: times },
      (_, i) => `<path d="${path}" transform="rotate(${(360 / times) * i})"/>`,
    );
    return `<g transform="translate(${x} ${y}) scale(${size})">${turned.join('')}</g>`;
  };
  // The user's own bubble is mirrored, x becoming 212 - x, so the large ornament moves from 174 to
  // 38. At scale 1.1 it reaches about 33 around its centre, which keeps it inside a corner slice,
  // where nothing is stretched.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
    <g ${isMine ? `transform="matrix(-1 0 0 1 ${WIDTH} 0)"` : ''}>
      <rect x="15" y="15" width="182" height="176" rx="46" fill="${fill}" stroke="${edge}" stroke-width="6"/>
      <rect x="25" y="25" width="162" height="156" rx="37" fill="none" stroke="${edge}" stroke-width="2" opacity=".45"/>
      <g fill="${colour}" stroke="${fill}" stroke-width="3" stroke-linejoin="round">
        ${ornament(174, 36, 1.1)}${ornament(36, 172, 0.7)}
      </g>
    </g>
  </svg>`;
}

export const ChatBubblePathImage = {
  /** How a box looks in one of the decorated styles, 2 to 19. */
  asset(id: number, isMine: boolean): CSSProperties {
    const key = `${id} ${isMine}`;
    // Encoding is needed because a bare # in a colour would end the data URL. Round brackets stay
    // unencoded, so the quotes within url() must stay too.
    if (!drawn.has(key)) drawn.set(key, `url("data:image/svg+xml,${encodeURIComponent(draw(arts[id], isMine))}")`);
    const [x, y] = [(WIDTH - BAND) / 2, (HEIGHT - BAND) / 2];
    /** Drawn for letters of 14 points. */
    const points = (pixels: number) => `${pixels / 3 / 14}em`;
    // The least size, 211 by 205, is just above two slices, 208 by 202; in a smaller box CSS would
    // shrink the corners. The border shorthand resets borderImage and so has to come before it. In
    // em, everything grows with the letters.
    return {
      minWidth: points(WIDTH - 1),
      minHeight: points(HEIGHT - 1),
      padding: `${points(72)} ${points(87)}`,
      background: 'none',
      border: '0 solid',
      borderImage: `${drawn.get(key)} ${y} ${x} fill / ${points(y)} ${points(x)}`,
    };
  },
};
