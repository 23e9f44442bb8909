export interface Point {
  x: number;
  y: number;
}

/** How a picture lies: how far from the middle, and how near. */
export interface Lie extends Point {
  scale: number;
}

/** Where the fingers are together, from the middle of a box, and how far apart. */
export function handOver(element: Element, fingers: Iterable<Point>) {
  const box = element.getBoundingClientRect();
  const [a, b = a] = fingers;
  const middle = { x: (a.x + b.x) / 2 - box.x - box.width / 2, y: (a.y + b.y) / 2 - box.y - box.height / 2 };
  return { middle, spread: Math.hypot(a.x - b.x, a.y - b.y) };
}

/** Nearer or farther by fingers that went from `start` to `now`: the same spot of the picture stays below them. */
export const zoomed = (before: Lie, scale: number, start: Point, now: Point): Lie => {
  const by = scale / before.scale;
  return { scale, x: now.x - (start.x - before.x) * by, y: now.y - (start.y - before.y) * by };
};

export const within = (value: number, most: number) => Math.min(most, Math.max(-most, value));
