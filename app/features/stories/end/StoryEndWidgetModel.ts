/*
 * Holds the state behind the end of a story: its author, its like data and the story to follow.
 * The constructor starts three independent requests, so each field fills whenever its own answer
 * comes and a view must cope with the empty starting values. Likes live partly in `info` and
 * partly in the shared `likes` marks, which the getters combine.
 */
import { observable, observableRef } from 'mobx';
import { openStoryComments } from '#/features/comments';
import { toast } from '#/kit';
import { PageModel } from '#/nav';
import { Marks } from '#/session';
import { type CreatorInfo, StoryEndInfo } from '#wire';
import { Networking } from '../calls';
import { SensorsUtil } from '../reports';

/**
 * Shared by all instances in this module, so a like outlives the model that set it.
 */
const likes = new Marks();

/** What stands below a story that has ended: who wrote it, and how others liked it. */
export class StoryEndWidgetModel extends PageModel {
  @observableRef accessor author: CreatorInfo | undefined;
  @observableRef accessor info: StoryEndInfo = StoryEndInfo.blank;
  /** The story to go on with; none where there is nothing else. */
  @observable accessor nextStoryId = '';
  @observable accessor nextStoryCover = '';

  constructor(
    private readonly storyId: string,
    authorId: string,
    roleId: string,
  ) {
    super();
    void this.refresh();
    void this.take(Networking.postCreatorSheetInfo({ targetUid: authorId }), ({ userInfo }) => {
      this.author = userInfo;
    });
    void this.take(Networking.getNextStory({ roleId }), ({ recommendStory }) => {
      // With no recommendation, or the same story again, both `nextStory` fields stay empty.
      if (!recommendStory || recommendStory.id === storyId) return;
      this.nextStoryId = recommendStory.id;
      this.nextStoryCover = recommendStory.cover;
    });
  }

  refresh() {
    const learn = (info: StoryEndInfo) => {
      this.info = info;
    };
    return this.take(Networking.getStoryEndInfo({ storyId: this.storyId }, { newer: learn }), learn);
  }

  get isLiked() {
    return likes.has(this.storyId, this.info.likedStatus);
  }
  get likedCount() {
    // Takes the service's own flag out and puts the current one in: 12 likes with `likedStatus`
    // false become 13 after a tap, and a refresh bringing 13 with true still gives 13 + 1 - 1 =
    // 13.
    return this.info.likedCount + Number(this.isLiked) - Number(this.info.likedStatus);
  }

  /** Shows at once; what the service doesn't take is taken back. */
  async likeStory() {
    // Fixed before the mark changes, since `isLiked` reads differently afterwards and the rollback
    // needs the old value.
    const like = !this.isLiked;
    SensorsUtil.reportReadCompleteClick('点赞');
    likes.set(this.storyId, like);
    const { success, msg } = await Networking.postLikedStory({ storyId: this.storyId, like });
    if (success) return;
    likes.set(this.storyId, !like);
    toast(msg);
  }

  async showComments() {
    SensorsUtil.reportReadCompleteClick('评论');
    await openStoryComments({ id: this.storyId });
    await this.refresh();
  }
}
