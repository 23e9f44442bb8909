// Comments on characters and stories.
import { fixed, orNull, pages, post, reads } from '../endpoint';
import { anything, bit, int, named, text, words } from '../fields';

export const comments = {
  postRoleCommentList: post('/base/roleComment/list', { roleId: text, ...pages(10) }, anything, reads),
  postRoleComment: post('/base/roleComment/comment', {
    roleId: text,
    commentType: fixed(int, 0),
    commentContent: words,
  }),
  postRoleCommentReply: post('/base/roleComment/reply', {
    roleId: text,
    replyCommentId: text,
    commentType: fixed(int, 0),
    commentContent: words,
  }),
  postRoleCommentDelete: post('/base/roleComment/delete', { commentId: text, roleId: text }),
  postRoleCommentLike: post('/base/roleComment/like', { commentId: text, like: named('action_type', bit) }),
  postRoleCommentTop: post('/base/roleComment/top', { roleId: text, commentId: text, pin: named('action_type', bit) }),
  getMyCommentList: post(
    '/base/comment/getCommentList',
    { storyId: text, pageSize: fixed(int, 20), fromCommentId: orNull(text), page: int },
    anything,
    reads,
  ),
  addComment: post('/base/comment/addComment', { storyId: text, content: words }),
  deleteComment: post('/base/comment/deleteComment', { storyId: text, commentId: text }),
};
