import { part } from '#/nav';

/** Stands where the main screen will, until somebody is signed in. */
export const LoginPage = part(() => import('./LoginPage'));

export { genders } from './genders';
export { Chip, InterestTagsWidget } from './InterestTagsWidget';
export { LoginSheet } from './LoginSheet';
export { LoginUtils } from './LoginUtils';
