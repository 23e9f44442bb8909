import { page } from '#/nav';
import type { Somebody } from '#wire';

/** Opens the page of somebody who makes characters and stories; what the caller knows of them shows at once. */
export const openCreator = page<Somebody>(
  () => import('./creator/CreatorPage'),
  ({ id }) => `/user/${id}`,
);

/** Shows the same over the page that is open, with some of their works. */
export async function showCreator(who: Somebody) {
  const { showCreatorInfo } = await import('./creator/CreatorInfoSheet');
  await showCreatorInfo(who);
}

/** Opens the page of a character, with the stories in which they are. */
export const openCharacter = page<Somebody>(
  () => import('./character/RoleInfoPage'),
  ({ id }) => `/character/${id}`,
);

/** Opens the list of those whom the user follows, or of those who follow them. */
export const openFollowPage = page<'following' | 'follower'>(() => import('./FollowPage'));

/** Opens the list of those whom the user blocked, where they can be unblocked. */
export const openBlockedAccounts = page(() => import('./BlockAccountsPage'));
