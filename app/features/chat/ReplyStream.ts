import { action } from 'mobx';
import type { BaseAnalysisModel } from '#/net';
import { type ChatStreamRecord, codes } from '#wire';
import { ChatItemModel, displayTypes } from './ChatItemModel';
import type { ChatModel } from './ChatModel';
import { showNotice } from './notices';
import type { Reply } from './Partner';
import { S } from './texts';

type Envelope = BaseAnalysisModel<ChatStreamRecord | undefined>;
type Text = Extract<ChatStreamRecord, { messageType: 'text' }>;

/** How an answer ended: `lost` broke off, `refused` is the service's no, `left` that nobody waits for it any more. */
export type Ending = 'done' | 'lost' | 'refused' | 'left';

/** Takes in one streamed answer: what arrives goes into its own items, whatever else happens in the chat meanwhile. */
export class ReplyStream {
  /** What the service said last: nothing yet. */
  answer: Envelope = { success: false, fromCache: false, code: codes.unreachable, msg: '', data: undefined };
  /** Something of the answer has arrived. */
  hasBegun = false;
  /** A picture or a clip came, perhaps without a word. */
  hasShown = false;
  private suggestions: readonly string[] = [];
  private current: ChatItemModel;

  constructor(
    private chat: ChatModel,
    /** Shows that the answer is awaited, and grows with it. */
    readonly reply: ChatItemModel,
    readonly question?: ChatItemModel,
  ) {
    this.current = reply;
  }

  async read(reply: Reply): Promise<Ending> {
    let ending: Ending = 'done';
    for await (const answer of reply) {
      this.answer = answer;
      if (answer.code === codes.unreachable) ending = 'lost';
      else if (!answer.success) ending = 'refused';
      else if (answer.data) this.take(answer.data);
    }
    return this.chat.closed ? 'left' : ending;
  }

  @action private take(record: ChatStreamRecord) {
    const { chat } = this;
    switch (record.messageType) {
      case 'text':
        this.hasBegun = true;
        return this.write(record);
      case 'multi_text':
        this.hasBegun = true;
        chat.history.remove(this.reply);
        return chat.choice.write(record);
      case 'last_message':
        if (this.question && record.messageId) chat.history.settle(this.question, record.messageId);
        return;
      case 'recommend_reply':
        this.suggestions = record.message;
        this.current.recommendReplies = record.message;
        return;
      case 'image':
        return this.add({
          messageType: 'image',
          messageId: record.messageId,
          content: record.message,
          imageUrl: record.message,
        });
      case 'video':
        if (!record.coverImage || !record.videoUrl) return chat.tell(S.NoMoreVideosForNowStayTunedForUpdates);
        return this.add({ ...record, messageType: 'video' });
      case 'open_video':
        if (!record.leftIcon) return chat.tell(S.NoMoreVideosForNowStayTunedForUpdates);
        return this.add({
          messageType: 'openVideo',
          messageId: record.messageId,
          content: record.message,
          leftIcon: record.leftIcon,
        });
      case 'switch_model':
        if (record.isChangeAiModel) this.add({ messageType: 'changeAIModel', content: record.message });
        return;
      default:
        showNotice(record);
    }
  }

  private write(record: Text) {
    if (record.isMultiPartReturn && record.isNewLine) this.nextLine(record);
    const item = this.current;
    item.displayType = displayTypes[record.displayType] ?? 'client';
    item.content += record.message;
    item.messageId = record.messageId;
    item.isLoading = false;
  }

  /** The next part of a reply stands in a row of its own; the first one takes the place of what was awaited. */
  private nextLine({ multiReturnType }: Text) {
    const messageType = multiReturnType === 'narration' ? 'narration' : 'text';
    const line = new ChatItemModel({ messageType, isMultiText: true, recommendReplies: this.suggestions });
    if (this.current === this.reply) this.chat.history.remove(this.reply);
    else this.current.isFinished = true;
    this.chat.history.insert(line);
    this.current = line;
  }

  private add(given: Partial<ChatItemModel>) {
    this.hasShown = true;
    this.chat.history.insert(new ChatItemModel({ ...given, isFinished: true }));
  }

  /** The item that the answer ended in. */
  get last() {
    return this.current;
  }
}
