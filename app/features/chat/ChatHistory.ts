import { action, observable, observableRef } from 'mobx';
import type { BaseAnalysisModel } from '#/net';
import { codes } from '#wire';
import { ChatCopy } from './ChatCopy';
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
  /** None of a chat that the service doesn't keep either. */
  private readonly copy?: ChatCopy;
  /** What lay on the phone when the chat was opened, until it stands in the list. */
  private found?: ReturnType<ChatCopy['read']>;

  constructor(private partner: Partner) {
    if (!partner.remember) return;
    this.copy = new ChatCopy(partner.id);
    this.found = this.copy.read();
  }

  /** The service couldn't be reached: what is shown may be old. */
  get isAway() {
    return this.historyLoadFailed && !this.refusal;
  }

  /** Lets the phone keep what is shown. The answer ends it. */
  follow() {
    return this.copy?.follow(() => this.chatList) ?? (() => {});
  }

  /** Puts a message at the newest end. */
  @action insert(item: ChatItemModel) {
    const others = this.chatList.filter(other => other !== item);
    item.order = (others[0]?.order ?? 0) + 1;
    item.after = others.find(({ messageId }) => messageId)?.messageId ?? 0;
    this.chatList = [item, ...others];
  }

  /** The same for what the user says, which stays on the phone until the service has it. */
  say(question: ChatItemModel) {
    this.insert(question);
    this.copy?.keep(question);
  }

  /** The service has it, and says under which number. */
  @action settle(question: ChatItemModel, messageId: number) {
    if (!question.messageId) this.copy?.forget(question);
    question.change({ messageId, isFail: false });
  }

  @action remove(...gone: ChatItemModel[]) {
    this.chatList = this.chatList.filter(item => !gone.includes(item));
    for (const item of gone) if (item.actId && !item.messageId) this.copy?.forget(item);
  }

  /** Begins again with the newest messages; what is shown stays until they are there. */
  refresh = () => this.loadPage(1);

  loadMore = () => {
    if (!this.isHistoryLoading && this.hasMoreHistory && !this.historyLoadFailed)
      void this.loadPage(this.historyPage + 1);
  };

  /** Asks again for the page that didn't come. */
  retry = () => this.loadPage(this.historyPage + 1);

  private async loadPage(page: number) {
    if (!this.partner.remember) return;
    const load = ++this.load;
    this.begin();
    const before = page > 1 ? [...this.chatList].reverse().find(item => item.messageId)?.messageId : undefined;
    const [answer, found] = await Promise.all([this.partner.remember(page, before), this.found]);
    if (load === this.load) this.finish(page, answer, found);
  }

  @action private begin() {
    this.isHistoryLoading = true;
    this.historyLoadFailed = false;
  }

  @action private finish(
    page: number,
    { success, code, msg, data }: BaseAnalysisModel<readonly ChatItemModel[]>,
    found: Awaited<ReturnType<ChatCopy['read']>> = { known: [], unsent: [] },
  ) {
    const isAway = code === codes.unreachable || code === codes.failed;
    this.isHistoryLoading = false;
    this.historyLoadFailed = !success;
    this.refusal = success || isAway ? '' : msg;
    if (this.refusal) return;
    this.found = undefined;
    this.chatList = [...this.chatList, ...found.unsent];
    if (success && page > 1) this.goBack(page, data);
    else if (success) this.comeForward(data);
    else this.show([...this.known, ...found.known]);
  }

  private get known() {
    return this.chatList.filter(item => item.messageId);
  }

  private goBack(page: number, data: readonly ChatItemModel[]) {
    this.historyPage = page;
    this.hasMoreHistory = data.length > 0;
    this.show([...this.known, ...data]);
  }

  /** Whoever reads further back stays there, as long as nothing is missing in between. */
  private comeForward(data: readonly ChatItemModel[]) {
    const oldest = data.at(-1)?.messageId ?? 0;
    const isJoined = this.known.some(({ messageId }) => messageId >= oldest);
    const older = isJoined ? this.known.filter(({ messageId }) => messageId < oldest) : [];
    if (!older.length) {
      this.historyPage = 1;
      this.hasMoreHistory = data.length > 0;
    }
    this.show([...data, ...older]);
  }

  /** What the service has, and in between what it doesn't have yet. What was shown before stays the same item. */
  private show(known: readonly ChatItemModel[]) {
    const before = new Map<number | string, ChatItemModel>();
    for (const item of this.chatList) before.set(item.messageId, item).set(item.actId, item);
    before.delete(0);
    before.delete('');
    const listed = new Set(
      known.map(item => this.renew(before.get(item.messageId) ?? before.get(item.actId) ?? item, item)),
    );
    const list = [...listed];
    // What is being said right now isn't in the history yet, or only as a whole.
    for (const item of this.chatList) {
      if (listed.has(item) || (item.messageId && item.isFinished)) continue;
      const at = list.findIndex(({ messageId }) => messageId && messageId <= item.after);
      list.splice(at < 0 ? list.length : at, 0, item);
    }
    // Who was there keeps their place.
    const shown = new Set(this.chatList);
    const stayed = list.findIndex(item => shown.has(item));
    const first = stayed < 0 ? 0 : list[stayed].order + stayed;
    list.forEach((item, i) => {
      item.order = first - i;
    });
    this.chatList = list;
  }

  private renew(shown: ChatItemModel, { messageId, content }: ChatItemModel) {
    if (!shown.messageId) this.settle(shown, messageId);
    // What is still being written comes to its end by itself.
    else if (shown.isFinished && shown.content !== content) shown.change({ content, audioUrl: '', rewriteId: '' });
    return shown;
  }
}
