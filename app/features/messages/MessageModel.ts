import { PagedList } from '#/kit';
import { PageModel } from '#/nav';
import { Networking } from '#/net';
import type { ChatRoleItemModel } from '#wire';
import { setUnread } from './unread';

/** The user's conversations. */
export class MessageModel extends PageModel {
  readonly chatRoleList = new PagedList<ChatRoleItemModel>({
    id: ({ id }) => id,
    load: async page => {
      const { success, data } = await Networking.chatRoleHistoryList({ page });
      if (!success) return;
      if (page === 1) setUnread(data.totalUnreadCount);
      return { items: data.chatRoleList, more: data.chatRoleList.length > 0 };
    },
  });
}
