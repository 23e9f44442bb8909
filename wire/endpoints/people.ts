// Pages of characters and of those who made them; following, blocking, reporting.
import { byDefault, get, orNull, pages, post, reads, readsOften, whenPresent } from '../endpoint';
import { int, list, maybe, named, record, text } from '../fields';
import { RoleInfo } from '../records/character';
import {
  BlockAccountItemJsonModel,
  CreatorSheetInfo,
  CreatorWorks,
  FollowItemModel,
  RoleInfoPageBean,
} from '../records/people';
import { PreferOptions } from '../records/user';

/**
 * Sent with the lists of followed and of blocked accounts; without a type from the caller,
 * `target_type` goes out as 0. The list of fans takes no type.
 */
const ofType = { targetType: byDefault(int, 0) };

/** Who is followed or blocked. */
const target = { targetId: text, targetType: byDefault(int, 0) };

/**
 * Following and blocking send a type beside the id, but undoing either sends the id alone. In
 * `postReportSource` the optional values differ: a missing `commentId` or `objectId` is still
 * sent, as null, while a missing `sourceType` is left out altogether. `getStoryCharacterDetail`
 * gives `roleInfo` as undefined when it arrives empty, so check it before use; `title` is then
 * still a text. In `postCreatorSheetInfo` the spread comes after `kind`, so a `kind` set in
 * `readsOften` would win.
 */
export const people = {
  getRoleInfoPage: post('/base/aiChat/rolePageInfo', { roleId: text }, RoleInfoPageBean, reads),
  /** What a push is about. */
  getStoryCharacterDetail: get(
    '/base/newIndex/detail',
    { type: text, id: text },
    record({ title: text, roleInfo: maybe(RoleInfo) }),
    reads,
  ),
  postCreatorWorkList: post(
    '/user/Index/userWorkData',
    { targetUid: text, workType: int, ...pages(10) },
    CreatorWorks,
    reads,
  ),
  postCreatorSheetInfo: post('/user/Index/userInfoPop', { targetUid: text }, CreatorSheetInfo, {
    kind: 'cached',
    ...readsOften,
  }),
  postFollowSomeOne: post('/user/Relation/follow', target),
  postUnFollowSomeOne: post('/user/Relation/unfollow', { targetId: text }),
  getFollowList: get('/user/Relation/getFollowList', ofType, list(FollowItemModel), reads),
  getFansList: get('/user/Relation/getFansList', {}, list(FollowItemModel), reads),
  postBlockUser: post('/user/Relation/blockUser', target),
  postUnBlockUser: post('/user/Relation/unblockUser', { targetId: text }),
  getBlockUserList: get('/user/Relation/getBlockList', ofType, list(BlockAccountItemJsonModel), reads),
  postReportSource: post('/base/new_index/reportSource', {
    sourceId: text,
    sourceName: text,
    reportReason: text,
    commentId: orNull(text),
    /** What exactly is reported, such as one message of a chat. Then `sourceType` is 7. */
    objectId: orNull(named('obj_id', text)),
    sourceType: whenPresent(int),
  }),
  postPostReport: post('/base/newIndex/reportSource', { sourceId: text, reportReason: text }),
  getReportType: get('/base/AiChat/reportType', {}, record({ list: list(PreferOptions) }), readsOften),
};
