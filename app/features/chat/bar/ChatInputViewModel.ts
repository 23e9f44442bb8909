import { action, observable, reaction, runInAction } from 'mobx';
import { CSpKeys, CSpUtil } from '#/device';
import { permitted } from '#/kit';
import { PageModel } from '#/nav';
import { SensorsUtil } from '#/reports';
import { userInfoManager } from '#/session';
import { S } from '#/texts';
import type { ChatModel } from '../ChatModel';
import { blurWithKeyboard, isOnScreen, keyboardMoved } from './keyboard';
import { ReplySuggestions } from './ReplySuggestions';

/** What lies below the bar, where the keyboard would be. */
export type PanelType = 'none' | 'tool' | 'aiResponse';

/** What the user is about to say to the character. */
export class ChatInputViewModel extends PageModel {
  readonly suggestions: ReplySuggestions;
  @observable accessor text: string;
  /** The field is in use: on a phone, the keyboard is up. */
  @observable accessor isTyping = false;
  /** Writes; else speaks. */
  @observable accessor isTextInput = true;
  @observable accessor panelType: PanelType = 'none';
  /** Panel and keyboard take each other's place, and the bar stays where it is. */
  @observable accessor isSwap = false;

  constructor(
    readonly chat: ChatModel,
    private onSent: () => void,
  ) {
    super();
    this.suggestions = new ReplySuggestions(chat);
    const key = CSpKeys.own('chatDraft_') + chat.roleId;
    this.text = CSpUtil.getString(key);
    // What the service didn't take comes back as soon as nothing else stands in its place.
    this.own(
      reaction(
        () => (this.text ? '' : chat.unsentMessage),
        unsent => unsent && this.takeBack(),
      ),
    );
    const draft = () => [chat.unsentMessage, this.text].filter(Boolean).join('\n');
    this.own(reaction(draft, text => CSpUtil.setString(key, text)));
    // Whoever speaks, here or in the list, wants to see the answer.
    this.own(
      reaction(
        () => chat.isSending,
        isSending => isSending && void this.show('none'),
      ),
    );
    this.own(blurWithKeyboard());
  }

  @action private takeBack() {
    this.text = this.chat.unsentMessage;
    this.chat.unsentMessage = '';
  }

  @action write(text: string) {
    this.text = text;
  }

  /** The field is free for the next words at once. */
  @action send() {
    if (!this.text.trim() || !this.say(this.text)) return;
    this.text = '';
    if (userInfoManager.isUserChatMsgTabABTestGroup) CSpUtil.setBool(CSpKeys.own('coldStartUserChatKey_'), true);
  }

  /** Answers false while the character has to finish first. */
  say(text: string) {
    if (!this.isMyTurn()) return false;
    void this.chat.chatMsg(text);
    this.onSent();
    return true;
  }

  private isMyTurn() {
    const { chat } = this;
    if (!chat.canSend) chat.tell(S.TheCharacterIsTypingPleaseWait);
    return chat.canSend;
  }

  /** Puts a suggestion behind what is written already, to be changed. */
  edit(reply: string) {
    this.write([this.text.trimEnd(), reply].filter(Boolean).join(' '));
  }

  async sendSuggestion(reply: string) {
    if (this.isMyTurn() && (await this.suggestions.select(reply))) this.say(reply);
  }

  @action toText() {
    this.reportChange();
    this.isTextInput = true;
  }

  async toVoice() {
    if (this.chat.isRoleInfoLoading) return;
    this.reportChange();
    if (!(await permitted('microphone'))) return;
    runInAction(() => {
      this.isTextInput = false;
    });
  }

  private reportChange() {
    SensorsUtil.reportChatBt('chat_bottom_change_voice');
  }

  /** The field was entered or left. */
  @action setTyping(isTyping: boolean) {
    this.isTyping = isTyping;
    if (isTyping && this.panelType !== 'none') void this.show('none', isOnScreen());
  }

  toggleTools() {
    SensorsUtil.reportChattingSettingClick();
    return this.toggle('tool');
  }

  async toggleSuggestions() {
    const { chat } = this;
    if (chat.isSending) return;
    SensorsUtil.reportMsgChoiceTapClickMessage(chat.roleId);
    await this.toggle('aiResponse');
    if (this.panelType !== 'aiResponse' || (await this.suggestions.open())) return;
    if (this.panelType === 'aiResponse') await this.show('none');
  }

  private toggle(panel: PanelType) {
    const isSwap = this.isTyping && isOnScreen();
    if (this.isTyping) (document.activeElement as HTMLElement | null)?.blur();
    return this.show(this.panelType === panel ? 'none' : panel, isSwap);
  }

  private async show(panelType: PanelType, isSwap = false) {
    if (isSwap) await keyboardMoved();
    runInAction(() => Object.assign(this, { panelType, isSwap }));
  }
}
