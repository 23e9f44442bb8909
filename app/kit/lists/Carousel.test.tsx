/*
 * Checks that Carousel moves on every three seconds and comes round without a gap, using fake
 * timers to step through the turns.
 */
import { act, cleanup, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Carousel } from './Carousel';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

test.each([2, 3])('%i pictures go round without a gap', count => {
  const { container } = render(<Carousel>{['a', 'b', 'c'].slice(0, count)}</Carousel>);
  const strip = container.querySelector<HTMLElement>('.strip')!;
  /** What lies at each place of the strip. */
  const places = () =>
    Object.fromEntries(
      [...strip.children].map(slide => [
        Number.parseInt((slide as HTMLElement).style.insetInlineStart, 10) / 100,
        slide.textContent,
      ]),
    );
  let seen = places()[0];
  // Two full rounds, so that the step from the last picture to the first is seen twice.
  for (let turn = 1; turn <= count * 2; turn++) {
    act(() => void vi.advanceTimersByTime(3000));
    // The place counts on and never jumps back: with 2 pictures, turn 3 lies at place 3 and shows
    // 3 % 2 = 1, the 'b'.
    expect(strip.style.getPropertyValue('--at')).toBe(String(turn));
    // While it moves, the old one still lies where it was, and the next one beside it.
    expect(places()[turn - 1]).toBe(seen);
    seen = places()[turn];
    expect(seen).toBe('abc'[turn % count]);
  }
});

test('a single picture stays', () => {
  const { container } = render(<Carousel>a</Carousel>);
  // Long enough for three turns, if there were any.
  act(() => void vi.advanceTimersByTime(9000));
  expect(container.querySelector<HTMLElement>('.strip')!.style.getPropertyValue('--at')).toBe('0');
});
