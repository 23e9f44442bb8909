import { part } from '#/nav';

/** The tab with the user's conversations. */
export const MessageTab = part(() => import('./MessagePage'));
