/*
 * Keeps the people on a following or follower page and carries out follow and unfollow. The chosen
 * kind steers both the loading and the follow request, so it has to be set before the list is
 * refreshed.
 */
import { action, observable } from 'mobx';
import { PagedList, toast } from '#/kit';
import { PageModel } from '#/nav';
import type { FollowItemModel } from '#wire';
import { Networking } from './calls';

/** How the server calls the two kinds that can be followed. */
export const CHARACTER = 1;
/**
 * Zero is falsy, so compare with the constant and never test a kind for truth.
 */
export const CREATOR = 0;

export class FollowModel extends PageModel {
  @observable accessor targetType = CHARACTER;
  readonly followList = new PagedList<FollowItemModel>({ id: ({ followedId }) => followedId, load: () => this.load() });

  constructor(readonly type: 'following' | 'follower') {
    super();
    // Loading followers doesn't use the kind, but follow() sends it and the page draws its rows by
    // it.
    if (type === 'follower') this.targetType = CREATOR;
  }

  @action changeFollowingType(targetType: number) {
    if (targetType === this.targetType) return;
    this.targetType = targetType;
    // Emptied first, so that no rows of the old kind stand under the new tab.
    this.followList.clear();
    void this.followList.refresh();
  }

  async follow({ followedId: targetId }: FollowItemModel, follow: boolean) {
    const { targetType } = this;
    const { success, msg } = follow
      ? await Networking.postFollowSomeOne({ targetId, targetType })
      : await Networking.postUnFollowSomeOne({ targetId });
    // Whether somebody is followed is part of the loaded rows, so they are fetched again.
    if (success) void this.followList.refresh();
    else toast(msg);
    return success;
  }

  /** The server answers with everybody at once. */
  private async load() {
    const { success, data } =
      this.type === 'follower'
        ? await Networking.getFansList()
        : await Networking.getFollowList({ targetType: this.targetType });
    return success ? { items: data, more: false } : undefined;
  }
}
