// The user’s own page.
import { fixed, get, post, reads } from '../endpoint';
import { anything, file, int, record, text } from '../fields';

export const me = {
  uploadAvatar: post('/user/index/uploadAvatar', { file }, record({ avatarUrl: text }), { kind: 'upload' }),
  /** `workType`: "1" characters, "2" stories. */
  getWorkList: get(
    '/admin/work/list',
    { workType: text, page: fixed(int, 1), pageSize: fixed(int, 1000) },
    anything,
    reads,
  ),
};
