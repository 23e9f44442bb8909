import { page } from '#/nav';

/** Opens the page where coins are earned. */
export const openTasks = page(
  () => import('./TaskCenterPage'),
  () => '/tasks',
);
