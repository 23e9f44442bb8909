/** The app's money, as a sign beside a price. */
export function Coin({ className = 'size-20' }: { className?: string }) {
  // The light disc ends at 18 of 20, the darker one behind it at 19, so a darker edge shows along
  // the bottom.
  return (
    <svg viewBox="0 0 20 20" className={`shrink-0 ${className}`} aria-hidden>
      <circle cx="10" cy="10" r="9" fill="#f59a0b" />
      <circle cx="10" cy="9.4" r="8.6" fill="#ffc93c" />
      <circle cx="10" cy="9.4" r="6.4" fill="#ffb020" />
      <path
        d="M6.6 12.9V6.3l3.4 3.6 3.4-3.6v6.6"
        fill="none"
        stroke="#fff6d6"
        strokeWidth="1.9"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </svg>
  );
}
