// The few marks that all drawings are made of.

export type Point = readonly [x: number, y: number];

/** Reads points from a text such as "4,8 15,16". */
export const points = (list: string): Point[] =>
  list.split(' ').map(pair => {
    const [x, y] = pair.split(',').map(Number);
    return [x!, y!];
  });

/** One filled shape. */
export const shape = (d: string, fill: string, more = ''): string => `<path d="${d}" fill="${fill}" ${more}/>`;

/** One line without fill. */
export const line = (d: string, stroke: string, width: number, more = ''): string =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const disc = (x: number, y: number, r: number, fill: string, more = ''): string =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;

export const box = (x: number, y: number, w: number, h: number, fill: string, more = ''): string =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${fill}" ${more}/>`;

/** Marks that are moved, turned or stretched together. */
export const moved = (transform: string, ...parts: string[]): string =>
  `<g transform="${transform}">${parts.join('')}</g>`;

/** Marks one over the other. */
export const layers = (...parts: (string | false | undefined)[]): string => parts.filter(Boolean).join('');

export const times = (n: number, draw: (i: number) => string): string =>
  Array.from({ length: n }, (_, i) => draw(i)).join('');

/** A closed line that runs softly through all points. */
export function smooth(points: readonly Point[]): string {
  const at = (i: number) => points[(i + points.length) % points.length]!;
  const [x, y] = at(0);
  let d = `M${x},${y}`;
  for (let i = 0; i < points.length; i++) {
    const [a, b, c, e] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    d += ` C${b[0] + (c[0] - a[0]) / 6},${b[1] + (c[1] - a[1]) / 6}`;
    d += ` ${c[0] - (e[0] - b[0]) / 6},${c[1] - (e[1] - b[1]) / 6} ${c[0]},${c[1]}`;
  }
  return `${d}Z`;
}

/** A limb between two points, round at both ends. */
export function limb([x1, y1]: Point, [x2, y2]: Point, from: number, to: number): string {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  const [nx, ny] = [(y2 - y1) / length, (x1 - x2) / length];
  const a = `${x1 + nx * from},${y1 + ny * from}`;
  const b = `${x1 - nx * from},${y1 - ny * from}`;
  const c = `${x2 - nx * to},${y2 - ny * to}`;
  const d = `${x2 + nx * to},${y2 + ny * to}`;
  return `M${a} A${from},${from} 0 0,0 ${b} L${c} A${to},${to} 0 0,0 ${d}Z`;
}
