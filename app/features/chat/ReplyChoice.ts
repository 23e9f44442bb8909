import { action, observable, observableShallow } from 'mobx';
import type { AIResponseItemModel } from '#wire';
import { ChatItemModel } from './ChatItemModel';
import type { ChatModel } from './ChatModel';

/** Two replies side by side, of which the user keeps one. */
export class ReplyChoice {
  @observableShallow accessor candidates: AIResponseItemModel[] = [];
  /** Both are written out and can be chosen. */
  @observable accessor isComplete = false;
  @observable accessor isSettling = false;

  constructor(private chat: ChatModel) {}

  get isOpen() {
    return this.candidates.length > 0;
  }

  /** Offers replies that were never chosen between. */
  @action offer(candidates: readonly AIResponseItemModel[]) {
    if (candidates.length < 2) return;
    this.candidates = [...candidates];
    this.isComplete = true;
  }

  @action write({ messageId, message }: AIResponseItemModel) {
    const at = this.candidates.findIndex(candidate => candidate.messageId === messageId);
    if (at >= 0) this.candidates[at] = { messageId, message: this.candidates[at].message + message };
    else if (this.candidates.length < 2) this.candidates.push({ messageId, message });
  }

  /** The stream has ended: choose now, or nothing if nothing came. */
  @action complete() {
    this.candidates = this.candidates.filter(({ message }) => message);
    this.isComplete = true;
  }

  async choose(chosen: AIResponseItemModel) {
    if (!this.isComplete || this.isSettling) return;
    this.isSettling = true;
    const { success, msg } = await this.chat.take(this.chat.partner.choose!(chosen.messageId), () =>
      this.chat.voice.autoPlay(this.keep(chosen)),
    );
    this.isSettling = false;
    if (!success) this.chat.tell(msg);
  }

  /** The user just goes on: the first reply stands, as it does for the service. */
  settle() {
    if (this.candidates.length) this.keep(this.candidates[0]);
  }

  private keep({ messageId, message }: AIResponseItemModel) {
    this.clear();
    const item = new ChatItemModel({ messageId, content: message, isFinished: true });
    this.chat.history.insert(item);
    return item;
  }

  @action clear() {
    this.candidates = [];
    this.isComplete = false;
  }
}
