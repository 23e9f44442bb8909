/*
 * Turns pointer, wheel and key events into one transform on the image. Each of them ends in
 * `move`, which limits scale and offset before it writes the style. Pointer gestures are reckoned
 * from where they began, wheel and keys from where the picture lies now.
 */
import { handOver, type Lie, type Point, within, zoomed } from './fingers';

const NEAREST = 5;
const keys: Record<string, Lie> = {
  ArrowLeft: { x: -10, y: 0, scale: 1 },
  ArrowRight: { x: 10, y: 0, scale: 1 },
  ArrowUp: { x: 0, y: -10, scale: 1 },
  ArrowDown: { x: 0, y: 10, scale: 1 },
  '+': { x: 0, y: 0, scale: 1.1 },
  '-': { x: 0, y: 0, scale: 1 / 1.1 },
};

/** Fingers, mouse and keys on `stage` move a picture below a frame and zoom it; the frame stays filled. Answers how to stop. */
export function cutGestures(stage: HTMLElement, frame: HTMLElement, image: HTMLElement) {
  const stop = new AbortController();
  const { signal } = stop;
  const fingers = new Map<number, Point>();
  let lie: Lie = { x: 0, y: 0, scale: 1 };
  // Where the picture and the fingers were when the number of fingers last changed. Reckoning from
  // here keeps a drag beyond the edge from adding up.
  let from = { lie, middle: { x: 0, y: 0 }, spread: 0 };

  const move = (before: Lie, by: number, start: Point, now: Point) => {
    const { x, y, scale } = zoomed(before, Math.min(NEAREST, Math.max(1, before.scale * by)), start, now);
    const [width, height] = [
      image.offsetWidth * scale - frame.offsetWidth,
      image.offsetHeight * scale - frame.offsetHeight,
    ];
    // Offsets count from the middle, so half of what sticks out is allowed on each side. Layout
    // sizes leave out the transform, hence the scale above.
    lie = { scale, x: within(x, width / 2), y: within(y, height / 2) };
    image.style.transform = `translate(${lie.x}px, ${lie.y}px) scale(${scale})`;
  };

  const begin = () => {
    // A finger more or less shifts the middle, and the picture would jump without a new start.
    if (fingers.size) from = { lie, ...handOver(frame, fingers.values()) };
  };
  const onMove = ({ pointerId, clientX: x, clientY: y }: PointerEvent) => {
    if (!fingers.has(pointerId)) return;
    fingers.set(pointerId, { x, y });
    const { middle, spread } = handOver(frame, fingers.values());
    move(from.lie, from.spread ? spread / from.spread : 1, from.middle, middle);
  };
  const onUp = ({ pointerId }: PointerEvent) => {
    if (fingers.delete(pointerId)) begin();
  };

  const listen = <K extends keyof HTMLElementEventMap>(event: K, hear: (event: HTMLElementEventMap[K]) => void) =>
    stage.addEventListener(event, hear, { signal });
  listen('pointerdown', ({ pointerId, clientX: x, clientY: y }) => {
    if (fingers.size > 1) return;
    stage.setPointerCapture(pointerId);
    fingers.set(pointerId, { x, y });
    begin();
  });
  listen('pointermove', onMove);
  listen('pointerup', onUp);
  listen('pointercancel', onUp);
  listen('wheel', ({ clientX: x, clientY: y, deltaY }) => {
    // Start and end are the same point, so what lies under the pointer stays there.
    const { middle } = handOver(frame, [{ x, y }]);
    move(lie, 1.002 ** -deltaY, middle, middle);
  });
  listen('keydown', ({ key }) => {
    const step = keys[key];
    if (step) move(lie, step.scale, { x: 0, y: 0 }, step);
  });
  return () => stop.abort();
}
