import { page } from '#/nav';
import type { Somebody } from '#wire';
import type { ChatPageParam } from './character/ChatPageParam';

const openPage = page<ChatPageParam>(
  () => import('./character/ChatPage'),
  ({ id }) => `/chat/${id}`,
);

/** Opens the chat with somebody; what the caller knows of them already shows at once. `source` is for the reports. */
export const openChat = (who: Somebody, source?: string) => openPage({ ...who, source });
openChat.preload = openPage.preload;
