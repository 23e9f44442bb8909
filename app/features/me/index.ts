import { lazy } from 'react';

/** The tab of the user's own account. */
export const MinePage = lazy(() => import('./MinePage'));
