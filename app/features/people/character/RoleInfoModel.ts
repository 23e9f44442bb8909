import { observableRef } from 'mobx';
import { leadsTo } from '#/features/links';
import { PageModel } from '#/nav';
import type { RoleInfoEntityBean, Somebody, StoryInfoEntityBean } from '#wire';
import { Networking } from '../calls';

/** A character, and the stories in which they are. */
export class RoleInfoModel extends PageModel {
  @observableRef accessor roleInfo: RoleInfoEntityBean | undefined;
  @observableRef accessor storyList: readonly StoryInfoEntityBean[] = [];
  /** Why there is nothing to show. */
  @observableRef accessor failure = '';

  constructor(private known: Somebody) {
    super();
    void this.load();
  }

  /** What the opener knew stands until more is there. */
  get who(): Somebody {
    return { ...this.known, ...this.roleInfo, background: this.known.background || this.roleInfo?.background };
  }

  async load() {
    this.failure = '';
    const { success, msg } = await this.take(
      Networking.getRoleInfoPage({ roleId: this.known.id }),
      ({ roleInfo, storyList }) => {
        this.roleInfo = roleInfo;
        this.storyList = storyList.filter(story => leadsTo('story', story));
      },
    );
    if (!success) this.failure = msg;
  }
}
