import { part } from '#/nav';

/** The tab of the user's own account. */
export const MineTab = part(() => import('./MinePage'));
