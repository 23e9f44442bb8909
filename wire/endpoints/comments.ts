// Comments on characters and stories, and the posts of the community.
import { byDefault, fixed, orNull, pages, post, reads } from '../endpoint';
import { anything, bit, either, int, named, record, text, words } from '../fields';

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

  sendCommunityPost: post('/user/community/sendPost', {
    title: words,
    postType: int,
    isPublic: bit,
    /** The story or character that is shared. */
    relatedId: text,
    content: record({
      background: text,
      avatar: text,
      artCover: named('artCover', text),
      nickname: text,
      detail: anything,
    }),
    actionType: byDefault(int, 0),
  }),
  getCommunityMyPostList: post(
    '/user/community/myPostList',
    { page: fixed(int, 1), pageSize: fixed(int, 10) },
    anything,
    reads,
  ),
  getPostDetail: post('/user/community/postDetail', { postId: text }, anything, reads),
  postCommunityEditPost: post('/user/community/editPost', { postId: text, isPublic: byDefault(bit, false) }),
  postCommunityDeletePost: post('/user/community/deletedPost', { postId: text }),
  postLikePost: post('/user/community/likePost', {
    postId: text,
    like: named('action_type', either('like', 'dislike')),
  }),

  getCommunityCommentList: post(
    '/user/community/commentList',
    { postId: text, fromCommentId: text, ...pages(20) },
    anything,
    reads,
  ),
  sendCommunityCommentPost: post('/user/community/commentPost', { postId: text, commentContent: words }),
  communityDeleteComment: post('/user/community/deletedComment', { postId: text, commentId: text }),
};
