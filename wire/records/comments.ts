import { bit, int, list, named, type Read, record, text, words } from '../fields';

const written = { id: named('comment_id', text), userId: text, userName: words, avatar: text };

const onCharacter = {
  ...written,
  content: named('comment_content', words),
  /** The comment that it answers. */
  parentId: named('parent_comment_id', text),
  /** When it was written, ready to show. */
  time: named('comment_time', words),
  ipLocation: words,
  isTop: bit,
  isLike: bit,
  likeCount: int,
};

/** A comment on a character, with what was answered. */
export const ListElement = record({
  ...onCharacter,
  replies: named('child_comment_list', list(record(onCharacter))),
});
export type ListElement = Read<typeof ListElement>;

export const CommentData = record({ list: list(ListElement), totalCount: int });
export type CommentData = Read<typeof CommentData>;

/** A comment on something to read. */
export const CommentListModelBean = record({ ...written, content: words });
export type CommentListModelBean = Read<typeof CommentListModelBean>;

/** What the service adds to a comment that was just written. */
export const NewComment = record({ id: named('comment_id', text), time: named('comment_time', words) });
export type NewComment = Read<typeof NewComment>;
