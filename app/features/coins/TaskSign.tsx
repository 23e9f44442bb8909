/** A gift with a coin on its lid. */
export function TaskSign({ className }: { className?: string }) {
  // SVG paints in order, so the coin must come after the lid to lie over it. The gift takes its
  // colours from the theme, the coin keeps fixed ones. Being hidden from assistive technology, it
  // needs a label on whatever holds it.
  return (
    <svg viewBox="0 0 40 40" className={className} aria-hidden>
      <path d="M6 20h28v13a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4Z" fill="var(--main)" />
      <path d="M6 20h28v4H6Z" fill="var(--on-main)" opacity="0.25" />
      <rect x="3.5" y="14" width="33" height="8" rx="2.6" fill="var(--main)" />
      <path d="M20 23v14" stroke="var(--on-main)" strokeWidth="3.4" />
      <circle cx="20" cy="11.5" r="9.5" fill="#f59a0b" />
      <circle cx="20" cy="11" r="8.8" fill="#ffc93c" />
      <circle cx="20" cy="11" r="6.4" fill="#ffb020" />
      <path
        d="M16.7 14.3V7.9l3.3 3.5 3.3-3.5v6.4"
        fill="none"
        stroke="#fff6d6"
        strokeWidth="1.9"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </svg>
  );
}
