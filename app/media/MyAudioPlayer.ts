import { action, observable } from 'mobx';
import { CSpUtil, SharedLogger } from '#/device';
import { BaseEvent, EventBusUtils } from '#/events';

export type MyAudioPlayerState = 'loading' | 'playing' | 'paused' | 'stop' | 'completed';

/** Silences whatever sounds, as when a chat closes. Its owner can play it again. */
export class MyAudioPlayerPlayStopEvent extends BaseEvent {}

/** Mutes the app's voices and music, or lets them be heard again: the choice stays. */
export class MyAudioPlayerToggleMuteEvent extends BaseEvent {
  constructor(readonly mute: boolean) {
    super();
  }
}

const MUTE = 'CharacterAudioMute';

/** The one that sounds. All players share one element: phones let it play by itself once a tap has started it. */
let sounding: MyAudioPlayer | undefined;
let element: HTMLAudioElement | undefined;

function speaker() {
  if (element) return element;
  const audio = new Audio();
  audio.muted = CSpUtil.getBool(MUTE);
  for (const event of ['play', 'playing', 'pause', 'waiting', 'ended', 'timeupdate', 'durationchange', 'error']) {
    audio.addEventListener(event, () => sounding?.follow(audio));
  }
  element = audio;
  return audio;
}

function stateOf(audio: HTMLAudioElement): MyAudioPlayerState {
  if (audio.ended) return 'completed';
  if (audio.paused) return 'paused';
  return audio.readyState < HTMLMediaElement.HAVE_FUTURE_DATA ? 'loading' : 'playing';
}

/**
 * Whatever can sound has a player of its own: a message, a voice in a list, a page with music. It costs nothing until
 * it plays, and at most one sounds. What it shows is observable; its owner stops it when it goes.
 */
export class MyAudioPlayer {
  @observable accessor state: MyAudioPlayerState = 'stop';
  /** In seconds; the duration is 0 until it is known. */
  @observable accessor position = 0;
  @observable accessor duration = 0;

  /** Plays from the beginning; whatever else sounds stops. */
  @action playUrl(url: string, { loop = false } = {}) {
    if (!url) return;
    if (sounding !== this) sounding?.stop();
    sounding = this;
    this.state = 'loading';
    this.position = 0;
    const audio = speaker();
    audio.src = url;
    audio.loop = loop;
    audio.play().catch((error: DOMException) => {
      // Stopped or started anew before it could be heard.
      if (error.name === 'AbortError' || sounding !== this) return;
      SharedLogger.debug(`Audio ${url}: ${error.message}`);
      this.stop();
    });
  }

  @action stop() {
    this.state = 'stop';
    this.position = 0;
    if (sounding !== this) return;
    sounding = undefined;
    element?.pause();
    element?.removeAttribute('src');
    element?.load();
  }

  /** Takes over what the element does. */
  @action follow(audio: HTMLAudioElement) {
    if (audio.error) return this.stop();
    this.state = stateOf(audio);
    this.position = audio.currentTime;
    this.duration = Number.isFinite(audio.duration) ? audio.duration : 0;
  }
}

EventBusUtils.on(MyAudioPlayerPlayStopEvent, () => sounding?.stop());
EventBusUtils.on(MyAudioPlayerToggleMuteEvent, ({ mute }) => {
  CSpUtil.setBool(MUTE, mute);
  if (element) element.muted = mute;
});
