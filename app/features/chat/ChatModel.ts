import { action, computed, observable, observableRef, reaction, runInAction } from 'mobx';
import { CSpUtil } from '#/device';
import { MessagePageRefreshEvent } from '#/events';
import { loading, toast } from '#/kit';
import { PageModel } from '#/nav';
import { delChatSessionId, getChatSessionIdNew, refreshBalance, setAIChatModel } from '#/session';
import { codes, RoleInfo, RoleInfoStoryModel } from '#wire';
import { userChatBubbleManager } from './bubbles/UserChatBubbleManager';
import { ChatHistory } from './ChatHistory';
import { ChatItemModel } from './ChatItemModel';
import type { ChatPageParam } from './ChatPageParam';
import { ChatVoice } from './ChatVoice';
import { Networking } from './calls';
import { ReplyChoice } from './ReplyChoice';
import { ReplyStream } from './ReplyStream';
import { recoverReply, recoverRewritten } from './recoverReply';
import { SensorsUtil } from './reports';
import { S } from './texts';

const ICE_BREAK = 20_000;
const REPORTED = 'reportedInitMessages';

/** Refusals after which the text goes back into the input. */
const returned: readonly number[] = [codes.coins, codes.words, 1110, 1111, 1112, 1113, codes.returned];

const markNewest = action((item?: ChatItemModel, before?: ChatItemModel) => {
  if (before) before.isNewestText = false;
  if (item) item.isNewestText = true;
});

/** One open chat with a character. */
export class ChatModel extends PageModel {
  readonly roleId: string;
  readonly history: ChatHistory;
  readonly voice = new ChatVoice(this);
  readonly choice = new ReplyChoice(this);

  @observableRef accessor roleInfoStoryModel: RoleInfoStoryModel = RoleInfoStoryModel.blank;
  @observable accessor isRoleInfoLoading = true;
  /** The style that the character answers in. */
  @observable accessor modelId = '';
  @observable accessor modelName = '';
  /** An answer is on its way. */
  @observable accessor isSending = false;
  /** The list follows a growing answer only until its first line would leave the screen. */
  @observable accessor autoLockToTop = false;
  /** What the service didn't take; the input shows it again. */
  @observable accessor unsentMessage = '';
  @observable accessor isOpeningReported: boolean;

  private readonly opened = Date.now();
  private said = 0;
  private readonly stream = new AbortController();
  private stopIceBreak?: () => void;

  constructor(readonly param: ChatPageParam) {
    super();
    this.roleId = param.roleId;
    this.history = new ChatHistory(param.roleId);
    this.isOpeningReported = CSpUtil.containsStringInList(REPORTED, param.roleId);
    this.own(() => this.leave());
    // Told to the two rows concerned, so that the others need not listen.
    this.own(reaction(() => this.newestText, markNewest));
    SensorsUtil.reportMelvoPageShow('Role_Chat_Page', { role_name: param.roleName });
    SensorsUtil.reportRoleChat(param.roleName ?? '', param.source ?? '其他');
    void this.getRoleInfo(true);
    void this.history.refresh();
    void userChatBubbleManager.refreshUserChatBubble();
  }

  /** The character, empty until it has arrived. */
  @computed get role(): RoleInfo {
    const role = this.roleInfoStoryModel.roleInfo;
    return role ?? { ...RoleInfo.blank, nickname: this.param.roleName ?? '', avatar: this.param.avatar ?? '' };
  }
  get chatBackground() {
    const { userDefinedBackground, chatBackground, bigAvatar } = this.role;
    return userDefinedBackground || chatBackground || bigAvatar || this.param.background || '';
  }
  /** There is no picture of anybody, or not yet: the page keeps its own colours. */
  get isFaceless() {
    return !this.chatBackground && !this.role.avatar;
  }
  /** Nothing about voices is shown, and texts keep their line breaks. */
  @computed get isHideItem() {
    return this.role.isHideItem;
  }
  get showInitialMessage() {
    return this.role.sendGreet && this.role.initialMessage !== '';
  }
  get canSend() {
    return !(this.isSending && this.roleInfoStoryModel.chatInputToast);
  }
  /** Only the newest text of the character can be edited or written anew. */
  @computed get newestText() {
    return this.history.chatList.find(item => item.messageType === 'text');
  }

  async getRoleInfo(opening = false) {
    const { success, data } = await Networking.getRoleInfo({ roleId: this.roleId });
    if (this.closed) return;
    runInAction(() => {
      this.isRoleInfoLoading = false;
      if (!success || !data.roleInfo) return;
      this.roleInfoStoryModel = data;
      this.setAIChatModelID(data.roleInfo.chatModelId, data.roleInfo.chatModelName);
    });
    if (!success || !opening) return;
    toast(data.popData?.popText, { at: 'bottom' });
    if (!this.choice.isOpen) this.choice.offer(this.role.waitSelectList);
    if (this.role.iceBreakingReminderTime) this.stopIceBreak = this.later(ICE_BREAK, () => void this.breakIce());
    if (!this.isOpeningReported) this.voice.toggleOpening(true);
  }

