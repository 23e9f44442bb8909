import { page } from '#/nav';
import type { Draft } from './tryOut';

/** Lets the user talk with a character before they are made. Answers true when they are to be made. */
export const openChatPreview = page<Draft, boolean>(() => import('./ChatPreviewPage'));
