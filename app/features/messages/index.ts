import { part } from '#/nav';

/** The tab with the user's conversations. */
export const MessagePage = part(() => import('./MessagePage'));
export { unread } from './unread';
