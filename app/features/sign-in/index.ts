import { lazy } from 'react';

/** Stands where the main screen will, until somebody is signed in. */
export const LoginPage = lazy(() => import('./LoginPage'));
