import { action, computed, observable, reaction } from 'mobx';
import { connectivity } from '#/device';
import { loading, toast } from '#/kit';
import { PageModel } from '#/nav';
import { newActId } from '#/net';
import { refreshBalance } from '#/session';
import { codes } from '#wire';
import { ChatHistory } from './ChatHistory';
import { ChatItemModel } from './ChatItemModel';
import { ChatVoice } from './ChatVoice';
import { Networking } from './calls';
import type { Partner, Reply } from './Partner';
import { ReplyChoice } from './ReplyChoice';
import { ReplyStream } from './ReplyStream';
import { S } from './texts';

/** Refusals after which the text goes back into the input. */
const returned: readonly number[] = [codes.coins, codes.words, 1110, 1111, 1112, 1113, codes.returned];

const markNewest = action((item?: ChatItemModel, before?: ChatItemModel) => {
  if (before) before.isNewestText = false;
  if (item) item.isNewestText = true;
});

/** One open chat: what was said, and what is being said right now. */
export class ChatModel<P extends Partner = Partner> extends PageModel {
  readonly history: ChatHistory;
  readonly voice = new ChatVoice(this);
  readonly choice = new ReplyChoice(this);
  /** An answer is on its way. */
  @observable accessor isSending = false;
  /** The list follows a growing answer only until its first line would leave the screen. */
  @observable accessor autoLockToTop = false;
  /** What the service didn't take; the input shows it again. */
  @observable accessor unsentMessage = '';
  /** Words stand in the input. */
  @observable accessor isBeingWritten = false;
  /** Something broke off: the service may have more than is shown here. */
  @observable private accessor isBehind = false;
  /** How often the user has spoken. */
  protected said = 0;
  /** Ends what is being said when the page closes. */
  private readonly stream = new AbortController();
  protected readonly signal = this.stream.signal;

  constructor(readonly partner: P) {
    super();
    this.history = new ChatHistory(partner);
    this.own(() => this.stream.abort());
    // Told to the two rows concerned, so that the others need not listen.
    this.own(reaction(() => this.newestText, markNewest));
    this.own(this.history.follow());
    this.own(
      reaction(
        () => (this.isBehind || this.history.isAway) && !this.isSending && connectivity.online,
        due => due && void this.catchUp(),
      ),
    );
    void this.history.refresh();
  }

  /** Asks again for everything that the page shows. */
  refreshData() {
    return this.history.refresh();
  }

  get canSend() {
    return !this.isSending || this.partner.isInterruptible === true;
  }
  /** Only the newest text of the partner can be edited or written anew. */
  @computed get newestText() {
    return this.history.chatList.find(item => item.messageType === 'text');
  }

  /** Has the last word and no answer: that was deleted, or never came. */
  @computed get unanswered() {
    const [newest] = this.history.chatList;
    const { partner, choice } = this;
    // Two answers may wait for a choice.
    const isOver = !this.isSending && !choice.isOpen && !partner.isRoleInfoLoading;
    return isOver && newest?.messageId && newest.isMine && partner.rewrite ? newest : undefined;
  }

  /** Says something. The answer comes by itself. */
  async chatMsg(text: string) {
    if (!text.trim() || !this.canSend) return;
    await this.say(new ChatItemModel({ messageType: 'myText', content: text, isFinished: true, actId: newActId() }));
  }

  /** Sends a message again that didn't arrive, or has one answered that has no answer. */
  async resendMsg(item: ChatItemModel) {
    if (!this.canSend) return this.tell(S.TheCharacterIsTypingPleaseWait);
    item.isFail = false;
    await (item.messageId ? this.answer(item) : this.say(item));
  }

  private async say(question: ChatItemModel) {
    this.choice.settle();
    this.said++;
    this.history.say(question);
    await this.answer(question);
  }

  private async answer(question: ChatItemModel) {
    const reply = new ChatItemModel({ isLoading: true });
    if (!this.partner.answersLater) this.history.insert(reply);
    const stream = new ReplyStream(this, reply, question);
    switch (await this.listen(stream, this.askChecked(question))) {
      case 'refused':
        return this.giveBack(stream);
      case 'lost':
        return this.recover(stream);
      case 'done':
        if (this.choice.isOpen) this.choice.complete();
        else if (stream.last.content) this.voice.autoPlay(stream.last);
        else if (!this.partner.answersLater) return this.askAgain(stream);
        // It has arrived, even where nobody says under which number.
        if (!question.messageId) this.history.settle(question, 0);
    }
  }

  /** Where the service wants words checked before they are said, what it forbids never leaves: its no is the answer. */
  private async *askChecked(question: ChatItemModel): Reply {
    const { content, messageId, actId } = question;
    const { partner, signal } = this;
    const verdict = await Networking.sensitiveWordsCheck({ text: content, justCheckMode: true });
    if (verdict.code === codes.words) yield { ...verdict, data: undefined };
    else if (messageId && partner.rewrite) yield* partner.rewrite(question, content, false, { signal });
    else yield* partner.answer(content, { signal, actId });
  }