  /** The style of every answer from now on, also where this character appears in a story. */
  @action setAIChatModelID(id: string, name: string) {
    this.modelId = id;
    this.modelName = name;
    setAIChatModel(this.roleId, id, name);
  }

  /** Says something to the character. The answer comes by itself. */
  async chatMsg(text: string) {
    if (!text.trim() || !this.canSend) return;
    this.stopIceBreak?.();
    this.choice.settle();
    this.said++;
    const question = new ChatItemModel({ messageType: 'myText', content: text, isFinished: true });
    this.history.insert(question);
    await this.answer(question);
  }

  /** Sends a message again that didn't arrive. */
  resendMsg(item: ChatItemModel) {
    this.history.remove(item);
    return this.chatMsg(item.content);
  }

  private async answer(question: ChatItemModel) {
    const reply = new ChatItemModel({ isLoading: true });
    this.history.insert(reply);
    this.begin();
    const stream = new ReplyStream(this, reply, question);
    const ending = await stream.read(this.askChecked(question.content));
    if (this.closed) return;
    this.end(stream.last);
    if (ending === 'refused') this.giveBack(stream);
    else if (ending === 'lost') await this.recover(stream);
    else if (this.choice.isOpen) this.choice.complete();
    else if (!stream.last.content) await this.askAgain(stream);
    else this.voice.autoPlay(stream.last);
  }

  /** Has the character answer the same once more, in the place of the first answer. */
  async regenerateMsg(item: ChatItemModel, retry = false) {
    const { chatList } = this.history;
    const question = chatList.slice(chatList.indexOf(item) + 1).find(older => older.messageType === 'myText');
    if (!item.messageId || !question || this.isSending) return;
    this.stopIceBreak?.();
    const before = item.content;
    this.voice.stop();
    runInAction(() =>
      Object.assign(item, { content: '', isLoading: true, isFinished: false, audioUrl: '', recommendReplies: [] }),
    );
    this.begin();
    const stream = new ReplyStream(this, item, question);
    const ending = await stream.read(this.ask({ message: question.content, messageId: item.messageId, retry }));
    if (this.closed) return;
    this.end(item);
    if (ending !== 'done' || !item.content) {
      runInAction(() => {
        item.content = before;
        // Nothing was answered at all: the question can be sent again.
        question.isFail ||= !before;
      });
      if (!before) this.history.remove(item);
      this.tell(stream.refusal?.msg ?? S.NetworkConnectionFailure);
      if (before && ending === 'lost') void recoverRewritten(this, item);
    } else this.voice.autoPlay(item);
    void refreshBalance();
  }

  /** Asks for the clip that the character offered to make. */
  async sendVideoMessageItemRequest(offer: ChatItemModel) {
    if (this.isSending) return;
    const reply = new ChatItemModel({ isLoading: true });
    this.history.insert(reply);
    this.begin();
    const stream = new ReplyStream(this, reply);
    const ending = await stream.read(this.ask({ message: '', isVideo: true, sourceMsgId: offer.messageId }));
    if (this.closed) return;
    this.end(stream.last);
    if (!reply.content) this.history.remove(reply);
    if (ending !== 'done') this.tell(stream.refusal?.msg ?? S.NetworkConnectionFailure);
  }

  /** Where the service wants words checked before they are said, what it forbids never leaves: its no is the answer. */
  private async *askChecked(message: string) {
    const verdict = await Networking.sensitiveWordsCheck({ text: message, justCheckMode: true });
    if (verdict.code === codes.words) yield { ...verdict, data: undefined };
    else yield* this.ask({ message });
  }

  private ask(what: Partial<Parameters<typeof Networking.streamAiChat>[0]> & { message: string }) {
    const sessionId = getChatSessionIdNew(this.roleId);
    const { signal } = this.stream;
    return Networking.streamAiChat({ sessionId, characterId: this.roleId, modelId: this.modelId, ...what }, { signal });
  }

  @action private begin() {
    this.isSending = true;
    this.autoLockToTop = true;
  }

  @action private end(...items: ChatItemModel[]) {
    this.isSending = false;
    this.autoLockToTop = false;
    for (const item of items) Object.assign(item, { isLoading: false, isFinished: true });
  }

