import { handOver, type Lie, type Point, within, zoomed } from './fingers';

interface Preview {
  /** What is zoomed and dragged: the picture on show. */
  picture: () => HTMLElement;
  /** Follows a swipe aside by so many pixels; 0 brings it back into line. */
  aside: (by: number) => void;
  /** Goes to the picture on that side of the screen; false when there is none. */
  turn: (side: 'left' | 'right') => boolean;
  /** Follows a drag down, 0 to 1 of the way out. */
  fade: (part: number) => void;
  close: () => void;
}

const SLOP = 8;
const NEAREST = 5;
const DOUBLE_TAP_MS = 260;
const DOUBLE_TAP_ZOOM = 2.5;

/**
 * Fingers and mouse on a full-screen picture: pinch, wheel and double tap zoom it, a drag moves a zoomed one, aside
 * goes to the next, down or a tap closes. Answers how to stop, and how to begin anew with another picture.
 */
export function previewGestures(frame: HTMLElement, preview: Preview) {
  const stop = new AbortController();
  const { signal } = stop;
  const fingers = new Map<number, Point>();
  let lie: Lie = { x: 0, y: 0, scale: 1 };
  let from = { lie, middle: { x: 0, y: 0 }, spread: 0, at: 0 };
  let course: 'still' | 'zoom' | 'move' | 'aside' | 'down' = 'still';
  let tap = 0;

  const show = (next: typeof lie, motion = '') => {
    lie = next;
    const { style } = preview.picture();
    style.transition = motion && `transform 250ms ${motion}`;
    style.transform = `translate(${lie.x}px, ${lie.y}px) scale(${lie.scale})`;
  };

  const hand = () => handOver(frame, fingers.values());
  const begin = (at: number) => {
    from = { lie, ...hand(), at };
  };

  /** The nearest place where the picture leaves no more of the screen empty than it must. */
  const settle = () => {
    const scale = Math.min(NEAREST, Math.max(1, lie.scale));
    const { width, height } = frame.getBoundingClientRect();
    const image = preview.picture().querySelector('img');
    const ratio = image?.naturalWidth ? image.naturalWidth / image.naturalHeight : width / height;
    const room = {
      x: Math.max(0, (Math.min(width, height * ratio) * scale - width) / 2),
      y: Math.max(0, (Math.min(height, width / ratio) * scale - height) / 2),
    };
    show({ scale, x: within(lie.x, room.x), y: within(lie.y, room.y) }, 'ease-out');
  };

  const onTap = (point: Point) => {
    if (tap) {
      clearTimeout(tap);
      tap = 0;
      show(lie.scale > 1 ? { x: 0, y: 0, scale: 1 } : zoomed(lie, DOUBLE_TAP_ZOOM, point, point), 'ease-out');
      if (lie.scale > 1) settle();
      return;
    }
    tap = window.setTimeout(() => {
      tap = 0;
      preview.close();
    }, DOUBLE_TAP_MS);
  };

  const onDown = (event: PointerEvent) => {
    if (event.button || fingers.size > 1) return;
    fingers.set(event.pointerId, { x: event.clientX, y: event.clientY });
    if (fingers.size > 1) {
      if (course === 'aside') preview.aside(0);
      course = 'zoom';
    }
    begin(event.timeStamp);
  };

  const onMove = (event: PointerEvent) => {
    if (!fingers.has(event.pointerId)) return;
    fingers.set(event.pointerId, { x: event.clientX, y: event.clientY });
    const { middle, spread } = hand();
    const by = { x: middle.x - from.middle.x, y: middle.y - from.middle.y };
    if (course === 'zoom' && fingers.size > 1)
      return show(zoomed(from.lie, (from.lie.scale * spread) / (from.spread || 1), from.middle, middle));
    if (course === 'still') {
      if (Math.hypot(by.x, by.y) < SLOP) return;
      course = lie.scale > 1 ? 'move' : Math.abs(by.x) > Math.abs(by.y) ? 'aside' : 'down';
    }
    if (course === 'move' || course === 'zoom') show({ ...from.lie, x: from.lie.x + by.x, y: from.lie.y + by.y });
    if (course === 'aside') preview.aside(by.x);
    if (course === 'down') {
      const part = Math.min(1, Math.abs(by.y) / frame.clientHeight);
      show({ x: by.x, y: by.y, scale: 1 - part / 2 });
      preview.fade(part);
    }
  };

  const onUp = (event: PointerEvent) => {
    if (!fingers.has(event.pointerId)) return;
    const { middle } = hand();
    fingers.delete(event.pointerId);
    if (fingers.size) return begin(event.timeStamp);
    const by = { x: middle.x - from.middle.x, y: middle.y - from.middle.y };
    const time = Math.max(1, event.timeStamp - from.at);
    /** Far enough, or fast. */
    const meant = (way: number, whole: number) => Math.abs(way) > whole / 3 || Math.abs(way) / time > 0.5;
    const ended = course;
    course = 'still';
    if (ended === 'still' && event.type === 'pointerup') return onTap(middle);
    if (ended === 'aside') {
      const turned = meant(by.x, frame.clientWidth) && preview.turn(by.x > 0 ? 'left' : 'right');
      if (!turned) preview.aside(0);
    } else if (ended === 'down') {
      if (meant(by.y, frame.clientHeight / 2)) return preview.close();
      preview.fade(0);
      show({ x: 0, y: 0, scale: 1 }, 'ease-out');
    } else settle();
  };

  const onWheel = (event: WheelEvent) => {
    event.preventDefault();
    const { middle } = handOver(frame, [{ x: event.clientX, y: event.clientY }]);
    show(zoomed(lie, Math.min(NEAREST, Math.max(1, lie.scale * 1.002 ** -event.deltaY)), middle, middle));
    settle();
  };

  frame.addEventListener('pointerdown', onDown, { signal });
  addEventListener('pointermove', onMove, { signal });
  addEventListener('pointerup', onUp, { signal });
  addEventListener('pointercancel', onUp, { signal });
  frame.addEventListener('wheel', onWheel, { signal, passive: false });
  signal.addEventListener('abort', () => clearTimeout(tap));
  return {
    stop: () => stop.abort(),
    reset: () => {
      lie = { x: 0, y: 0, scale: 1 };
    },
  };
}
