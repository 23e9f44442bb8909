import { action, autorun, computed, observable, reaction } from 'mobx';
import { CSpKeys, CSpUtil, isOnScreen } from '#/device';
import { permitted, toast } from '#/kit';
import { PageModel } from '#/nav';
import { userInfoManager } from '#/session';
import type { ChatModel } from '../ChatModel';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { Keyboard } from './keyboard';
import { ReplySuggestions } from './ReplySuggestions';

/** What lies below the bar, where the keyboard would be. */
export type PanelType = 'none' | 'tool' | 'aiResponse';

/** What the user is about to say to the character. */
export class ChatInputViewModel extends PageModel {
  readonly suggestions: ReplySuggestions;
  private readonly keyboard = new Keyboard();
  @observable accessor text: string;
  /** The field is in use: on a phone, the keyboard is up. */
  @observable accessor isTyping = false;
  /** Writes; else speaks. */
  @observable accessor isTextInput = true;
  @observable accessor panelType: PanelType = 'none';
  /** The panel takes the keyboard's place or gives it back, and the bar stays where it is. */
  @observable accessor isSwap = false;
  /** How tall the panel is at least: as tall as the keyboard whose place it took. */
  @observable accessor panelHeight = 0;

  constructor(
    readonly chat: ChatModel,
    private onSent: () => void,
  ) {
    super();
    this.suggestions = new ReplySuggestions(chat);
    const key = CSpKeys.own('chatDraft_') + chat.partner.id;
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
    this.own(
      autorun(() => {
        chat.isBeingWritten = this.hasWords;
      }),
    );
    // Whoever speaks, here or in the list, wants to see the answer.
    this.own(
      reaction(
        () => chat.isSending,
        isSending => isSending && this.show('none'),
      ),
    );
    this.own(this.keyboard.watch());
  }

  @action private takeBack() {
    this.text = this.chat.unsentMessage;
    this.chat.unsentMessage = '';
  }

  /** Blanks alone say nothing. */
  @computed get hasWords() {
    return this.text.trim() !== '';
  }

  /** The field is free for the next words at once. */
  @action send() {
    if (!this.hasWords || !this.say(this.text)) return;
    this.text = '';
    if (userInfoManager.isUserChatMsgTabABTestGroup) CSpUtil.setBool(CSpKeys.own('coldStartUserChatKey_'), true);
  }

  /** What was spoken goes out as it is; while the character still answers, it waits in the field. */
  hear(words: string) {
    if (!this.say(words)) this.edit(words);
  }

  /** Answers false while the character has to finish first. */
  say(text: string) {
    if (!this.isMyTurn()) return false;
    void this.chat.chatMsg(text);
    this.onSent();
    return true;
  }

  /** Whether something can be said now; tells why not. */
  isMyTurn() {
    const { canSend } = this.chat;
    if (!canSend) toast(S.TheCharacterIsTypingPleaseWait, { look: 'grey' });
    return canSend;
  }

  /** Puts words behind what is written already, to be changed. */
  @action edit(words: string) {
    this.isTextInput = true;
    this.text = [this.text.trimEnd(), words].filter(Boolean).join(' ');
  }

  async sendSuggestion(reply: string) {
    if (this.isMyTurn() && (await this.suggestions.select(reply))) this.say(reply);
  }

  toText() {
    this.reportChange();
    this.isTextInput = true;
  }

  async toVoice() {
    if (this.chat.partner.isRoleInfoLoading) return;
    this.reportChange();
    if (await permitted('microphone', 'speech')) this.isTextInput = false;
  }

  private reportChange() {
    SensorsUtil.reportChatBt('chat_bottom_change_voice');
  }

  /** The field was entered or left. */
  @action setTyping(isTyping: boolean) {
    this.isTyping = isTyping;
    if (isTyping && this.panelType !== 'none') void this.giveWay();
  }

  /** The panel stays until the keyboard stands in its place. */
  private async giveWay() {
    if (isOnScreen()) await this.keyboard.moves(true);
    if (this.isTyping) this.show('none', this.keyboard.isUp);
  }

  toggleTools() {
    SensorsUtil.reportChattingSettingClick();
    return this.toggle('tool');
  }

  async toggleSuggestions() {
    const { chat } = this;
    if (chat.isSending) return;
    SensorsUtil.reportMsgChoiceTapClickMessage(chat.partner.id);
    await this.toggle('aiResponse');
    if (this.panelType === 'aiResponse' && !(await this.suggestions.open())) this.closeSuggestions();
  }

  private async toggle(panel: PanelType) {
    const next = this.panelType === panel ? 'none' : panel;
    const isSwap = this.keyboard.isUp;
    if (this.isTyping) (document.activeElement as HTMLElement | null)?.blur();
    if (isSwap) await this.keyboard.moves(false);
    this.show(next, isSwap);
  }

  closeSuggestions() {
    if (this.panelType === 'aiResponse') this.show('none');
  }

  @action private show(panelType: PanelType, isSwap = false) {
    if (this.panelType === 'none') this.panelHeight = isSwap ? this.keyboard.height : 0;
    this.panelType = panelType;
    this.isSwap = isSwap;
  }
}
