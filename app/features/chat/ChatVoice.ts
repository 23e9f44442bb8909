import { action, observable, observableRef } from 'mobx';
import { CSpKeys, CSpUtil } from '#/device';
import { showCommonSimpleDialog } from '#/kit';
import { MyAudioPlayer, MyAudioPlayerToggleMuteEvent } from '#/media';
import { ChatItemModel } from './ChatItemModel';
import type { ChatModel } from './ChatModel';
import { Networking } from './calls';
import { SensorsUtil } from './reports';

const AUTO_PLAY = 'kAutoPlayAudioKey_';

/** The character's voice: says one reply at a time, or the opening message. */
export class ChatVoice {
  readonly player = new MyAudioPlayer();
  /** What is being said or fetched. */
  @observableRef accessor speaking: ChatItemModel | 'opening' | undefined;
  @observable accessor isAudioMute = CSpUtil.getBool('CharacterAudioMute');

  constructor(private chat: ChatModel) {
    chat.own(() => this.player.stop());
  }

  /** A tap on a reply: says it, or stops when it is being said. */
  async toggle(item: ChatItemModel, auto = false) {
    const { chat } = this;
    if (chat.role.isHideItem || item.isAudioLoading || !item.content) return;
    if (this.isSaying(item)) return this.stop();
    SensorsUtil.reportChatAudioPlay(chat.roleId, chat.role.nickname, auto, item.messageId);
    this.speak(item);
    item.audioUrl ||= await this.fetch(item);
    if (item.audioUrl && this.speaking === item && !chat.closed) this.player.playUrl(item.audioUrl);
    else if (this.speaking === item) this.stop();
  }

  /** The opening message; by itself only in the first chat with a character. */
  toggleOpening(auto = false) {
    const { role, roleId } = this.chat;
    if (!role.initialMessageVoice || role.isHideItem || (auto && !role.isFirstChat)) return;
    if (this.isSaying('opening')) return this.stop();
    SensorsUtil.reportChatAudioPlay(roleId, role.nickname, auto, 0);
    this.speak('opening');
    this.player.playUrl(role.initialMessageVoice);
  }

  /** A finished reply, when the user wants to hear all of them. */
  autoPlay(item: ChatItemModel) {
    const wanted = CSpUtil.getString(CSpKeys.own(AUTO_PLAY)) === '1' && !this.isAudioMute;
    if (wanted && document.visibilityState === 'visible') void this.toggle(item, true);
  }

  /** Silences every voice in the app, or lets them be heard again. */
  @action toggleMute() {
    this.isAudioMute = !this.isAudioMute;
    SensorsUtil.reportMuteClick(this.chat.roleId, this.isAudioMute);
    new MyAudioPlayerToggleMuteEvent(this.isAudioMute).fire();
  }

  isSaying(what: ChatItemModel | 'opening') {
    return this.speaking === what && (this.player.state === 'playing' || this.player.state === 'loading');
  }

  stop() {
    this.speak(undefined);
    this.player.stop();
  }

  @action private speak(what: ChatVoice['speaking']) {
    if (this.speaking instanceof ChatItemModel) this.speaking.isSpeaking = false;
    this.speaking = what;
    if (what instanceof ChatItemModel) what.isSpeaking = true;
  }

  private async fetch(item: ChatItemModel, isRetry = false): Promise<string> {
    const { chat } = this;
    item.isAudioLoading = true;
    const { success, code, msg, data } = await Networking.postGetVoice({
      roleId: chat.roleId,
      content: item.content,
      messageId: item.messageId,
      isRetry,
    });
    item.isAudioLoading = false;
    if (success) return data.audioUrl;
    if (chat.closed) return '';
    // The service asks something first, such as whether the voice may cost coins.
    if (code === 1 && !isRetry) return (await showCommonSimpleDialog({ message: msg })) ? this.fetch(item, true) : '';
    chat.tell(msg);
    return '';
  }
}
