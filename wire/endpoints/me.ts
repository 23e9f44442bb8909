// The user’s own page.
import { fixed, get, post, reads } from '../endpoint';
import { file, int, list, record, text } from '../fields';
import { CharactersItemModel } from '../records/create-character';

/**
 * Callers of `getWorkList` choose only `workType`: page 1 and size 1000 are fixed, so it asks for
 * everything at once. A `workData` that is no list reads as an empty one.
 */
export const me = {
  uploadAvatar: post('/user/index/uploadAvatar', { file }, record({ avatarUrl: text }), { kind: 'upload' }),
  /** `workType`: "1" characters, "2" stories. */
  getWorkList: get(
    '/admin/work/list',
    { workType: text, page: fixed(int, 1), pageSize: fixed(int, 1000) },
    record({ workData: list(CharactersItemModel) }),
    reads,
  ),
};
