/*
 * Wraps a notice so that a drag carries it along by inline styles, without a render. On release it
 * either slides back to its place or flies on in the same direction and calls `onGone`.
 */
import type { ReactNode } from 'react';
import { draggable } from '#/nav';

/** Follows the finger in any direction, and leaves when thrown or dragged far enough. */
export function SwipeAway({ onGone, children }: { onGone: () => void; children: ReactNode }) {
  const swipesAway = draggable(bar => {
    const lie = (x: number, y: number, motion = '') => {
      bar.style.transition = motion;
      bar.style.translate = `${x}px ${y}px`;
    };
    return {
      takes: () => true,
      move: ({ x, y }) => lie(x, y),
      end: ({ x, y }, speed) => {
        // Either is enough: more than 60 px from the start, or a quick throw over a shorter way.
        const far = Math.hypot(x, y) > 60 || Math.hypot(speed.x, speed.y) > 0.4;
        if (!far) return lie(0, 0, '200ms');
        // Stretches the way to the box's own width: let go at (60, 80), which is 100 px away, a
        // box 359 px wide flies on 3.59 times as far, to about (215, 287). The lower bound of 1
        // avoids dividing by zero.
        const reach = bar.offsetWidth / Math.max(1, Math.hypot(x, y));
        lie(x * reach, y * reach, '250ms');
        onGone();
      },
    };
  });
  return (
    <div ref={swipesAway} className="pointer-events-auto w-359 touch-none">
      {children}
    </div>
  );
}
