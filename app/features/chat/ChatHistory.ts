import { action, observable, observableRef } from 'mobx';
import { type ChatHistoryItem, codes } from '#wire';
import { ChatItemModel, type ChatItemType, displayTypes } from './ChatItemModel';
import { Networking } from './calls';

const kinds: Record<number, ChatItemType> = {
  2: 'image',
  3: 'video',
  4: 'openVideo',
  5: 'diary',
  6: 'innerThoughts',
  7: 'changeAIModel',
};

/** A message as the service remembers it. */
export function fromHistory(record: ChatHistoryItem) {
  const text = record.multiReturnType === 'narration' ? 'narration' : record.isBot ? 'text' : 'myText';
  const messageType = kinds[record.messageType] ?? text;
  return new ChatItemModel({
    messageType,
    messageId: record.id,
    content: record.message,
    audioUrl: record.audio,
    isMultiText: record.multiReturnType !== '',
    isReport: record.isReport,
    imageUrl: messageType === 'image' ? record.message : '',
    coverImage: record.coverImage,
    videoUrl: record.videoUrl,
    leftIcon: record.leftIcon,
    displayType: displayTypes[messageType === 'text' ? record.displayType : 0] ?? 'client',
    isFinished: true,
  });
}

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

  constructor(private roleId: string) {}

  /** Puts a message at the newest end. */
  @action insert(item: ChatItemModel) {
    item.order = (this.chatList[0]?.order ?? 0) + 1;
    this.chatList = [item, ...this.chatList];
  }

  @action remove(...gone: ChatItemModel[]) {
    this.chatList = this.chatList.filter(item => !gone.includes(item));
  }

  /** Begins again with the newest messages; what is shown stays until they are there. */
  refresh() {
    return this.loadPage(1);
  }

  loadMore = () => {
    if (!this.isHistoryLoading && this.hasMoreHistory && !this.historyLoadFailed)
      void this.loadPage(this.historyPage + 1);
  };

  /** Asks again for the page that didn't come. */
  retry = () => this.loadPage(this.historyPage + 1);

  /** What the service remembers of the newest messages, without touching the list. */
  async newest() {
    const { success, data } = await Networking.getAiChatHistoryList({ roleId: this.roleId, page: 1 });
    return success ? data.messageList.filter(({ message }) => message).map(fromHistory) : undefined;
  }

  async loadPage(page: number) {
    const load = ++this.load;
    this.begin();
    const lastMsgId = page > 1 ? this.chatList.filter(item => item.messageId > 0).at(-1)?.messageId : undefined;
    const { success, code, msg, data } = await Networking.getAiChatHistoryList({
      roleId: this.roleId,
      page,
      lastMsgId,
    });
    if (load !== this.load) return;
    const items = success
      ? data.messageList.filter(({ message, videoUrl }) => message || videoUrl).map(fromHistory)
      : undefined;
    this.finish(page, items, code === codes.unreachable || code === codes.failed ? '' : msg);
  }

  @action private begin() {
    this.isHistoryLoading = true;
    this.historyLoadFailed = false;
  }

  @action private finish(page: number, items: ChatItemModel[] | undefined, refusal: string) {
    this.isHistoryLoading = false;
    this.historyLoadFailed = !items;
    this.refusal = items ? '' : refusal;
    if (!items) return;
    this.historyPage = page;
    this.hasMoreHistory = items.length > 0;
    // What is being said right now isn't in the history yet.
    const before = page === 1 ? this.chatList.filter(item => !item.messageId || !item.isFinished) : this.chatList;
    let order = before.at(-1)?.order ?? 0;
    for (const item of items) item.order = --order;
    this.chatList = [...before, ...items];
  }
}
