// What greets the user at start.
import { post, reads, whenPresent } from '../endpoint';
import { list, text } from '../fields';
import { JumpLinkModel, PopupModel, PopupsInfo } from '../records/notices';

/**
 * When asking for popups, a type or source that holds nothing is left out of the request.
 * `postPopUpsRecord` takes its `popupsType` as plain text, so even an empty one is sent there.
 */
export const notices = {
  postHomePagePopUps: post(
    '/base/new_index/homepagePopUps',
    { popupsType: whenPresent(text), popupsSource: whenPresent(text) },
    list(PopupModel),
    reads,
  ),
  postPopUpsRecord: post('/base/new_index/popUpsRecord', { popupsType: text, popupsInfo: whenPresent(PopupsInfo) }),
  postPopUpsLink: post('/base/new_index/popUpsLink', {}, list(JumpLinkModel)),
};
