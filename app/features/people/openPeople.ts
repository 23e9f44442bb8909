import { page } from '#/nav';

/** Opens the list of those whom the user follows, or of those who follow them. */
export const openFollowPage = page<'following' | 'follower'>(() => import('./FollowPage'));

/** Opens the list of those whom the user blocked, where they can be unblocked. */
export const openBlockedAccounts = page(() => import('./BlockAccountsPage'));
