import { page } from '#/nav';
import type { Partner } from '../Partner';

/** Where the bubbles of all chats are chosen, as they look before this partner. */
export const openChatBubbles = page<Partner>(() => import('./ChatBubblesSetPage'));
