import { action, computed, observable, observableRef, reaction, runInAction, when } from 'mobx';
import { connectivity } from '#/device';
import { RefreshMineEvent } from '#/events';
import { loading, toast } from '#/kit';
import { PageModel } from '#/nav';
import { userInfoManager } from '#/session';
import { codes, type HomeCategoryItemModel, type RoleInfoModel, type StoryDetail, type StoryFreeChats } from '#wire';
import { asksForReview } from './AppStoreCommentDialogV1';
import { Networking } from './calls';
import { StoryEndWidgetModel } from './end/StoryEndWidgetModel';
import type { StoryParam } from './openStory';
import { PicturesAhead } from './PicturesAhead';
import { showRecommendStories } from './RecommendStoriesDialog';
import { showRoleInfoStoryDialog } from './RoleInfoStoryDialog';
import { isChoice, isMine, type Round, RoundBusinessModel } from './RoundBusinessModel';
import { SensorsUtil } from './reports';
import { StoryPictures } from './StoryPictures';
import { StoryProgress } from './StoryProgress';
import { StoryVoices } from './StoryVoices';
import { S } from './texts';

/** A round that the reader has seen, and what they answered where it asked. */
export interface Played {
  round: Round;
  chosen?: string;
}

/** Somebody takes as long to speak, in milliseconds … */
const TYPING = 1500;
const TYPING_MORE = 1000;
/** … or as long as the line before takes to read, for each letter. */
const READING = 48;
/** The reader's own turn waits until they have seen what it answers. */
const REST = 700;
/** Pictures that are fetched before they are needed. */
const AHEAD = 12;

/** How the service calls what is deleted. */
const STORY = 2;
/** So many stories are worth offering. */
const ENOUGH = 3;

interface Pending {
  wait: number;
  then: () => void;
}

/** A story while it is read: it goes on by itself or by a tap, until it is the reader's turn. */
export class WechatRoundModel extends PageModel {
  readonly storyId: string;
  readonly progress: StoryProgress;
  @observableRef accessor detail: StoryDetail | undefined;
  @observableRef accessor businessModel: RoundBusinessModel | undefined;
  /** Nothing has arrived that can be read. */
  @observable accessor hasFailed = false;
  /** Why the story can't be read and never will be. */
  @observable accessor refusal = '';
  /** What was read, oldest first. */
  @observableRef accessor itemList: readonly Played[] = [];
  /** Somebody is about to say this. */
  @observableRef accessor coming: Round | undefined;
  /** The reader chooses or says their line. */
  @observable accessor isMyTurn = false;
  @observable accessor isFinished = false;
  /** Where the whole story stands there at once: the round that is being looked at. */
  @observableRef accessor inSight: Round | undefined;
  /** The first taps are shown. */
  @observable accessor isFirstOpen = false;
  @observableRef accessor freeChats: StoryFreeChats['list'] = {};
  /** The reader has stopped at a round, and talks with somebody. */
  @observableRef accessor talk: { round: Round; who: RoleInfoModel } | undefined;
  @observableRef accessor storyEndModel: StoryEndWidgetModel | undefined;
  readonly voices = new StoryVoices(() => this);
  readonly pictures = new StoryPictures(this);
  /** What somebody may like who leaves their first story. */
  private recommendStories: readonly HomeCategoryItemModel[] = [];
  /** Something else lies over the story: it waits. */
  private isHeld = false;
  private pending?: Pending;
  private stopWaiting = () => {};
  private readonly opened = Date.now();
  private startProgress = 0;

  constructor(readonly param: StoryParam) {
    super();
    this.storyId = param.id;
    this.progress = new StoryProgress(param.id);
    this.own(() => this.leave());
    this.own(
      reaction(
        () => connectivity.online,
        online => online && void this.progress.tell(),
      ),
    );
    this.own(() => this.voices.player.stop());
    const ahead = new PicturesAhead();
    this.own(() => ahead.want([]));
    this.own(
      reaction(
        () => this.picturesAhead,
        pictures => ahead.want(pictures),
      ),
    );
    this.own(
      reaction(
        () => this.isFinished,
        isFinished => isFinished && this.meetTheEnd(),
      ),
    );
    void this.open();
  }

