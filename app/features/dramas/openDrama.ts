import { page, part } from '#/nav';
import type { Somebody } from '#wire';

/** Opens a drama at the episode that was watched last. */
export const openDrama = page<Somebody>(
  () => import('./ShortsDetailPage'),
  ({ id }) => `/drama/${id}`,
);

/** What the user has watched; nothing as long as there is none. */
export const WatchedPart = part(() => import('./WatchedDramas'));
