import { action, computed, observable, observableRef } from 'mobx';
import { loading, toast } from '#/kit';
import { MyAudioPlayer } from '#/media';
import { PageModel } from '#/nav';
import { uploadAndGenerateAudio } from '#/net';
import { VoiceLibrary, type VoiceLibraryItem } from '#wire';
import { Networking } from '../calls';
import { S } from '../texts';
import type { VoicesParam } from './openVoices';

export type Filter = 'all' | 'male' | 'female';
const filters: Record<string, Filter> = { 1: 'male', 2: 'female' };

/** The voices there are. One of them is chosen, whichever are shown. */
export class Voices extends PageModel {
  @observableRef accessor library: VoiceLibrary = VoiceLibrary.blank;
  @observable accessor state: 'loading' | 'ready' | 'failed' = 'loading';
  @observable accessor filter: Filter;
  /** Its address. */
  @observable accessor chosen: string;
  /** The one of the library that is nearest to the user's own. */
  @observable accessor nearest = '';
  readonly player = new MyAudioPlayer();

  constructor(private param: VoicesParam) {
    super();
    this.filter = filters[param.sex] ?? 'all';
    this.chosen = param.voice;
    this.own(() => this.player.stop());
    void this.load();
  }

  async load() {
    this.state = 'loading';
    const { roleId } = this.param;
    const asked = roleId ? Networking.getChatVoiceList({ roleId }) : Networking.getVoiceLibraryList();
    const { success } = await this.take(asked, library => {
      this.library = library;
      this.nearest = library.selfCreatedVoice[0]?.voiceUrl ?? '';
    });
    this.state = success ? 'ready' : 'failed';
  }

  @computed get shown() {
    return this.library[this.filter];
  }
  find(address: string): VoiceLibraryItem | undefined {
    return this.library.all.find(({ voiceUrl }) => voiceUrl === address);
  }

  /** Chosen voices are heard; a second tap silences them. */
  @action choose(address: string) {
    const isHeard = this.chosen === address && ['loading', 'playing'].includes(this.player.state);
    this.chosen = address;
    if (isHeard) this.player.stop();
    else this.player.playUrl(address);
  }

  /** The voice that the user had stays when it fails. */
  async listenTo(recording: File) {
    const { success, msg, data } = await loading(uploadAndGenerateAudio(recording));
    if (!success || !data) return toast(msg || S.AudioUploadFailed);
    this.nearest = data;
    this.filter = 'all';
    this.choose(data);
  }
}
