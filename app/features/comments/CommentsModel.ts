import { action, observable } from 'mobx';
import { report } from '#/features/people';
import { PagedList, toast } from '#/kit';
import { PageModel } from '#/nav';
import type { BaseAnalysisModel } from '#/net';
import { Marks, userInfoManager } from '#/session';
import { loadFonts } from '#/texts';
import type { NewComment } from '#wire';
import { draftAbout } from './Draft';
import { S } from './texts';

/** A comment on anything. Not everywhere is everything known, and not everywhere can one answer, like and pin. */
export interface Comment {
  id: string;
  userId: string;
  userName: string;
  avatar: string;
  content: string;
  time?: string;
  ipLocation?: string;
  /** The comment that it answers. */
  parentId?: string;
  replies?: readonly Comment[];
  isTop?: boolean;
  isLike?: boolean;
  likeCount?: number;
}

/** What the user likes. */
export const likes = new Marks();

/** What people say about something, and what the user wants to say. */
export abstract class CommentsModel extends PageModel {
  readonly list = new PagedList<Comment>({ load: page => this.load(page), id: ({ id }) => id });
  readonly draft: ReturnType<typeof draftAbout>;
  @observable accessor total = 0;
  @observable accessor isSending = false;
  /** The comment that was just sent. */
  written = '';
  /** Who made what is talked about, where they may do more than others. */
  @observable accessor maker = '';

  /** `subject` is the id of what is talked about. */
  constructor(
    readonly subject: string,
    /** How many letters a comment may have. */
    readonly longest: number,
  ) {
    super();
    this.draft = draftAbout(subject);
    // People write in all languages.
    void loadFonts();
  }

  /** Answers what the service says where it refuses. */
  protected abstract fetch(page: number): Promise<readonly Comment[] | string | undefined>;
  protected abstract write(text: string, answered?: Comment): Promise<BaseAnalysisModel<NewComment>>;
  protected abstract delete(comment: Comment): Promise<BaseAnalysisModel>;
  /** Where there is none of these, the rows don't offer it. */
  reply?(comment: Comment): void;
  like?(comment: Comment): Promise<void>;
  pin?(comment: Comment): Promise<void>;

  private async load(page: number) {
    const items = await this.fetch(page);
    return typeof items === 'object' ? { items: [...items], more: true } : items;
  }

  isMine({ userId }: Comment) {
    return userId === userInfoManager.userInfoModel.uid;
  }
  get isMaker() {
    return this.maker === userInfoManager.userInfoModel.uid;
  }
  isLiked({ id, isLike = false }: Comment) {
    return likes.has(id, isLike);
  }
  likeCount(comment: Comment) {
    return (comment.likeCount ?? 0) + Number(this.isLiked(comment)) - Number(comment.isLike ?? false);
  }

  /** The words stay in the field until the service has them. */
  async send() {
    const { draft } = this;
    const { text, answered } = draft;
    const content = text.trim();
    if (!content) return toast(S.melvoPleaseInputMessage);
    const meant = answered && text.includes(`@${answered.userName}`) ? answered : undefined;
    this.isSending = true;
    const { success, msg, data } = await this.write(content, meant);
    this.isSending = false;
    if (!success) return toast(msg);
    const { uid: userId, alias: userName, avatar } = userInfoManager.userInfoModel;
    this.add({ ...data, userId, userName, avatar, content, parentId: meant && (meant.parentId || meant.id) });
    if (draft.text === text) draft.text = '';
    draft.answered = undefined;
  }

  @action private add(comment: Comment) {
    const { list } = this;
    this.written = comment.id;
    // A first page that is still on its way may not know it yet.
    if (list.state === 'loading') void list.refresh();
    list.change(comments => {
      if (comment.parentId)
        return comments.map(other =>
          other.id === comment.parentId ? { ...other, replies: [...(other.replies ?? []), comment] } : other,
        );
      const pinned = comments.filter(({ isTop }) => isTop);
      return [...pinned, comment, ...comments.filter(({ isTop }) => !isTop)];
    });
    this.total++;
  }

  async remove(comment: Comment) {
    const { success, msg } = await this.delete(comment);
    if (success) this.forget(comment);
    else toast(msg);
  }

  @action private forget({ id, replies = [] }: Comment) {
    const others = (comments: readonly Comment[]) => comments.filter(other => other.id !== id);
    this.list.change(comments => others(comments).map(one => ({ ...one, replies: others(one.replies ?? []) })));
    this.total -= 1 + replies.length;
  }

  async report({ id: commentId }: Comment) {
    await report({ id: this.subject }, { commentId });
  }
}
