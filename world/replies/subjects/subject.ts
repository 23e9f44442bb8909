/** Something that people say, ask, tell or do, and what anybody could answer. A person's own lines on it come first. */
export interface Subject {
  readonly key: string;
  /** Looked for in plain text: lower case, no apostrophes, short forms written out. */
  readonly words: RegExp;
  readonly lines: readonly string[];
}

/** What the group `it` finds in the message can be used in the lines. */
export const subject = (key: string, words: RegExp, ...lines: string[]): Subject => ({
  key,
  words: new RegExp(`(?<![\\p{L}\\p{N}])(?:${words.source})(?![\\p{L}\\p{N}])`, 'u'),
  lines,
});
