// What the whole app asks for, whatever page is open.
import { byDefault, fixed, get, post, reads, readsOften, whenGiven, whenPresent } from '../endpoint';
import { anything, bit, type Field, int, list, maybe, named, record, text, words } from '../fields';
import { AdAbModel, ConfigInit, UploadConfig } from '../records/config';
import { InterestTag } from '../records/sign-in';
import { UserBalanceResponse, UserCenter, UserInfoModel } from '../records/user';

const wordsOrNull: Field<string | undefined> = { ...words, blank: undefined };

export const common = {
  getConfigInit: get('/user/init/index_v2', {}, ConfigInit, readsOften),
  postAdAb: post('/user/init/adAb', {}, AdAbModel, reads),
  /** "A" follows the link that led to installing the app before any pop-up. */
  abTestDeeplinkFirstly: post('/base/index/sensorAbConfig', {}, record({ deepLinkAb: text }), reads),
  setFcmToken: post('/base/common/setDeviceToken', { deviceToken: text }),
  postTencentConfig: post('/common/index/tempConfig', {}, record({ config: UploadConfig }), readsOften),
  /** Signs in with the account of this device. */
  freeLogin: get('/user/login/index', { loginType: fixed(text, 'free') }, UserInfoModel),
  getUserProfile: get('/user/center/index', {}, UserCenter, reads),
  changeProfile: post('/user/index/edit', {
    avatar: whenPresent(text),
    alias: whenPresent(text),
    gender: whenPresent(text),
    prefer: whenPresent(text),
    /** Empty takes the old one away. */
    introduction: whenGiven(words),
    birthday: whenPresent(text),
    interestTag: whenPresent(int),
    /** Joined with commas; empty takes them all away. */
    tagIds: byDefault(wordsOrNull, undefined),
    age: whenPresent(text),
    myVoice: fixed(text, ''),
  }),
  getInterestTags: get('/base/newIndex/interestTags', {}, record({ interestTags: list(InterestTag) }), reads),
  postUserBalance: post('/user/center/userBalance', {}, UserBalanceResponse, readsOften),
  /** False while sensitive pictures are to be covered. */
  getUserSetting: get('/user/center/getUserSetting', {}, record({ contentRestriction: maybe(bit) }), readsOften),
  postUserSetting: post('/user/center/userSetting', {
    optionName: fixed(text, 'content_restriction'),
    contentRestriction: named('option_value', bit),
  }),
  sensitiveWordsCheck: post('/base/AiChat/sensitiveWordsCheck', { text: words }, anything, reads),
};
