// What a character writes down.
import { post, reads } from '../endpoint';
import { anything, bit, text } from '../fields';

/**
 * Reads a character's diary or one `yearMonth` of it, buys it and handles its renewal.
 * `getDiaryAutoRenew` isn't marked `reads` despite its name. `companions` declares the same four
 * calls separately, so a change here doesn't reach them.
 */
export const diary = {
  getDiaryMainInfo: post('/base/role_diary/diary', { roleId: text }, anything, reads),
  getMonthRecordDiary: post('/base/role_diary/getMonthRecord', { roleId: text, yearMonth: text }, anything, reads),
  getBuyDiary: post('/base/role_diary/buyDiary', { roleId: text, isAutoRenew: bit }),
  getDiaryAutoRenew: post('/base/role_diary/autoRenew', { roleId: text }),
};
