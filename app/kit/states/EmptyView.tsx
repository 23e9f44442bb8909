/*
 * Fills the place of an empty list with a drawing above a sentence. `kind` picks the default for
 * both, and `sign` and `children` each replace their own half, so a caller can change one and keep
 * the other. The drawings take their colours from CSS variables and are hidden from screen
 * readers, which leaves the sentence to speak.
 */
import type { ReactNode } from 'react';
import { S } from '#/texts';

interface EmptyViewProps {
  kind?: 'content' | 'pool';
  /** A picture for this list alone, out of `signs/EmptySigns`. */
  sign?: ReactNode;
  /**
   * Replaces the default sentence. Only null and undefined fall back to it; an empty string leaves
   * the line blank.
   */
  children?: ReactNode;
}

/** Says that a list has nothing in it; `pool` is the one for cards. */
export function EmptyView({ kind = 'content', sign, children }: EmptyViewProps) {
  const pool = kind === 'pool';
  return (
    <div className="flex flex-col items-center gap-13 px-24 pt-200 pb-34 text-center">
      {sign ?? (pool ? <NoCards /> : <NoContent />)}
      <p className="text-14 text-ink-soft">{children ?? (pool ? S.DontHaveACard : S.melvoNoFollwerYet)}</p>
    </div>
  );
}

/**
 * Two speech bubbles. Later shapes cover earlier ones, so the coloured bubble with the face has to
 * come after the pale one.
 */
function NoContent() {
  return (
    <svg viewBox="0 0 144 120" className="w-144" aria-hidden>
      <ellipse cx="72" cy="108" rx="46" ry="6" fill="var(--fill)" />
      <path
        d="M24 30h62a12 12 0 0 1 12 12v30a12 12 0 0 1-12 12H52L38 97V84H24a12 12 0 0 1-12-12V42a12 12 0 0 1 12-12Z"
        fill="var(--inset)"
        stroke="var(--line)"
        strokeWidth="2"
      />
      <path d="M30 50h50M30 63h30" stroke="var(--line)" strokeWidth="5" strokeLinecap="round" />
      <path
        d="M98 14c-20 0-34 12-34 28 0 9 5 17 12 22-1 5-3 9-6 12 8 0 14-4 19-8l9 1c20 0 34-12 34-27S118 14 98 14Z"
        fill="var(--main)"
      />
      <path
        d="M86 40q4 4.5 8 0M104 40q4 4.5 8 0M94 50q5 4 10 0"
        fill="none"
        stroke="var(--on-main)"
        strokeWidth="3"
        strokeLinecap="round"
      />
      <path
        d="m20 12 2 5 5 2-5 2-2 5-2-5-5-2 5-2ZM128 84l1.5 4 4 1.5-4 1.5-1.5 4-1.5-4-4-1.5 4-1.5Z"
        fill="var(--main)"
        opacity="0.6"
      />
    </svg>
  );
}

/**
 * Both pale cards turn by 18 degrees, one each way, about a point just below their bottom edge
 * (66, 92), which fans them out. The upright card comes last and covers where they cross.
 */
function NoCards() {
  return (
    <svg viewBox="0 0 132 110" className="w-132" aria-hidden>
      <ellipse cx="66" cy="101" rx="44" ry="6" fill="var(--fill)" />
      <g fill="var(--inset)" stroke="var(--line)" strokeWidth="2">
        <rect x="42" y="20" width="48" height="68" rx="8" transform="rotate(-18 66 92)" />
        <rect x="42" y="20" width="48" height="68" rx="8" transform="rotate(18 66 92)" />
      </g>
      <rect x="40" y="14" width="52" height="74" rx="9" fill="var(--main)" />
      <rect
        x="45"
        y="19"
        width="42"
        height="64"
        rx="6"
        fill="none"
        stroke="var(--on-main)"
        strokeOpacity="0.35"
        strokeWidth="1.5"
        strokeDasharray="4 4"
      />
      <path d="m66 36 4 11 11 4-11 4-4 11-4-11-11-4 11-4Z" fill="var(--on-main)" opacity="0.85" />
    </svg>
  );
}