  get storyName() {
    return this.detail?.title || this.param.name || '';
  }
  get cover() {
    return this.detail?.cover || this.param.picture || this.param.background || '';
  }
  get isReady() {
    return this.businessModel !== undefined;
  }
  get isAuthor() {
    return this.detail !== undefined && this.detail.authorId === userInfoManager.userInfoModel.uid;
  }

  /** All of it stands there at once: for whoever wrote it, and where the story wants it so. */
  @computed get isWhole() {
    const { detail, businessModel, isAuthor } = this;
    return isAuthor || (detail?.playMode !== '0' && !businessModel?.allItemList.every(isChoice));
  }

  /** Of the whole story, so many rounds follow the one that is being looked at. */
  get unreadCount() {
    return this.itemList.length - 1 - this.itemList.findIndex(({ round }) => round === this.here);
  }

  open = async () => {
    const { storyId, progress } = this;
    this.hasFailed = false;
    // Whoever has read here before goes on at once.
    const isKnown = progress.read.length > 0;
    const elsewhere = progress.catchUp();
    const [rounds, told] = await Promise.all([
      Networking.getRoundData({ storyId }),
      Networking.getStoryDetail({ storyId }),
    ]);
    if (this.closed) return;
    const { detail } = told.data;
    const business = new RoundBusinessModel(rounds.data, detail?.roleInfo ?? []);
    if (!rounds.success || !told.success || !detail || !business.allItemList.length) {
      const no = [rounds, told].find(
        ({ success, code }) => !success && code !== codes.unreachable && code !== codes.failed,
      );
      this.refusal = no?.msg ?? '';
      this.hasFailed = true;
      return;
    }
    if (!isKnown) await elsewhere;
    if (this.closed) return;
    runInAction(() => {
      this.detail = detail;
      this.businessModel = business;
      this.startProgress = progress.readProgress = detail.process;
      this.isFirstOpen = detail.isFirst && !told.fromCache && !progress.read.length;
      this.resume();
    });
    SensorsUtil.reportStoryReaderPageLoadingLoadComplete(detail.title, this.param.source ?? '首页', detail.process);
    void this.loadFreeChats();
    void this.pictures.load();
    // Once this one counts as begun, it isn't among them.
    if (this.isFirstOpen)
      this.own(
        when(
          () => progress.readProgress > 0,
          () => void this.recommend(),
        ),
      );
    if (isKnown && (await elsewhere) && !this.closed) this.resume();
  };

  /** Shows what was read, and goes on from there. */
  @action private resume() {
    const { allItemList } = this.businessModel!;
    const { read } = this.progress;
    this.stop();
    if (this.isWhole) {
      this.itemList = allItemList.map(round => ({ round }));
      this.inSight = this.businessModel!.find(read.at(-1) ?? '') ?? allItemList[0];
      this.isFinished = true;
      return;
    }
    const shownByDefault = allItemList.slice(
      0,
      allItemList.findIndex(({ isDefaultShow }) => !isDefaultShow),
    );
    const ids = [...new Set([...shownByDefault.map(({ indexId }) => indexId), ...read])];
    const rounds = [...ids].flatMap(id => this.businessModel!.find(id) ?? []);
    this.itemList = rounds.map((round, i) => ({ round, chosen: answerThatLedTo(rounds[i + 1], round) }));
    this.goOn();
    // Whoever has read to an end finds it at once.
    if (rounds.length && !this.next && !this.isAsking) this.hurry();
  }

  /** The newest round. */
  get currentItem() {
    return this.itemList.at(-1);
  }

  /** The round at which the reader is. */
  get here() {
    return this.inSight ?? this.currentItem?.round;
  }

  /** What comes after it; where the reader has to choose, nothing yet. */
  private get next() {
    const { round, chosen } = this.currentItem ?? {};
    if (!round || !isChoice(round)) return this.businessModel!.after(round);
    const { optionText, optionTarget } = round.wechatDetails;
    return chosen === undefined
      ? undefined
      : this.businessModel!.after(round, optionTarget[optionText.indexOf(chosen)]);
  }

  private get isAsking() {
    const { round, chosen } = this.currentItem ?? {};
    return round !== undefined && isChoice(round) && chosen === undefined;
  }

  /** What the reader can say now: an answer, or the one line that is theirs. */
  @computed get freelyChatItemList(): readonly string[] {
    if (!this.isMyTurn) return [];
    return this.isAsking ? this.currentItem!.round.wechatDetails.optionText : [this.next!.wechatDetails.text];
  }

