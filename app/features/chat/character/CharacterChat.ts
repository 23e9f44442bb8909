import { autorun, when } from 'mobx';
import { MessagePageRefreshEvent, RefreshMineEvent } from '#/events';
import { loading, toast } from '#/kit';
import { pay } from '#/session';
import { userChatBubbleManager } from '../bubbles/UserChatBubbleManager';
import { ChatItemModel } from '../ChatItemModel';
import { ChatModel } from '../ChatModel';
import { Networking } from '../calls';
import { ReplyStream } from '../ReplyStream';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { Character } from './Character';
import type { ChatPageParam } from './ChatPageParam';

/** In seconds. */
const ICE_BREAK = 20;
export const MEMORY_COINS = 50;

/** The chat with a character, with what there is beside talking. */
export class CharacterChat extends ChatModel<Character> {
  private readonly opened = Date.now();

  constructor({ source = '其他', ...who }: ChatPageParam) {
    super(new Character(who));
    this.own(() => this.leave());
    this.own(autorun(() => this.suggestWords()));
    SensorsUtil.reportMelvoPageShow('Role_Chat_Page', { role_name: who.name });
    SensorsUtil.reportRoleChat(who.name ?? '', source);
    void this.open();
    void userChatBubbleManager.refreshUserChatBubble();
  }

  /** Asks again who the character is: something about them has changed. */
  async getRoleInfo() {
    const asked = Networking.getRoleInfo({ roleId: this.partner.id });
    const answer = await this.take(asked, page => this.partner.learn(page));
    const { success, fromCache } = answer;
    if (!success) this.partner.isRoleInfoLoading = false;
    else if (!fromCache && !this.choice.isOpen && !this.isSending) this.choice.offer(this.partner.role.waitSelectList);
    return answer;
  }

  override async refreshData() {
    // First whether there are two answers to choose from.
    await this.getRoleInfo();
    await super.refreshData();
  }

  /** Whether replies come in one piece or, as people write on a phone, in several. */
  async setConversationMode(inParts: boolean) {
    const asked = Networking.postUserCharacterSetting({ roleId: this.partner.id, inParts });
    const { success, msg } = await loading(asked);
    toast(success ? S.Success : msg);
    if (success) await this.getRoleInfo();
  }

  /** What the character thinks and doesn't say grows in `thoughts`, and stays in the chat. */
  async sendInnerThoughtsItemRequest(thoughts: ChatItemModel) {
    const stream = new ReplyStream(this, thoughts);
    const ending = await this.listen(stream, this.partner.think(this.signal));
    if (ending === 'done') this.history.insert(thoughts);
    return stream.answer;
  }

  private async open() {
    const { success, data } = await this.getRoleInfo();
    if (!success || this.closed) return;
    toast(data.popData?.popText, { at: 'bottom' });
    if (this.partner.role.iceBreakingReminderTime) this.waitForWords();
  }

  /** After a while of silence the character speaks first. Whoever writes isn't silent. */
  private waitForWords() {
    let silence = 0;
    const stop = this.every(1000, () => {
      silence = this.isBeingWritten ? 0 : silence + 1;
      if (silence < ICE_BREAK) return;
      stop();
      void this.breakIce();
    });
    this.own(when(() => this.isSending, stop));
  }

  private async breakIce() {
    await this.take(Networking.postIceBreakerText({ roleId: this.partner.id }), ({ message, messageId }) => {
      if (message && !this.isSending)
        this.history.insert(new ChatItemModel({ messageId, content: message, isFinished: true }));
    });
  }

  /** Until the user has said something, ideas for it stand below whatever was said last. */
  private suggestWords() {
    const { newestText, history, partner } = this;
    if (newestText && !history.chatList.some(item => item.isMine))
      newestText.recommendReplies = partner.role.roleRecommendReply;
  }

  /** Begins the chat anew; the character remembers what was said when the memory is saved. */
  async restartChat(isSave: boolean) {
    const restart = () => loading(this.partner.restart(isSave));
    const answer = isSave ? await pay(MEMORY_COINS, undefined, restart) : await restart();
    if (!answer?.success) return this.tell(answer?.msg);
    if (isSave) new RefreshMineEvent().fire();
    this.clear();
    void this.getRoleInfo();
  }

  private leave() {
    const { id, name, style } = this.partner;
    const seconds = Math.round((Date.now() - this.opened) / 1000);
    SensorsUtil.reportRoleChattimes(seconds, this.said);
    SensorsUtil.reportCharacterChatPageStayTime(id, name, style.modelId, style.modelName, seconds);
    new MessagePageRefreshEvent().fire();
  }
}
