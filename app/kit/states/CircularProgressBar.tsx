/*
 * Draws two circles over each other, a faint full one and one dashed to the length of the
 * progress, with the children in the middle.
 */
import type { ReactNode } from 'react';

interface CircularProgressBarProps {
  /** 0 to 1. */
  progress: number;
  className?: string;
  children?: ReactNode;
}

/** A ring that fills clockwise from the top, around whatever it holds. */
export function CircularProgressBar({ progress, className = 'size-50', children }: CircularProgressBarProps) {
  // With a path length of 1 the progress is the dash length itself: 0.25 draws a quarter. Radius
  // 47.5 plus half the stroke just reaches the edge at 50.
  const ring = { cx: 50, cy: 50, r: 47.5, fill: 'none', strokeWidth: 5, pathLength: 1 };
  const part = Math.min(1, Math.max(0, progress));
  return (
    <div
      role="progressbar"
      aria-valuenow={Math.round(part * 100)}
      className={`relative grid place-items-center text-main ${className}`}
    >
      <svg viewBox="0 0 100 100" className="absolute inset-0 -rotate-90" aria-hidden>
        <circle {...ring} stroke="currentColor" strokeOpacity="0.2" />
        <circle
          {...ring}
          stroke="currentColor"
          strokeLinecap={part ? 'round' : 'butt'}
          strokeDasharray={`${part} 1`}
          style={{ transition: 'stroke-dasharray 300ms' }}
        />
      </svg>
      {children}
    </div>
  );
}
