import { action, observable, observableRef } from 'mobx';
import { Networking } from '#/net';
import { SensorsUtil } from '#/reports';
import { getChatSessionIdNew } from '#/session';
import { ChatRecommendItemBean, codes } from '#wire';
import type { ChatModel } from '../ChatModel';

/** What the user might say next. Each look costs a free one or coins, so the same moment isn't asked about twice. */
export class ReplySuggestions {
  @observableRef accessor recommendBean = ChatRecommendItemBean.blank;
  @observable accessor isLoading = false;
  private askedFor = -1;

  constructor(private chat: ChatModel) {}

  private get lastMessageId() {
    return this.chat.history.chatList.find(item => item.messageId > 0)?.messageId ?? 0;
  }
  private get moment() {
    const { roleId } = this.chat;
    return { roleId, sessionId: getChatSessionIdNew(roleId), lastMessageId: this.lastMessageId };
  }

  /** Answers whether there is something to choose from. */
  async open() {
    return this.askedFor === this.lastMessageId || this.load(false);
  }

  refresh() {
    SensorsUtil.reportChatBt('reply_notice_refresh');
    return this.load(true);
  }

  private async load(isRefresh: boolean) {
    if (this.isLoading) return true;
    const { moment } = this;
    this.begin(isRefresh);
    const { success, msg, data } = await Networking.getChatRecommendReplyList({ ...moment, isRefresh });
    this.end(success ? data : undefined);
    if (success) this.askedFor = moment.lastMessageId;
    else this.chat.tell(msg);
    return success;
  }

  @action private begin(isRefresh: boolean) {
    this.isLoading = true;
    if (!isRefresh) this.recommendBean = ChatRecommendItemBean.blank;
  }

  @action private end(data?: ChatRecommendItemBean) {
    this.isLoading = false;
    if (data) this.recommendBean = data;
  }

  /** Answers whether it may be said. */
  async select(content: string) {
    SensorsUtil.reportMsgChoiceTapSendMessage(content.length, this.recommendBean.list.indexOf(content));
    const { success, code, msg } = await Networking.postRecommendReplySelect({ ...this.moment, content });
    // That the coins don't suffice has been said.
    if (!success && code !== codes.coins) this.chat.tell(msg);
    return success && !this.chat.closed;
  }
}