  /** Has the same answered once more, in the place of the first answer. */
  async regenerateMsg(item: ChatItemModel, retry = false) {
    const { chatList } = this.history;
    const question = chatList.slice(chatList.indexOf(item) + 1).find(older => older.messageType === 'myText');
    if (!this.partner.rewrite || !item.messageId || this.isSending) return;
    const before = item.content;
    this.voice.stop();
    item.change({ content: '', isLoading: true, isFinished: false, audioUrl: '', recommendReplies: [] });
    const stream = new ReplyStream(this, item, question);
    item.rewriteId ||= newActId();
    const options = { signal: this.signal, actId: item.rewriteId };
    // Whoever began by themselves has answered nothing.
    const ending = await this.listen(stream, this.partner.rewrite(item, question?.content ?? '', retry, options));
    if (ending === 'left') return;
    if (ending !== 'lost') item.rewriteId = '';
    if (ending === 'done' && item.content) this.voice.autoPlay(item);
    else {
      item.content = before;
      this.tell(stream.answer.msg || S.NetworkConnectionFailure);
      if (!before) this.withdraw(item, question);
    }
    void refreshBalance();
  }

  /** Asks for the clip that the partner offered to make. */
  async sendVideoMessageItemRequest(offer: ChatItemModel) {
    if (!this.partner.film || this.isSending) return;
    const reply = new ChatItemModel({ isLoading: true });
    this.history.insert(reply);
    const stream = new ReplyStream(this, reply);
    const ending = await this.listen(stream, this.partner.film(offer, { signal: this.signal }));
    if (ending === 'left') return;
    if (!reply.content) this.history.remove(reply);
    if (ending !== 'done') this.tell(stream.answer.msg || S.NetworkConnectionFailure);
  }

  protected async listen(stream: ReplyStream, reply: Reply) {
    this.begin();
    const ending = await stream.read(reply);
    if (ending !== 'left') this.end(stream.last);
    if (ending === 'lost') this.isBehind = true;
    return ending;
  }

  @action private begin() {
    this.isSending = true;
    this.autoLockToTop = true;
  }

  @action private end(last: ChatItemModel) {
    this.isSending = false;
    this.autoLockToTop = false;
    last.change({ isLoading: false, isFinished: true });
  }

  /** The service said no: the words aren't lost. */
  @action private giveBack({ answer, question, reply }: ReplyStream) {
    this.history.remove(reply);
    this.tell(answer.msg);
    if (!question) return;
    if (returned.includes(answer.code) && !question.messageId && !this.unsentMessage) {
      this.history.remove(question);
      this.unsentMessage = question.content;
    } else question.isFail = true;
  }

  /** Nothing was answered at all: the question can be sent again. */
  @action private withdraw(reply: ChatItemModel, question?: ChatItemModel) {
    this.history.remove(reply);
    if (question) question.isFail = true;
  }

  /** An empty answer is asked for once more by itself. */
  private async askAgain({ reply, question, hasShown }: ReplyStream) {
    if (reply.hasAutoRetried || !reply.messageId) return this.withdraw(reply, hasShown ? undefined : question);
    reply.hasAutoRetried = true;
    await this.regenerateMsg(reply, true);
  }

  /** What has begun is fetched as soon as the service can be reached; anything else can be sent again. */
  @action private recover({ hasBegun, reply, question }: ReplyStream) {
    this.choice.clear();
    if (!hasBegun) this.withdraw(reply, question);
    // Whoever is reading its beginning goes on there.
    this.autoLockToTop = hasBegun;
    this.tell(S.NetworkConnectionFailure);
  }

  private async catchUp() {
    // A lost answer is often the first that anybody hears of a lost connection.
    if (!(await connectivity.probe()) || this.closed || this.isSending) return;
    this.isBehind = false;
    await this.refreshData();
  }

  async deleteTextMessage(item: ChatItemModel) {
    if (!item.messageId) return this.history.remove(item);
    const asked = loading(this.partner.forget!(item), S.melvoDeleting);
    const { success, msg } = await this.take(asked, () => this.drop(item));
    this.tell(success ? S.deleteSuccess : msg);
  }

  /** Everything after the message goes. */
  async rewindMessage(item: ChatItemModel) {
    const asked = loading(this.partner.rewind!(item), S.melvoDeleting);
    const { success, msg } = await this.take(asked, () => {
      const { chatList } = this.history;
      this.drop(...chatList.slice(0, chatList.indexOf(item)));
    });
    this.tell(success ? S.deleteSuccess : msg);
  }

  /** Nothing has been said yet. */
  @action clear() {
    this.voice.stop();
    this.choice.clear();
    this.history.remove(...this.history.chatList);
  }

  private drop(...items: ChatItemModel[]) {
    if (items.some(item => item.isSpeaking)) this.voice.stop();
    this.history.remove(...items);
  }

  async reportTextMessage(item: ChatItemModel) {
    if (await this.partner.report!(item)) item.isReport = true;
  }

  /** Answers whether the new text was taken. */
  async editReplyMsg(item: ChatItemModel, text: string) {
    const { success, msg } = await this.take(this.partner.edit!(item, text), () => {
      if (item.isSpeaking) this.voice.stop();
      item.change({ content: text, audioUrl: '' });
    });
    if (!success) this.tell(msg);
    return success;
  }

  /** Says something short, as long as the chat is open. */
  tell(text?: string) {
    if (!this.closed) toast(text);
  }
}
