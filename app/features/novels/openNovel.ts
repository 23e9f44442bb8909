import { page } from '#/nav';
import type { BookCategoryModel, Somebody } from '#wire';

/** Opens a novel where its reader left it. */
export const openNovel = page<Somebody>(
  () => import('./BookReadPage'),
  ({ id }) => `/book/${id}`,
);

/** Opens the shelves with all novels. */
export const openNovels = page(
  () => import('./BookPage'),
  () => '/books',
);

/** Opens one shelf with all that stands on it. */
export const openShelf = page<BookCategoryModel>(() => import('./BookCategoryPage'));
