/*
 * Draws the sign-in button and hands every tap on to onClick, with no lock while an earlier
 * promise is pending. The sign is drawn in code and hidden from screen readers, as the label
 * already names it.
 */
import { Tap } from '#/kit';
import { S } from './texts';

/** Takes every tap: whoever lost the provider's window from sight gets it again. */
export function GoogleButton({ onClick }: { onClick: () => Promise<void> }) {
  return (
    <Tap
      className="relative flex h-48 w-300 shrink-0 items-center justify-center rounded-50 bg-white px-52 font-semibold text-[#1a1a1a] text-14 shadow-[0_4px_20px_#0002]"
      onClick={() => void onClick()}
    >
      <GoogleSign />
      <span className="truncate">{S.melvosignInGoogle}</span>
    </Tap>
  );
}

function GoogleSign() {
  // pathLength 360 lets dashes count in degrees, clockwise from the right. Each pattern adds up to
  // 360. Green skips 45 and covers 103, so it ends at 148, one degree past the start of yellow at
  // 147; such overlaps hide the seams. From 314 to 360 the ring stays open.
  const ring = { cx: 16, cy: 16, r: 8, fill: 'none', strokeWidth: 4, pathLength: 360 };
  return (
    <svg viewBox="0 0 32 32" className="absolute start-12 size-32" aria-hidden>
      <circle {...ring} stroke="#4285f4" strokeDasharray="46 314" />
      <circle {...ring} stroke="#34a853" strokeDasharray="0 45 103 212" />
      <circle {...ring} stroke="#fbbc05" strokeDasharray="0 147 62 151" />
      <circle {...ring} stroke="#ea4335" strokeDasharray="0 208 106 46" />
      <path d="M16 14.2h9.9v3.6H16Z" fill="#4285f4" />
    </svg>
  );
}
