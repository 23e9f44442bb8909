import { part } from '#/nav';

/** The tab of the user's own account. */
export const MinePage = part(() => import('./MinePage'));
