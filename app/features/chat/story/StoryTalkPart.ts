import { part } from '#/nav';

/** Lies over a story that waits: its reader talks with somebody in it. */
export const StoryTalk = part(() => import('./StoryTalk'));
