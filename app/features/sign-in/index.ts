import { lazy } from 'react';

/** Stands where the main screen will, until somebody is signed in. */
export const LoginPage = lazy(() => import('./LoginPage'));

/** Offers whoever uses the account of this phone to tie it to a sign-in provider. */
export const LoginSheet = { show: async () => (await import('./LoginSheet')).showLoginSheet() };

export { LoginModel } from './LoginModel';
export { LoginUtils } from './LoginUtils';