  @action private goOn() {
    const { next } = this;
    if (this.isAsking || (next && isMine(next) && next.wechatDetails.text)) {
      return this.after(REST, () => {
        this.isMyTurn = true;
      });
    }
    const reading = (this.currentItem?.round.wechatDetails.text.length ?? 0) * READING;
    if (!next) {
      return this.after(Math.max(REST, reading), () => {
        this.isFinished = true;
      });
    }
    this.coming = next;
    this.after(Math.max(TYPING + Math.random() * TYPING_MORE, reading), () => {
      this.show(next);
      this.goOn();
    });
  }

  @action private show(round: Round) {
    this.coming = undefined;
    this.isMyTurn = false;
    this.itemList = [...this.itemList, { round }];
    this.progress.add(round.indexId);
  }

  /** Does something in a while, or at once when the reader taps. */
  private after(wait: number, then: () => void) {
    this.pending = { wait, then };
    if (!this.isHeld) this.stopWaiting = this.later(wait, () => this.hurry());
  }

  @action private hurry() {
    const { pending } = this;
    this.stopWaiting();
    this.pending = undefined;
    pending?.then();
  }

  /** Lets everybody read it, or nobody but whoever wrote it. */
  async changeStoryStatus() {
    const isPrivate = !this.detail!.isPrivate;
    const { success, msg } = await loading(Networking.postEditTale({ storyId: this.storyId, isPrivate }));
    if (!success) return toast(msg);
    this.detail = { ...this.detail!, isPrivate };
    new RefreshMineEvent().fire();
  }

  /** Answers whether it is gone. */
  async deleteMyWork() {
    const { success, msg } = await loading(
      Networking.postDeleteWork({ workId: this.storyId, workType: STORY }),
      S.melvoDeleting,
    );
    if (success) new RefreshMineEvent().fire();
    else toast(msg);
    return success;
  }

  @action private stop() {
    this.stopWaiting();
    this.pending = undefined;
    this.coming = undefined;
    this.isMyTurn = false;
    this.isFinished = false;
  }

  /** Waits while something else is read, and then goes on. */
  hold(isHeld: boolean) {
    if (isHeld === this.isHeld) return;
    this.isHeld = isHeld;
    this.stopWaiting();
    if (!isHeld && this.pending) this.after(this.pending.wait, this.pending.then);
  }

  /** A tap on the story: the next line is there at once. Answers false when it is the reader who has to say something. */
  tapNextRound() {
    this.isFirstOpen = false;
    this.hurry();
    return !this.isMyTurn;
  }

  /** The reader has answered, or said their line. */
  @action say(text: string) {
    this.isFirstOpen = false;
    if (!this.isMyTurn) return;
    const { round } = this.currentItem!;
    if (this.isAsking) {
      this.itemList = [...this.itemList.slice(0, -1), { round, chosen: text }];
      this.isMyTurn = false;
      const { next } = this;
      // Nobody is asked twice: not for the words to their answer, and not after a phone has died at this moment.
      if (next && isMine(next)) this.show(next);
      else if (next) this.progress.add(next.indexId);
    } else this.show(this.next!);
    this.goOn();
  }

  /** Begins anew. */
  async redoProgress() {
    const { success, msg } = await loading(Networking.postRedoProgress({ storyId: this.storyId }), S.Redoing);
    if (this.closed) return;
    if (!success) return void toast(msg);
    runInAction(() => {
      this.progress.clear();
      this.freeChats = {};
      this.resume();
    });
  }

  /** Somebody scrolls through the whole story: what they have come to counts as read. */
  look(indexId: string) {
    const { businessModel, inSight, progress } = this;
    const round = businessModel!.find(indexId);
    if (!round || round === inSight) return;
    this.inSight = round;
    const placeOf = (id: string | undefined) => businessModel!.allItemList.findIndex(one => one.indexId === id);
    if (placeOf(indexId) > placeOf(progress.read.at(-1))) progress.add(indexId);
  }

  /** The picture behind the newest round, or the one that is being looked at. */
  @computed get currentBgImage() {
    return this.pictureAt(this.coming ?? this.here);
  }

