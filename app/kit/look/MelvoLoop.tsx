/*
 * Draws a filled shape with a line over it, whose whole length counts as 1. `drawn` therefore
 * turns directly into a dash offset: 0.25 gives 0.75. Without it no offset is set here.
 */
import './melvo-loop.css';

/** The app's mark, whose line draws itself again and again; or as far as `drawn` says, 0 to 1. */
export function MelvoLoop({ className = 'w-80', drawn }: { className?: string; drawn?: number | string }) {
  // A string is possible because it lands inside `calc`, so it may be an expression with a CSS
  // variable.
  return (
    <svg
      viewBox="76 94 360 342"
      className={`melvo-loop ${className}`}
      data-still={drawn !== undefined || undefined}
      aria-hidden
    >
      <path
        d="M256 104c-97 0-170 62-170 143 0 46 24 86 62 112-2 22-12 41-27 56-4 4-1 11 5 10 37-3 68-16 90-36 13 2 26 3 40 3 97 0 170-63 170-145S353 104 256 104Z"
        fill="var(--main)"
      />
      <path
        className="melvo-line"
        d="M166 306V200l45 62 45-62 45 62 45-62v106"
        pathLength="1"
        fill="none"
        stroke="var(--on-main)"
        strokeWidth="34"
        strokeLinecap="round"
        strokeLinejoin="round"
        style={drawn === undefined ? undefined : { strokeDashoffset: `calc(1 - ${drawn})` }}
      />
    </svg>
  );
}
