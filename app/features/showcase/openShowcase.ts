import { page } from '#/nav';

/** Every control in its states, for whoever builds the app. */
export const openShowcase = page(
  () => import('./ShowcasePage'),
  () => '/showcase',
);
