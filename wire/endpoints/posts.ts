// The posts of the community, and works that fans made of a character.
import { byDefault, fixed, get, pages, post, reads } from '../endpoint';
import { anything, bit, either, int, named, record, text, words } from '../fields';

/**
 * Shared by creating and editing a work, which differ only in the `creationId` that editing adds.
 * A field added here reaches both requests. The four texts are `words`, so a topic that reads
 * "null" is sent as written, and `isPrivate` travels as 1 or 0.
 */
const work = { topic: words, introduction: words, initialMessage: words, description: words, isPrivate: bit };

/**
 * Take care with `postCommunityEditPost`: `isPublic` defaults to false, so an edit that doesn't
 * mention it sends `is_public` 0 even for a post that was public. Inside `content`, `artCover`
 * keeps its camelCase key by being named, while its neighbours follow the snake_case rule; parts
 * of `content` left undefined are not sent. `like` and `use` are booleans for the caller but
 * travel as `action_type`: "like" or "dislike", "use" or "cancel".
 */
export const posts = {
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
  getRoleRecreateList: get('/base/roleCreation/list', { roleId: text, type: text, ...pages(10) }, anything, reads),
  postRoleRecreate: post('/base/roleCreation/create', { roleId: text, ...work }),
  postEditRoleRecreate: post('/base/roleCreation/edit', { roleId: text, creationId: text, ...work }),
  postUseRoleRecreate: post('/base/roleCreation/use', {
    roleId: text,
    creationId: text,
    use: named('action_type', either('use', 'cancel')),
  }),
  postDeleteRoleRecreate: post('/base/roleCreation/delete', { roleId: text, creationId: text }),
};
