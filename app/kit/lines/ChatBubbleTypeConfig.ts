/** Colours of a decorated bubble, the same in both themes. */
export interface BubbleColours {
  said: string;
  acted: string;
  /** The voice button; what stands on it is white. */
  voice: string;
}

const style = (said: string, faded: number, voice: string): BubbleColours => ({
  said,
  acted: `color-mix(in srgb, ${said} ${faded}%, transparent)`,
  voice,
});

/** Style 1, the plain one, takes its colours from the theme. */
const styles: Record<number, BubbleColours> = {
  2: style('#fff', 50, '#5e298c'),
  3: style('#1a1a1a', 50, '#444'),
  4: style('#fff', 50, '#71477b'),
  5: style('#fff', 50, '#5d73ca'),
  6: style('#fff', 50, '#793f15'),
  7: style('#93295c', 60, '#9f426f'),
  8: style('#fff', 60, '#ba53ff'),
  9: style('#f4ebd2', 60, '#32070b'),
  10: style('#134255', 60, '#5fa4c2'),
  11: style('#834109', 60, '#cd8548'),
  12: style('#fff', 50, '#4d30b9'),
  13: style('#041808', 50, '#548f53'),
  14: style('#041808', 50, '#548f53'),
  15: style('#041808', 50, '#548f53'),
  16: style('#fff', 50, '#a93fff'),
  17: style('#fff', 50, '#0c3678'),
  18: style('#fff', 60, '#6417a8'),
  19: style('#000', 60, '#000'),
};

export const ChatBubbleTypeConfig = {
  /** Undefined for the plain style, which also stands in for unknown ones. */
  colours: (id: number): BubbleColours | undefined => styles[id],
};
