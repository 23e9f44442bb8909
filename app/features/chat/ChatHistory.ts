import { action, observable, observableRef } from 'mobx';
import type { BaseAnalysisModel } from '#/net';
import { codes } from '#wire';
import type { ChatItemModel } from './ChatItemModel';
import type { Partner } from './Partner';

/** The messages of one chat, as far back as they are loaded. */
export class ChatHistory {
  /** Newest first. */
  @observableRef accessor chatList: readonly ChatItemModel[] = [];
  @observable accessor isHistoryLoading = false;
  @observable accessor historyLoadFailed = false;
  /** Why there is nothing to load and never will be: the character is gone, or not for this user. */
  @observable accessor refusal = '';
  @observable accessor hasMoreHistory = true;
  private historyPage = 0;
  private load = 0;

  constructor(private partner: Partner) {}

  /** Puts a message at the newest end. */
  @action insert(item: ChatItemModel) {
    item.order = (this.chatList[0]?.order ?? 0) + 1;
    this.chatList = [item, ...this.chatList];
  }

  @action remove(...gone: ChatItemModel[]) {
    this.chatList = this.chatList.filter(item => !gone.includes(item));
  }

  /** Begins again with the newest messages; what is shown stays until they are there. */
  refresh = () => this.loadPage(1);

  loadMore = () => {
    if (!this.isHistoryLoading && this.hasMoreHistory && !this.historyLoadFailed)
      void this.loadPage(this.historyPage + 1);
  };

  /** Asks again for the page that didn't come. */
  retry = () => this.loadPage(this.historyPage + 1);

  /** What the service remembers of the newest messages, without touching the list. */
  async newest() {
    const answer = await this.partner.remember?.(1);
    return answer?.success ? answer.data : undefined;
  }

  private async loadPage(page: number) {
    if (!this.partner.remember) return;
    const load = ++this.load;
    this.begin();
    const before = page > 1 ? this.chatList.filter(item => item.messageId > 0).at(-1)?.messageId : undefined;
    const answer = await this.partner.remember(page, before);
    if (load === this.load) this.finish(page, answer);
  }

  @action private begin() {
    this.isHistoryLoading = true;
    this.historyLoadFailed = false;
  }

  @action private finish(page: number, { success, code, msg, data }: BaseAnalysisModel<readonly ChatItemModel[]>) {
    this.isHistoryLoading = false;
    this.historyLoadFailed = !success;
    this.refusal = success || code === codes.unreachable || code === codes.failed ? '' : msg;
    if (!success) return;
    this.historyPage = page;
    this.hasMoreHistory = data.length > 0;
    // What is being said right now isn't in the history yet.
    const before = page === 1 ? this.chatList.filter(item => !item.messageId || !item.isFinished) : this.chatList;
    let order = before.at(-1)?.order ?? 0;
    for (const item of data) item.order = --order;
    this.chatList = [...before, ...data];
  }
}
