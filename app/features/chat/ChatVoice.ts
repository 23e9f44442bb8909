import { action, observable } from 'mobx';
import { CSpKeys, CSpUtil } from '#/device';
import { showCommonSimpleDialog } from '#/kit';
import { MyAudioPlayer, MyAudioPlayerToggleMuteEvent } from '#/media';
import type { ChatItemModel } from './ChatItemModel';
import type { ChatModel } from './ChatModel';
import { SensorsUtil } from './reports';

const AUTO_PLAY = 'kAutoPlayAudioKey_';

/** The partner's voice: says one message at a time. */
export class ChatVoice {
  readonly player = new MyAudioPlayer();
  @observable accessor isAudioMute = CSpUtil.getBool('CharacterAudioMute');
  /** What is being said or fetched, or was said last. */
  private speaking?: ChatItemModel;

  constructor(private chat: ChatModel) {
    chat.own(() => this.player.stop());
  }

  /** A tap on a message: says it, or stops when it is being said. */
  async toggle(item: ChatItemModel, auto = false) {
    const { chat, player } = this;
    if (!chat.partner.voiceOf || item.isAudioLoading || !item.content) return;
    if (item.isSpeaking && (player.state === 'playing' || player.state === 'loading')) return this.stop();
    SensorsUtil.reportChatAudioPlay(chat.partner.id, chat.partner.name ?? '', auto, item.messageId);
    this.speak(item);
    item.audioUrl ||= await this.fetch(item);
    if (!item.isSpeaking || chat.closed) return;
    if (item.audioUrl) player.playUrl(item.audioUrl);
    else this.stop();
  }

  /** A finished reply, when the user wants to hear all of them. */
  autoPlay(item: ChatItemModel) {
    const wanted = CSpUtil.getString(CSpKeys.own(AUTO_PLAY)) === '1' && !this.isAudioMute;
    if (wanted && document.visibilityState === 'visible') void this.toggle(item, true);
  }

  /** Silences every voice in the app, or lets them be heard again. */
  toggleMute() {
    this.isAudioMute = !this.isAudioMute;
    SensorsUtil.reportMuteClick(this.chat.partner.id, this.isAudioMute);
    new MyAudioPlayerToggleMuteEvent(this.isAudioMute).fire();
  }

  stop() {
    this.speak();
    this.player.stop();
  }

  @action private speak(item?: ChatItemModel) {
    if (this.speaking) this.speaking.isSpeaking = false;
    this.speaking = item;
    if (item) item.isSpeaking = true;
  }

  private async fetch(item: ChatItemModel, agreed = false): Promise<string> {
    item.isAudioLoading = true;
    const { success, code, msg, data } = await this.chat.partner.voiceOf!(item, agreed);
    item.isAudioLoading = false;
    if (success) return data.audioUrl;
    // The service asks something first, such as whether the voice may cost coins.
    if (code !== 1 || agreed) this.chat.tell(msg);
    else if (!this.chat.closed && (await showCommonSimpleDialog({ message: msg }))) return this.fetch(item, true);
    return '';
  }
}
