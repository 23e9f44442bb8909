/*
 * Holds the people the user follows, split by kind, and their followers, and reads these lists
 * again whenever RefreshMineEvent fires, as it does after a block or unblock.
 */
import { EventBusUtils, RefreshMineEvent } from '#/events';
import { PageModel } from '#/nav';
import { targetTypes } from '#wire';
import { Networking } from './calls';
import { everybody } from './everybody';

/** Whom the user follows, and who follows them. */
export class FollowModel extends PageModel {
  readonly character = everybody(() => Networking.getFollowList({ targetType: targetTypes.character }));
  readonly creator = everybody(() => Networking.getFollowList({ targetType: targetTypes.creator }));
  readonly followers = everybody(() => Networking.getFansList());

  constructor() {
    super();
    this.own(EventBusUtils.on(RefreshMineEvent, () => this.refresh()));
  }

  private refresh() {
    // A list that is loading already is skipped, so the event starts no second request for it.
    for (const list of [this.character, this.creator, this.followers])
      if (list.state !== 'loading') void list.refresh();
  }
}
