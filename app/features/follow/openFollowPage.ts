import { page } from '#/nav';

/** Opens the list of those whom the user follows, or of those who follow them. */
export const openFollowPage = page<'following' | 'follower'>(() => import('./FollowPage'));
