/*
 * Reads and stores content_restriction, the one option that is accepted here. A minor gets false
 * whatever is stored, and is refused when trying to turn it on.
 */
import { refuse, refuseChoice } from '../../core/refusal';
import { isMinor } from '../../store/meeting';
import { setSetting, setting } from '../../store/settings';
import { answers } from '../feature';
import { say } from './texts';

export const settingAnswers = answers({
  /** Nothing until the user has said it. */
  getUserSetting({ db, user }) {
    const said = setting(db, user.uid, 'content_restriction');
    return { contentRestriction: isMinor(user) ? false : said === undefined ? undefined : said === '1' };
  },
  postUserSetting({ db, user, params }) {
    if (params.optionName !== 'content_restriction') refuseChoice();
    if (params.contentRestriction && isMinor(user)) refuse(say('This is for adults only'));
    // Number makes true a 1, which the getter recognises as '1'; whatever else was stored reads as
    // false.
    setSetting(db, user.uid, 'content_restriction', Number(params.contentRestriction));
  },
});
