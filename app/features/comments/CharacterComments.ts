/*
 * Fills in the general comments model for a character: which calls fetch, write, delete, like and
 * pin, and what is reported. The first fetch also starts loading the character, whose maker is
 * then used to count fans. Likes show before the server agrees, pins only afterwards.
 */
import { action, observableRef } from 'mobx';
import { EventBusUtils, RefreshMineEvent } from '#/events';
import { toast } from '#/kit';
import { refusalOf } from '#/net';
import type { CreatorSheetInfo, RoleInfoEntityBean, Somebody } from '#wire';
import { type Comment, CommentsModel, likes } from './CommentsModel';
import { Networking } from './calls';
import { SensorsUtil } from './reports';

const LONGEST = 200;

/** What people say about a character. */
export class CharacterComments extends CommentsModel {
  @observableRef accessor role: RoleInfoEntityBean | undefined;
  /** How many follow the characters of whoever made them. */
  @observableRef accessor fansCount = '0';

  constructor(private known: Somebody) {
    super(known.id, LONGEST);
    SensorsUtil.reportCharacterCommentPageShow(known.id);
    // Following somebody counts at once.
    this.own(EventBusUtils.on(RefreshMineEvent, () => void this.countFans()));
  }

  /** What the opener knew stands until more is there. */
  get who(): Somebody {
    // The server's fields replace the opener's, except the background, where the opener's wins
    // unless it is empty.
    return { ...this.known, ...this.role, background: this.known.background || this.role?.background };
  }

  private async getRoleInfo() {
    const answer = await this.take(Networking.getRoleInfoPage({ roleId: this.subject }), ({ roleInfo }) => {
      this.role = roleInfo;
      this.maker = roleInfo?.authorId ?? '';
    });
    // Why somebody isn't there stands in the list.
    if (!answer.data.roleInfo) return refusalOf(answer) ? undefined : toast(answer.msg);
    // Has to come after the answer, which sets the maker that countFans needs.
    await this.countFans();
  }

  private async countFans() {
    // The refresh event can arrive before the maker is known; there is nobody to count for yet.
    if (!this.maker) return;
    const newer = ({ userInfo }: CreatorSheetInfo) => {
      this.fansCount = userInfo?.roleFansCount ?? '0';
    };
    await this.take(Networking.postCreatorSheetInfo({ targetUid: this.maker }, { newer }), newer);
  }

  protected async fetch(page: number) {
    // Not awaited, so comments don't wait for the character. While role is still missing, the next
    // fetch asks again.
    if (!this.role) void this.getRoleInfo();
    const answer = await Networking.postRoleCommentList({ roleId: this.subject, page });
    if (!answer.success) return refusalOf(answer);
    this.total = answer.data.totalCount;
    return answer.data.list;
  }
  protected write(commentContent: string, answered?: Comment) {
    const comment = { roleId: this.subject, commentContent };
    // Replies hang on the top comment: answering comment 7 under comment 3 sends 3, and answering
    // 3 itself sends 3 too.
    return answered
      ? Networking.postRoleCommentReply({ ...comment, replyCommentId: answered.parentId || answered.id })
      : Networking.postRoleComment(comment);
  }
  protected delete({ id: commentId }: Comment) {
    return Networking.postRoleCommentDelete({ roleId: this.subject, commentId });
  }

  @action override reply(comment: Comment) {
    SensorsUtil.reportCharacterCommentClickReply(comment.id);
    const { draft } = this;
    // Whoever has begun to write answers with that.
    const begun = draft.answered ? draft.text.replace(`@${draft.answered.userName} `, '') : draft.text;
    draft.text = `@${comment.userName} ${begun}`;
    draft.answered = { ...comment };
  }

  /** Shows at once, and is taken back where the service didn't agree. */
  override async like(comment: Comment) {
    const like = !this.isLiked(comment);
    likes.set(comment.id, like);
    const { success, msg } = await Networking.postRoleCommentLike({ commentId: comment.id, like });
    if (success) return;
    // Puts back the opposite of what was tried.
    likes.set(comment.id, !like);
    toast(msg);
  }

  override async pin({ id: commentId, isTop }: Comment) {
    const pin = !isTop;
    if (pin) SensorsUtil.reportCharacterCommentClickPin(commentId);
    else SensorsUtil.reportCharacterCommentClickCancelPin(commentId);
    const { success, msg } = await Networking.postRoleCommentTop({ roleId: this.subject, commentId, pin });
    if (!success) return toast(msg);
    // Changes the list in place of a reload, and only once the server has agreed.
    this.list.change(comments => {
      const pinned = comments.map(one => (one.id === commentId ? { ...one, isTop: pin } : one));
      // Pinned ones come first; equal ones give 0 and keep their order, as the sort is stable. It
      // sorts the new array from map, not the one handed in.
      return pinned.sort((one, other) => Number(!!other.isTop) - Number(!!one.isTop));
    });
  }

  override report(comment: Comment) {
    SensorsUtil.reportCharacterCommentClickReport(comment.id);
    return super.report(comment);
  }
}
