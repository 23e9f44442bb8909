import { observable, observableRef } from 'mobx';
import { AppLifeCycleEvent, checkConnectivity } from '#/device';
import { EventBusUtils, MessagePageRefreshEvent } from '#/events';
import { openChat } from '#/features/chat';
import { PagedList, toast } from '#/kit';
import { PageModel, page } from '#/nav';
import { onPush } from '#/net';
import { delChatSessionId } from '#/session';
import type { ChatRoleItemModel, OfficialNotificationItemModel } from '#wire';
import { Networking } from './calls';
import { SensorsUtil } from './reports';
import { setUnread } from './unread';

const openOfficialNotification = page(() => import('./OfficialNotification'));

const PAGE = 10;
export const PINNED = 2;

/** The user's conversations. Each is known by its id: the list may change while a finger lies on it. */
export class MessageModel extends PageModel {
  readonly chatRoleList = new PagedList<ChatRoleItemModel>({
    id: ({ id }) => id,
    load: page => (page === 1 ? this.loadShown() : this.loadPage(page)),
  });
  /** The newest word of the service itself. */
  @observableRef accessor notice: OfficialNotificationItemModel | undefined;
  @observable accessor unreadNotifyCount = 0;
  /** The conversation whose actions are in sight. */
  @observable accessor swiped = '';
  private newest = 0;

  constructor() {
    super();
    const reload = () => void this.reload();
    reload();
    this.own(EventBusUtils.on(MessagePageRefreshEvent, reload));
    this.own(EventBusUtils.on(AppLifeCycleEvent, ({ foreground }) => foreground && reload()));
    this.own(checkConnectivity(online => online && reload()));
    this.own(onPush(reload));
    // The next user has others.
    this.own(() => setUnread('0'));
  }

  reload() {
    return this.chatRoleList.refresh();
  }

  async openChat(row: ChatRoleItemModel) {
    const closed = openChat(row);
    this.edit(row.id, { unreadMessageCount: '' });
    await closed;
  }

  async openNotices() {
    await openOfficialNotification();
    await this.reload();
  }

  swipe(id = '') {
    this.swiped = id;
  }

  async pinItem({ id, sessionId, weight }: ChatRoleItemModel) {
    const pin = weight !== PINNED;
    const { success, msg } = await Networking.postMessageTop({ sessionId, pin });
    if (!success) return toast(msg);
    this.edit(id, { weight: pin ? PINNED : 1 });
    if (pin) this.chatRoleList.change(rows => [...rows].sort((a, b) => Number(b.id === id) - Number(a.id === id)));
    await this.reload();
  }

  async deleteItem({ id, name }: ChatRoleItemModel) {
    SensorsUtil.reportDeleteChatList(id, name);
    const { success, msg } = await Networking.clearChatRecord({ characterId: id });
    if (!success) return toast(msg);
    delChatSessionId(id);
    this.chatRoleList.change(rows => rows.filter(row => row.id !== id));
    // An earlier answer that is still on its way knows the row; this puts it out of date.
    await this.reload();
  }

  private edit(id: string, change: Partial<ChatRoleItemModel>) {
    this.chatRoleList.change(rows => rows.map(row => (row.id === id ? { ...row, ...change } : row)));
  }

  private async loadPage(page: number) {
    const { success, data } = await Networking.chatRoleHistoryList({ page });
    return success ? { items: data.chatRoleList, more: data.chatRoleList.length > 0 } : undefined;
  }

  /** All pages in sight come anew together, so that nobody loses their place. */
  private async loadShown() {
    const load = ++this.newest;
    const pages = Math.max(1, Math.ceil(this.chatRoleList.items.length / PAGE));
    const answers = await Promise.all(
      Array.from({ length: pages }, (_, i) => Networking.chatRoleHistoryList({ page: i + 1 })),
    );
    if (!answers.every(({ success }) => success)) return;
    // What is shown is newer than what was kept for a time without network.
    if (this.chatRoleList.items.length && answers.some(({ fromCache }) => fromCache)) return;
    if (load === this.newest) {
      const { recentNotify, unreadNotifyCount, totalUnreadCount } = answers[0].data;
      this.notice = recentNotify;
      this.unreadNotifyCount = unreadNotifyCount;
      setUnread(totalUnreadCount);
    }
    // Between two answers a conversation may have changed pages.
    const rows = new Map(answers.flatMap(({ data }) => data.chatRoleList).map(row => [row.id, row]));
    return { items: [...rows.values()], more: answers.at(-1)!.data.chatRoleList.length > 0 };
  }
}
