import { lazy } from 'react';

/** The tab with the user's conversations. */
export const MessagePage = lazy(() => import('./MessagePage'));
export { unread } from './unread';
