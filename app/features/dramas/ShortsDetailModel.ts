import { action, observable, observableRef } from 'mobx';
import { PageModel } from '#/nav';
import { Marks, pay } from '#/session';
import { type ShortsEpisodeModel, ShortsEpisodes, type Somebody } from '#wire';
import { Networking } from './calls';
import { SensorsUtil } from './reports';

const collected = new Marks();

/** How long the controls stay over a film after a tap. */
const CONTROLS_MS = 2000;

/** A drama: its episodes, which of them is watched, and whether it plays. */
export class ShortsDetailModel extends PageModel {
  readonly dramaId: string;
  @observable accessor dramaTitle: string;
  @observable accessor cover: string;
  @observableRef accessor info: ShortsEpisodes = ShortsEpisodes.blank;
  @observable accessor currentIndex = 0;
  @observable accessor hasFailed = false;
  /** What the service says about that. */
  @observable accessor refusal = '';
  /** The viewer wants to see it move. */
  @observable accessor plays = false;
  /** Another page lies above, or nobody looks. */
  @observable accessor isHeld = false;
  @observable private accessor wereTapped = false;

  private hideControls = () => {};
  private watched?: ShortsEpisodeModel;

  constructor({ id, name = '', picture = '' }: Somebody) {
    super();
    this.dramaId = id;
    this.dramaTitle = name;
    this.cover = picture;
    const since = Date.now();
    this.own(() => SensorsUtil.reportWatchTime(Math.floor((Date.now() - since) / 1000), id, this.dramaTitle));
    if (id) void this.open();
  }

  get episodeList() {
    return this.info.episodeList;
  }
  get current(): ShortsEpisodeModel | undefined {
    return this.episodeList[this.currentIndex];
  }
  get isCollected() {
    return collected.has(this.dramaId, this.info.isCollected);
  }
  /** Over a film that plays they would be in the way. */
  get showsControls() {
    return this.wereTapped || !this.plays || !this.current?.isUnlock;
  }

  open = async () => {
    this.hasFailed = false;
    const { dramaId } = this;
    const [detail, isThere] = await Promise.all([Networking.postShortsDetailRequest({ dramaId }), this.loadEpisodes()]);
    if (this.closed) return;
    const { info } = detail.data;
    if (!isThere || !info) return void this.fail(detail.success ? '' : detail.msg);
    this.begin(info);
  };

  @action private fail(refusal: string) {
    this.hasFailed = true;
    this.refusal = refusal;
  }

  @action private begin({ title, cover, readEpisode }: { title: string; cover: string; readEpisode: number }) {
    this.dramaTitle = title;
    this.cover = cover;
    this.currentIndex = Math.max(
      0,
      this.episodeList.findIndex(({ episodeNumber }) => episodeNumber === readEpisode),
    );
  }

  /** Also when the addresses of the films are no longer good. */
  loadEpisodes = async () => {
    const { dramaId } = this;
    await this.take(Networking.postShortsEpisodeListRequest({ dramaId }), info => {
      if (info.episodeList.length) this.info = info;
    });
    return this.episodeList.length > 0;
  };

  reportClick(button: string) {
    const { dramaId: drama_id, dramaTitle: drama_title, current, isCollected } = this;
    SensorsUtil.reportMelvoPageParmarsClick('Shorts_Detail_Page', {
      btn_name: button,
      drama_id,
      drama_title,
      read_episode: current?.episodeNumber,
      current_collect: isCollected,
      target_collect: !isCollected,
    });
  }

  /** Another episode is in sight: it plays, unless it is locked, which nobody pays for without a tap. */
  @action onPageChanged(index: number) {
    if (index === this.currentIndex || !this.episodeList[index]) return;
    this.currentIndex = index;
    this.plays = true;
    this.keepControls();
    this.reportClick('episode_scroll');
  }

  /** Out of the list of episodes: the same one begins anew. */
  @action choose(index: number) {
    this.watched = undefined;
    if (index === this.currentIndex) this.plays = true;
    else this.onPageChanged(index);
  }

  /** The first picture moves. */
  onPlaying(episode: ShortsEpisodeModel) {
    if (episode === this.watched || episode !== this.current) return;
    const { dramaId, dramaTitle } = this;
    const { episodeNumber } = episode;
    if (!this.watched) SensorsUtil.reportShortsReadyPlay(dramaId, dramaTitle, episodeNumber);
    this.watched = episode;
    SensorsUtil.reportEpisodeWatch(dramaId, episodeNumber, dramaTitle);
    void Networking.postShortsEpisodeWatch({ dramaId, episodeNumber });
  }

  @action onEnded() {
    SensorsUtil.reportEpisodeComplete(this.dramaId, this.currentIndex);
    if (this.currentIndex + 1 < this.episodeList.length) this.onPageChanged(this.currentIndex + 1);
    else this.plays = false;
  }

  /** A tap on the picture shows the controls, or puts them away. */
  playerOnTap = () => {
    this.reportClick('show_cover_click');
    if (this.wereTapped) this.hideControls();
    else this.keepControls();
  };

  playOrPause = () => {
    this.reportClick(this.plays ? 'episode_pause_click' : 'episode_play_click');
    this.plays = !this.plays;
    this.keepControls();
  };

  private keepControls() {
    this.hideControls();
    this.wereTapped = true;
    const stop = this.later(CONTROLS_MS, () => this.hideControls());
    this.hideControls = () => {
      stop();
      this.wereTapped = false;
    };
  }

  unlock = async ({ episodeNumber, coins }: ShortsEpisodeModel) => {
    this.reportClick('episode_unlock_click');
    const { dramaId } = this;
    if (!(await pay(coins, undefined, () => Networking.postShortsEpisodeUnlock({ dramaId, episodeNumber })))) return;
    await this.loadEpisodes();
    this.plays = true;
  };

  collectOnTap = async () => {
    this.reportClick('collect_click');
    const { dramaId, isCollected } = this;
    await this.take(Networking.postShortsCollectRequest({ dramaId, collect: !isCollected }), ({ collectCount }) => {
      collected.set(dramaId, !isCollected);
      this.info = { ...this.info, collectCount };
    });
  };
}
