// Signing in and out, and who the user is.
import { byDefault, fixed, get, pages, post, reads, whenGiven, whenPresent } from '../endpoint';
import { anything, choice, type Field, file, int, list, record, text, words } from '../fields';
import {
  InterestTag,
  LoginValidation,
  PreferOptions,
  TransactionDetailItemModel,
  UserCenter,
  UserInfoModel,
} from '../records/user';

const loginType = choice('google', 'apple', 'facebook', 'guest', 'free');
/** What the provider of a sign-in tells about its user. Only the signed `idToken` proves anything. */
const identity = {
  name: whenGiven(text),
  email: whenGiven(text),
  googleId: whenGiven(text),
  userImg: whenGiven(text),
  idToken: whenGiven(text),
};

const wordsOrNull: Field<string | undefined> = { ...words, blank: undefined };

export const account = {
  login: get('/user/login/index', { loginType, ...identity }, UserInfoModel),
  /** Signs in with the account of this device. */
  freeLogin: get('/user/login/index', { loginType: fixed(text, 'free') }, UserInfoModel),
  freeLoginValid: get('/user/login/valid', { loginType, ...identity }, LoginValidation, reads),
  /** `finalUid`: the account to keep; the other one is deleted. */
  freeLoginBindAndLogin: get('/user/login/bindLogin', { loginType, finalUid: text, ...identity }, UserInfoModel),
  logout: get('/user/login/loginOut'),
  deleteAccount: get('/user/Center/loginOff'),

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
  uploadAvatar: post('/user/index/uploadAvatar', { file }, record({ avatarUrl: text }), { kind: 'upload' }),
  getPreferenceList: get('/user/index/preferenceList', {}, list(PreferOptions), reads),
  getInterestTags: get('/base/newIndex/interestTags', {}, record({ interestTags: list(InterestTag) }), reads),
  getUserGuideInfo: get(
    '/user/init/guide',
    {},
    record({ guideList: list(record({ title: text, content: text, icon: text })) }),
    reads,
  ),

  getMyFeedbackList: get('/user/feedback/list', {}, anything, reads),
  getFeedbackFAQ: get('/user/feedback/faq', {}, anything, reads),
  postCreateFeedback: post('/user/feedback/create', {
    feedbackType: text,
    feedbackDescription: whenPresent(words),
    /** Addresses joined with commas. */
    screenshot: whenPresent(text),
  }),

  getDiamondsDetailList: get(
    '/pay/diamond/detail',
    { ...pages(20) },
    record({ diamondList: list(TransactionDetailItemModel) }),
    reads,
  ),
  /** `workType`: "1" characters, "2" stories. */
  getWorkList: get(
    '/admin/work/list',
    { workType: text, page: fixed(int, 1), pageSize: fixed(int, 1000) },
    anything,
    reads,
  ),
  storyHistoryList: get('/base/newIndex/taleHistory', {}, anything, reads),
};
