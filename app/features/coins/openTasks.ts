import { page, part } from '#/nav';

/** Opens the page where coins are earned. */
export const openTasks = page(
  () => import('./TaskCenterPage'),
  () => '/tasks',
);

/** Leads to the code that one gives to friends. */
export const InviteRow = part(() => import('./InviteRow'));