  /** The picture behind a round; where it has none, the one before goes on. With somebody in it, if they spoke there. */
  pictureAt(round: Round | undefined, who?: RoleInfoModel) {
    const { businessModel } = this;
    const rounds = this.itemList.map(item => item.round);
    const until = rounds.indexOf(round!);
    const before = [...(until < 0 ? rounds : rounds.slice(0, until)), ...(round ? [round] : [])].reverse();
    const pictured = before.filter(({ wechatDetails }) => wechatDetails.bg);
    // Where the story comes to a new place, nobody speaks yet.
    const arrival = pictured.findIndex(one => !businessModel!.speakerOf(one));
    const here = pictured.slice(0, arrival < 0 ? undefined : arrival + 1);
    const shown = (who && here.find(one => businessModel!.speakerOf(one) === who)) ?? pictured[0];
    return shown ? businessModel!.getResourceUrl(shown.wechatDetails.bg) : '';
  }

  @computed private get picturesAhead() {
    return this.businessModel?.picturesAhead(this.coming ?? this.currentItem?.round, AHEAD) ?? [];
  }

  /** Everybody who has spoken so far, whoever spoke last before the others. */
  @computed get chatCharacterList() {
    return this.speakersUntil(this.here);
  }

  speakersUntil(round: Round | undefined): readonly RoleInfoModel[] {
    const rounds = this.itemList.map(item => item.round);
    const speakers = rounds
      .slice(0, rounds.indexOf(round!) + 1)
      .flatMap(one => this.businessModel!.speakerOf(one) ?? []);
    return [...new Set(speakers.reverse())];
  }

  /** Stops at a round, where the reader is if none is named, and talks: with whoever spoke there last, unless somebody is named. */
  startTalk(round = this.here, who?: RoleInfoModel) {
    const before = round && this.freeChats[round.indexId]?.chatRecord.at(-1)?.roleId;
    const people = this.speakersUntil(round);
    const partner = who ?? people.find(({ id }) => id === before) ?? people[0];
    if (round && partner) this.talk = { round, who: partner };
  }

  endTalk = () => {
    if (this.talk) SensorsUtil.reportBacktoStory(this.storyName);
    this.talk = undefined;
    void this.loadFreeChats();
  };

  /** Shows who somebody is. */
  meet(who: RoleInfoModel) {
    SensorsUtil.reportStoriesToChatting('角色头像', this.storyName, who.name);
    return showRoleInfoStoryDialog(this, who);
  }

  private meetTheEnd() {
    const { authorId = '' } = this.detail ?? {};
    const [who] = this.speakersUntil(this.currentItem?.round);
    this.storyEndModel ??= new StoryEndWidgetModel(this.storyId, authorId, who?.id ?? '');
    this.own(() => this.storyEndModel?.close());
  }

  private async recommend() {
    await this.take(Networking.postBackRecommendStories(), stories => {
      this.recommendStories = stories.filter(({ objectId }) => objectId !== this.storyId);
    });
  }

  /**
   * Whoever leaves their first reading is offered others, once; who leaves after that may be asked how they like the app.
   * Answers whether they stay for one of these.
   */
  staysOnLeaving() {
    const stories = this.recommendStories;
    this.recommendStories = [];
    if (stories.length >= ENOUGH) {
      void showRecommendStories(stories);
      return true;
    }
    if (this.isReady && asksForReview()) return true;
    SensorsUtil.reportReadCompleteClick('退出');
    return false;
  }

  async loadFreeChats() {
    await this.take(Networking.getFreeChatList({ storyId: this.storyId }), ({ list }) => {
      this.freeChats = list;
    });
  }

  private leave() {
    const time = Date.now() - this.opened;
    const { readProgress } = this.progress;
    const { type = '' } = this.currentItem?.round ?? {};
    const kind = { default: '女主对话', default4: '旁白', option: '选项轮' }[type] ?? '主角对话';
    SensorsUtil.reportStoryQuitReaderPage(
      readProgress,
      Math.floor(time / 1000),
      readProgress - this.startProgress,
      kind,
    );
    SensorsUtil.reportStoryTime(this.storyName, String(readProgress), String(time));
    // What was read stands on the user's own page.
    new RefreshMineEvent().fire();
  }
}

/** The answer that was given where a round asked, known by what came next. */
function answerThatLedTo(next: Round | undefined, { wechatDetails: { optionText, optionTarget } }: Round) {
  return next && optionText[optionTarget.indexOf(next.indexId)];
}
