// What readers write below characters, stories and novels, and what they share.
import { once, read } from './content';
import type { Member } from './creators';

interface Said {
  /** The id of a reader or a creator. */
  by: string;
  text: string;
  hoursAgo: number;
}

export interface Comment extends Said {
  likes: number;
}

/** A comment on somebody or something, with what was answered. */
export interface Thread extends Comment {
  on: 'character' | 'story' | 'novel';
  of: string;
  pinned?: boolean;
  replies?: readonly Said[];
}

/** Some rounds of a story, or some lines of a chat, shared with everybody. */
export type Post = Comment & { title: string; comments: readonly Comment[] } & (
    | { story: string; rounds: readonly string[] }
    | { character: string; lines: readonly { who: 'me' | 'them'; text: string }[] }
  );

export const readers = once((): readonly Member[] => read('talk/readers'));
export const threads = once((): readonly Thread[] => read('talk/comments'));
export const posts = once((): readonly Post[] => read('talk/posts'));