  /** The service said no: the words aren't lost. */
  @action private giveBack({ refusal, question, reply }: ReplyStream) {
    this.history.remove(reply);
    this.tell(refusal?.msg);
    if (!question) return;
    if (returned.includes(refusal?.code ?? 0) && !this.unsentMessage) {
      this.history.remove(question);
      this.unsentMessage = question.content;
    } else question.isFail = true;
  }

  /** An empty answer is asked for once more by itself. */
  private async askAgain({ reply, question, hasShown }: ReplyStream) {
    if (reply.hasAutoRetried || !reply.messageId) {
      this.history.remove(reply);
      if (question && !hasShown) question.isFail = true;
      return;
    }
    reply.hasAutoRetried = true;
    await this.regenerateMsg(reply, true);
  }

  /** Until the answer can be fetched, whatever didn't arrive can be sent again. */
  private async recover(stream: ReplyStream) {
    const { question, reply, hasBegun } = stream;
    if (!hasBegun) {
      this.history.remove(reply);
      if (question) question.isFail = true;
    }
    this.tell(S.NetworkConnectionFailure);
    await recoverReply(this, stream);
  }

  /** After a while of silence the character speaks first. */
  private async breakIce() {
    const { success, data } = await Networking.postIceBreakerText({ roleId: this.roleId });
    if (this.closed || this.isSending || !success || !data.message) return;
    this.history.insert(new ChatItemModel({ messageId: data.messageId, content: data.message, isFinished: true }));
  }

  async deleteTextMessage(item: ChatItemModel) {
    if (!item.messageId) return this.history.remove(item);
    const { success, msg } = await loading(
      Networking.deleteTextMessages({ msgIds: [item.messageId] }),
      S.melvoDeleting,
    );
    if (this.closed) return;
    this.tell(success ? S.deleteSuccess : msg);
    if (success) this.forget(item);
  }

  /** Everything after the message goes. */
  async rewindMessage(item: ChatItemModel) {
    if (item.messageId < 1) return;
    const { success, msg } = await loading(
      Networking.postRewindChatMessage({ curMsgId: item.messageId }),
      S.melvoDeleting,
    );
    if (this.closed) return;
    this.tell(success ? S.deleteSuccess : msg);
    const { chatList } = this.history;
    if (success) this.forget(...chatList.slice(0, chatList.indexOf(item)));
  }

  private forget(...items: ChatItemModel[]) {
    if (items.some(item => this.voice.speaking === item)) this.voice.stop();
    this.history.remove(...items);
  }

  async reportTextMessage(item: ChatItemModel, reason: string) {
    const { success, msg } = await Networking.postReportSource({
      sourceId: this.roleId,
      sourceName: this.role.nickname,
      reportReason: reason,
      objectId: String(item.messageId),
      sourceType: 7,
    });
    if (this.closed) return;
    this.tell(success ? S.melvoReportSuccess : msg);
    if (success) item.isReport = true;
  }

  /** Stays on this phone: the opening message isn't shown here again. */
  reportInitMessage() {
    CSpUtil.setStringToList(REPORTED, this.roleId);
    this.isOpeningReported = true;
    this.tell(S.melvoReportSuccess);
  }

  /** Answers whether the new text was taken. */
  async editReplyMsg(item: ChatItemModel, message: string) {
    const { success, msg } = await Networking.editUserChatContent({
      messageId: item.messageId,
      message,
      roleId: this.roleId,
      sessionId: getChatSessionIdNew(this.roleId),
    });
    if (!success) this.tell(msg);
    else {
      if (this.voice.speaking === item) this.voice.stop();
      runInAction(() => Object.assign(item, { content: message, audioUrl: '' }));
    }
    return success;
  }

  /** Begins the chat anew; the character remembers what was said when the memory is saved. */
  async restartChat(isSave: boolean) {
    const oldSessionId = getChatSessionIdNew(this.roleId);
    delChatSessionId(this.roleId);
    const sessionId = getChatSessionIdNew(this.roleId);
    const { success, msg } = await loading(
      Networking.restartSessionId({ oldSessionId, sessionId, roleId: this.roleId, isSave }),
    );
    if (this.closed) return;
    if (!success) return this.tell(msg);
    this.voice.stop();
    this.choice.clear();
    this.history.remove(...this.history.chatList);
    void this.getRoleInfo();
  }

  /** Says something short, as long as the chat is open. */
  tell(text?: string) {
    if (!this.closed) toast(text);
  }

  private leave() {
    this.stream.abort();
    const seconds = Math.round((Date.now() - this.opened) / 1000);
    SensorsUtil.reportRoleChattimes(seconds, this.said);
    SensorsUtil.reportCharacterChatPageStayTime(this.roleId, this.role.nickname, this.modelId, this.modelName, seconds);
    new MessagePageRefreshEvent().fire();
  }
}
