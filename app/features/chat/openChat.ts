import { page } from '#/nav';
import type { Somebody } from '#wire';
import type { ChatPageParam } from './ChatPageParam';

const openPage = page<ChatPageParam>(
  () => import('./ChatPage'),
  ({ roleId }) => `/chat/${roleId}`,
);

/** Opens the chat with somebody; what the caller knows of them already shows at once. `source` is for the reports. */
export const openChat = ({ id, name, picture, background }: Somebody, source?: string) =>
  openPage({ roleId: id, roleName: name, avatar: picture, background, source });
openChat.preload = openPage.preload;
