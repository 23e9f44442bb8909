import { page } from '#/nav';
import type { ChatPageParam } from './ChatPageParam';

/** Opens the chat with a character; what the caller knows of them already shows at once. */
export const openChat = page<ChatPageParam>(
  () => import('./ChatPage'),
  ({ roleId }) => `/chat/${roleId}`,
);
