import { part } from '#/nav';

/** What the user has read, each with how far; a tap goes on there. */
export const ReadTab = part(() => import('./MineReadTabBarView'));
