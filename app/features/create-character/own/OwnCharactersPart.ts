import { part } from '#/nav';

/** Whom the user has made, with the way to somebody new. */
export const OwnCharactersPart = part(() => import('./OwnCharactersView'));
