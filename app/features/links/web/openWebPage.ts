import { page } from '#/nav';

/** Shows a web page inside the app. */
export const openWebPage = page<string>(
  () => import('./WebPage'),
  address => `/web?url=${encodeURIComponent(address)}`,
);
