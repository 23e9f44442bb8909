/*
 * Checks the arithmetic of the allowance with a clock that moves only when told.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Allowance } from './Allowance';

afterEach(() => void vi.useRealTimers());

test('gives each a lot at once, and then only as much as time brings', () => {
  vi.useFakeTimers();
  const allowance = new Allowance(10, 2);
  const gets = (who: string, amount?: number) => {
    try {
      allowance.take(who, amount);
      return true;
    } catch {
      return false;
    }
  };
  // 10 - 8 leaves 2; the refused 3 takes nothing, so 2 still fits. 'b' has its own 10.
  expect([gets('a', 8), gets('a', 3), gets('a', 2), gets('a'), gets('b', 10)]).toEqual([
    true,
    false,
    true,
    false,
    true,
  ]);
  vi.advanceTimersByTime(1500);
  // 1.5 seconds at 2 per second bring exactly 3.
  expect([gets('a', 3), gets('a')]).toEqual([true, false]);
  vi.advanceTimersByTime(3_600_000);
  // An hour fills it to 10, never beyond.
  expect([gets('a', 11), gets('a', 10)]).toEqual([false, true]);
});
