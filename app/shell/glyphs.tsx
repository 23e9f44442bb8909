// The signs of the main screen's tabs. They take their colour from the text around them; lines are cut out.
import type { ReactNode } from 'react';

/**
 * Makes a component out of a filled shape and the lines drawn on top of it. Those lines are
 * painted in the colour of --page, so they look like gaps only where the background has that
 * colour too. Each glyph is made once, when the module loads, so React sees the same component at
 * every render.
 */
const glyph = (shape: string, cut: ReactNode) => () => (
  <svg viewBox="0 0 26 26" className="size-26" aria-hidden>
    <path d={shape} fill="currentColor" />
    <g fill="none" stroke="var(--page)" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round">
      {cut}
    </g>
  </svg>
);

export const HomeGlyph = glyph(
  'M11.3 3.6a2.6 2.6 0 0 1 3.4 0l7 6.1c.8.7 1.3 1.7 1.3 2.8v6.7a3.6 3.6 0 0 1-3.6 3.6H6.6A3.6 3.6 0 0 1 3 19.2v-6.7c0-1.1.5-2.1 1.3-2.8Z',
  <path d="M9.5 16.3c1.9 2 5.1 2 7 0" />,
);
/**
 * Each dot is a line only 0.01 long: the round caps of the group widen it to a disc as big as the
 * stroke, here 2.5 instead of 2.
 */
export const MessageGlyph = glyph(
  'M13 3.2c5.8 0 10.3 3.8 10.3 8.8S18.8 20.8 13 20.8c-.7 0-1.4-.1-2.1-.2-1.3 1.2-3.1 2-5.3 2.2-.5 0-.7-.5-.4-.9.8-1 1.3-2 1.4-3.2C4.2 17.1 2.7 14.7 2.7 12 2.7 7 7.2 3.2 13 3.2Z',
  <path d="M8.6 12h.01M13 12h.01M17.4 12h.01" strokeWidth="2.5" />,
);
export const CreateGlyph = glyph(
  'M8.6 3.2h8.8a5.4 5.4 0 0 1 5.4 5.4v8.8a5.4 5.4 0 0 1-5.4 5.4H8.6a5.4 5.4 0 0 1-5.4-5.4V8.6a5.4 5.4 0 0 1 5.4-5.4Z',
  <path d="M13 8.8v8.4M8.8 13h8.4" strokeWidth="2.2" />,
);
/**
 * The needle needs a fill of its own, since the group around it sets none.
 */
export const DiscoverGlyph = glyph(
  'M13 2.8a10.2 10.2 0 1 1 0 20.4 10.2 10.2 0 0 1 0-20.4Z',
  <path d="m16.9 9.1-2.4 5.4-5.4 2.4 2.4-5.4Z" fill="var(--page)" strokeWidth="1.5" />,
);
export const MeGlyph = glyph(
  'M13 2.8a5.5 5.5 0 1 1 0 11 5.5 5.5 0 0 1 0-11ZM13 15.3c5.4 0 9.4 2.7 9.9 6.1.1.9-.6 1.7-1.5 1.7H4.6c-.9 0-1.6-.8-1.5-1.7.5-3.4 4.5-6.1 9.9-6.1Z',
  <path d="M10.8 9.2c1.2 1.3 3.2 1.3 4.4 0" strokeWidth="1.7" />,
);
