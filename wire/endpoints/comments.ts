// Comments on characters and stories.
import { fixed, orNull, pages, post, reads } from '../endpoint';
import { bit, int, list, named, text, words } from '../fields';
import { CommentData, CommentListModelBean, NewComment } from '../records/comments';

/**
 * Keeps two families of comments apart: those under `/base/roleComment` belong to a `roleId`,
 * those under `/base/comment` to a `storyId`. New comments and replies in both are read as
 * `NewComment`, but the lists have different shapes, `CommentData` for characters and a plain list
 * for stories. Liking and pinning both use the name `action_type`, so the path decides what the
 * bit means. A reply differs from a comment by its `replyCommentId`.
 */
export const comments = {
  postRoleCommentList: post('/base/roleComment/list', { roleId: text, ...pages(10) }, CommentData, reads),
  postRoleComment: post(
    '/base/roleComment/comment',
    { roleId: text, commentType: fixed(int, 0), commentContent: words },
    NewComment,
  ),
  postRoleCommentReply: post(
    '/base/roleComment/reply',
    { roleId: text, replyCommentId: text, commentType: fixed(int, 0), commentContent: words },
    NewComment,
  ),
  postRoleCommentDelete: post('/base/roleComment/delete', { commentId: text, roleId: text }),
  postRoleCommentLike: post('/base/roleComment/like', { commentId: text, like: named('action_type', bit) }),
  postRoleCommentTop: post('/base/roleComment/top', { roleId: text, commentId: text, pin: named('action_type', bit) }),
  getMyCommentList: post(
    '/base/comment/getCommentList',
    { storyId: text, pageSize: fixed(int, 20), fromCommentId: orNull(text), page: int },
    list(CommentListModelBean),
    reads,
  ),
  addComment: post('/base/comment/addComment', { storyId: text, content: words }, NewComment),
  deleteComment: post('/base/comment/deleteComment', { storyId: text, commentId: text }),
};
