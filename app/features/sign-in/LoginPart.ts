import { part } from '#/nav';

/** Stands where the main screen will, until somebody is signed in. */
export const LoginPage = part(() => import('./LoginPage'));
