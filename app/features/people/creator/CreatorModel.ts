/*
 * Loads and keeps what the sheet and the page show of one creator. The constructor asks for the
 * card, and each RefreshMineEvent, such as `follow` fires, asks again. Both the answer and a
 * `newer` card go through `learn`.
 */
import { action, computed, observable, observableRef } from 'mobx';
import { EventBusUtils, RefreshMineEvent } from '#/events';
import type { PagedList } from '#/kit';
import { PageModel } from '#/nav';
import { userInfoManager } from '#/session';
import type { CreatorInfo, CreatorSheetInfo, Somebody } from '#wire';
import { Networking } from '../calls';
import { opens, type Work, worksBy } from './works';

/** Somebody who makes characters and stories. */
export class CreatorModel extends PageModel {
  @observableRef accessor info: CreatorInfo | undefined;
  /** Some of what they made. */
  @observableRef accessor workData: readonly Work[] = [];
  @observable accessor isLoading = true;
  /** Why there is nothing to show. */
  @observable accessor failure = '';
  readonly character: PagedList<Work>;
  readonly story: PagedList<Work>;

  constructor(private known: Somebody) {
    super();
    this.character = worksBy(known.id, 'character');
    this.story = worksBy(known.id, 'story');
    void this.requestSheetData();
    // Their numbers change with whom the user follows.
    this.own(EventBusUtils.on(RefreshMineEvent, () => this.requestSheetData()));
  }

  /**
   * `||` lets an empty loaded name or picture fall back too: with "Odessa" known and '' loaded,
   * the name stays "Odessa".
   */
  @computed get who(): Somebody {
    const { id, name, picture } = this.known;
    return { id, name: this.info?.name || name, picture: this.info?.picture || picture };
  }
  get isMyself() {
    return this.known.id === userInfoManager.userInfoModel.uid;
  }
  /**
   * True only when `info` is there, which the header relies on when it reads `info!.isFollowed`.
   */
  get canFollow() {
    return this.info?.userState === 1 && !this.isMyself;
  }

  /** Asks for everything once more. */
  async retry() {
    await Promise.all([this.requestSheetData(), this.character.refresh(), this.story.refresh()]);
  }

  private async requestSheetData() {
    // A card that comes after the model was closed is ignored.
    const newer = (card: CreatorSheetInfo) => this.closed || this.learn(card);
    const { success, msg } = await this.take(
      Networking.postCreatorSheetInfo({ targetUid: this.known.id }, { newer }),
      card => this.learn(card),
    );
    this.failure = success ? '' : msg;
    this.isLoading = false;
  }

  /**
   * One action sets both fields, so no observer sees new info beside old works. Works whose link
   * leads nowhere are dropped.
   */
  @action private learn({ userInfo, workData }: CreatorSheetInfo) {
    this.info = userInfo;
    this.workData = workData.filter(opens);
  }
}
