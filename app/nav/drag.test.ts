/*
 * Plays a finger's press, two moves and release on an element, then a click, and checks whether a
 * tap or a drag results.
 */
import { expect, it, vi } from 'vitest';
import { draggable } from './drag';

it.each([
  ['slips a little still taps', 9, ['tap']],
  ['goes further drags, and doesn’t tap as well', 60, ['drag', 'end at 40']],
])('a finger that %s', (_, way, expected) => {
  const happened: string[] = [];
  const element = document.body.appendChild(document.createElement('div'));
  const stop = draggable(() => ({
    takes: () => true,
    move: ({ y }) => void (y || happened.push('drag')),
    end: ({ y }) => void happened.push(`end at ${y}`),
  }))(element);
  element.addEventListener('click', () => happened.push('tap'));
  const touch = (type: string, clientY: number) =>
    element.dispatchEvent(new PointerEvent(type, { clientY, clientX: 0, bubbles: true, isPrimary: true }));
  // Holds back the timeout that would stop swallowing the click.
  vi.useFakeTimers();
  touch('pointerdown', 100);
  // With 60 this is 20, past the slop of 10: dragging counts from here, so it ends at 40.
  touch('pointermove', 100 + way / 3);
  touch('pointermove', 100 + way);
  touch('pointerup', 100 + way);
  element.click();
  vi.useRealTimers();
  expect(happened).toEqual(expected);
  (stop as () => void)();
});
