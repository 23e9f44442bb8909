import { page } from '#/nav';

/** Characters that aren't finished. */
export const openDrafts = page(() => import('./DraftsPage'));
