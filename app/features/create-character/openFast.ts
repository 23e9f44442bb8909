import { page } from '#/nav';

/** Somebody made of a name, a gender and three tags. */
export const openCreateCharacterFast = page(() => import('./fast/CreateCharacterFast'));
