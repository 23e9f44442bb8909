// Ways of signing in, and what is asked first.
import { get, reads, whenGiven } from '../endpoint';
import { choice, list, text } from '../fields';
import { LoginValidation } from '../records/sign-in';
import { PreferOptions, UserInfoModel } from '../records/user';

/** What the provider of a sign-in tells about its user. Only the signed `idToken` proves anything. */
const identity = {
  name: whenGiven(text),
  email: whenGiven(text),
  googleId: whenGiven(text),
  userImg: whenGiven(text),
  idToken: whenGiven(text),
};

const loginType = choice('google', 'apple', 'facebook', 'guest', 'free');

export const signIn = {
  login: get('/user/login/index', { loginType, ...identity }, UserInfoModel),
  freeLoginValid: get('/user/login/valid', { loginType, ...identity }, LoginValidation, reads),
  /** `finalUid`: the account to keep; the other one is deleted. */
  freeLoginBindAndLogin: get('/user/login/bindLogin', { loginType, finalUid: text, ...identity }, UserInfoModel),
  getPreferenceList: get('/user/index/preferenceList', {}, list(PreferOptions), reads),
};
