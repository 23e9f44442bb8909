import { observableRef } from 'mobx';
import { MyAudioPlayer } from '#/media';
import type { Round, RoundBusinessModel } from './RoundBusinessModel';
import { SensorsUtil } from './reports';

/** The voices of a story's people: one speaks at a time. */
export class StoryVoices {
  readonly player = new MyAudioPlayer();
  /** Whose line it is. */
  @observableRef accessor playingItem: Round | undefined;

  constructor(private readonly story: () => { businessModel?: RoundBusinessModel; storyName: string }) {}

  /** The address of a line as it is spoken; empty where nobody speaks. */
  of({ wechatDetails: { audio, voice } }: Round) {
    return this.story().businessModel?.getResourceUrl(audio || voice) ?? '';
  }

  toggle(round: Round) {
    const { player } = this;
    if (this.playingItem === round && (player.state === 'playing' || player.state === 'loading')) return player.stop();
    this.playingItem = round;
    SensorsUtil.reportAudioListening(this.story().storyName);
    player.playUrl(this.of(round));
  }
}
