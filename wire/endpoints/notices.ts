// What greets the user at start.
import { post, reads, whenPresent } from '../endpoint';
import { anything, text } from '../fields';

export const notices = {
  postHomePagePopUps: post(
    '/base/new_index/homepagePopUps',
    { popupsType: whenPresent(text), popupsSource: whenPresent(text) },
    anything,
    reads,
  ),
  postPopUpsRecord: post('/base/new_index/popUpsRecord', { popupsType: text, popupsInfo: whenPresent(anything) }),
  postPopUpsLink: post('/base/new_index/popUpsLink', {}, anything, reads),
};
