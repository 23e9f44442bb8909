/*
 * Lists, adds and deletes comments on stories, each time after the story was looked up for the
 * user. Answers aren't nested but put in one flat list with the comments, and since shown doesn't
 * tell what an answer belongs to, the order is the one sign of it.
 */
import type { Account } from '../../store/accounts';
import {
  addComment,
  answersTo,
  type Comment,
  commentFor,
  commentsOn,
  deleteComment,
  type Subject,
} from '../../store/comments';
import type { Database } from '../../store/Database';
import { pageOf } from '../../store/numbers';
import { storyFor } from '../../store/stories';
import { answers } from '../feature';

const LONGEST = 500;

const subject = (db: Database, user: Account, storyId: string): Subject => ({
  kind: 'story',
  id: Number(storyFor(db, user, storyId).id),
});

const shown = ({ id, creator, alias, avatar, text }: Comment) => ({
  id: String(id),
  userId: String(creator),
  userName: alias,
  avatar,
  content: text,
});

export const onStories = answers({
  /** Answers follow what they answer. */
  getMyCommentList({ db, user, params: { storyId, fromCommentId, ...page } }) {
    // A fromCommentId that is absent, empty or no number becomes 0, since Number gives NaN or 0
    // for these.
    const part = { ...pageOf(page), from: Number(fromCommentId) || 0 };
    return commentsOn(db, user, subject(db, user, storyId), part)
      .flatMap(comment => [comment, ...answersTo(db, user, comment)])
      .map(shown);
  },
  addComment({ db, user, params: { storyId, content } }) {
    const id = addComment(db, user, subject(db, user, storyId), { text: content, longest: LONGEST });
    return { id: String(id) };
  },
  deleteComment({ db, user, params }) {
    const comment = commentFor(db, user, 'story', params.commentId);
    // The story is found by the comment's own target, not by the request, and its creator is
    // handed on as a number.
    deleteComment(db, user, comment, Number(storyFor(db, user, comment.target).creator));
  },
});
