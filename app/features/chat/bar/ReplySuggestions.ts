import { action, observable, observableRef } from 'mobx';
import { DebounceThrottlingE } from '#/kit';
import { refreshBalance } from '#/session';
import type { ChatRecommendItemBean } from '#wire';
import type { ChatModel } from '../ChatModel';
import { SensorsUtil } from '../reports';

const NEVER = -1;
const REFRESH_MS = 3000;

/** What the user might say next. Each look costs a free one or coins, so the same moment isn't asked about twice. */
export class ReplySuggestions {
  /** Nothing until they have arrived. */
  @observableRef accessor recommendBean: ChatRecommendItemBean | undefined;
  @observable accessor isLoading = false;
  private askedFor = NEVER;

  constructor(private chat: ChatModel) {}

  private get lastMessageId() {
    return this.chat.history.chatList.find(item => item.messageId > 0)?.messageId ?? 0;
  }

  /** Answers whether there is something to choose from. */
  async open() {
    return this.askedFor === this.lastMessageId || this.load(false);
  }

  readonly refresh = DebounceThrottlingE.throttle(() => {
    SensorsUtil.reportChatBt('reply_notice_refresh');
    void this.load(true);
  }, REFRESH_MS);

  private async load(isRefresh: boolean) {
    const { chat, lastMessageId } = this;
    this.begin(lastMessageId, isRefresh);
    const { success, msg, data } = await chat.partner.suggest!(lastMessageId, isRefresh);
    // The talk has gone on, and newer ones were asked for.
    if (this.askedFor !== lastMessageId) return true;
    this.end(success ? data : undefined);
    if (!success) chat.tell(msg);
    else if (data.surplus === 0) void refreshBalance();
    return success;
  }

  @action private begin(lastMessageId: number, isRefresh: boolean) {
    this.askedFor = lastMessageId;
    this.isLoading = true;
    if (!isRefresh) this.recommendBean = undefined;
  }

  @action private end(data?: ChatRecommendItemBean) {
    this.isLoading = false;
    if (data) this.recommendBean = data;
    else if (!this.recommendBean) this.askedFor = NEVER;
  }

  /** Answers whether it may be said. */
  async select(content: string) {
    SensorsUtil.reportMsgChoiceTapSendMessage(content.length, this.recommendBean?.list.indexOf(content) ?? 0);
    const { success, msg } = await this.chat.partner.pick!(this.lastMessageId, content);
    if (!success) this.chat.tell(msg);
    return success && !this.chat.closed;
  }
}
