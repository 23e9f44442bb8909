/*
 * Draws a piece before and after its code is fetched, first with a load that fails, then with one
 * that succeeds.
 */
import { act, cleanup, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { part } from './page';

it('something simpler stands for a piece until its code is there, and for good when it can’t be had', async () => {
  const load = vi.fn(async () => ({ default: ({ text }: { text: string }) => <b>{text}</b> }));
  load.mockRejectedValueOnce(new TypeError('Failed to fetch dynamically imported module'));
  for (const html of ['hello', '<b>hello</b>']) {
    const Late = part(load);
    const { container } = render(<Late text="hello" instead="hello" />);
    expect(container.innerHTML).toBe('hello');
    // Lets the load settle and its outcome be drawn before the second look.
    await act(async () => {});
    expect(container.innerHTML).toBe(html);
    cleanup();
  }
});
