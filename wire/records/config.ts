import { bit, flag, int, list, maybe, named, or, type Read, record, text } from '../fields';

/** The picture or clip shown once a day at start. */
export const SplashModel = record({
  /** 0 is a picture, anything else a clip. */
  type: int,
  url: text,
  linkType: int,
  link: text,
});
export type SplashModel = Read<typeof SplashModel>;

/** An offer to watch a few ads in a row. */
export const RewardAdDialogConfig = record({
  multiple: or(int, 1),
  adCount: or(int, 1),
  coinsCount: or(int, 30),
  extraTaskId: text,
});
export type RewardAdDialogConfig = Read<typeof RewardAdDialogConfig>;

/** One tab of the home page. */
export const HomeTab = record({ typeId: int, typeName: text });
export type HomeTab = Read<typeof HomeTab>;

/** What the server tells every app at start. */
export const ConfigInit = record({
  checkMode: flag,
  isFirstRead: flag,
  typeList: list(HomeTab),
  adManagement: record({ bookBottomBanner: bit }),
  adUnit: record({ launch: text, interstitial: text, reward: text, banner: text }),
  storyCreateImgPrice: or(int, 50),
  characterCreateImgPrice: or(int, 50),
  rewardedAdRewardsPrice: or(int, 30),
  screenBanner: maybe(SplashModel),
  inviteActivity: maybe(record({ url: text })),
  rewardAdDialogConfig: list(RewardAdDialogConfig),
  loginAb: text,
  userChatMsgTabAb: text,
});
export type ConfigInit = Read<typeof ConfigInit>;

export const AdAbModel = record({
  rewardAb: or(text, 'A'),
  isShowInsertAds: or(flag, true),
  /** "Topon" picks the other of the two ad networks. */
  topon: named('topon_admob_ab', text),
});
export type AdAbModel = Read<typeof AdAbModel>;

/** Where uploads go, and the right to put them there for a while. */
export const UploadConfig = record({
  region: text,
  bucket: text,
  allowPrefix: named('allowPrefix', text),
  cosUrl: named('cosUrl', text),
  credentials: record({
    tmpSecretId: named('tmpSecretId', text),
    tmpSecretKey: named('tmpSecretKey', text),
    sessionToken: named('sessionToken', text),
  }),
  /** Seconds since 1970, as is `expiredTime`. */
  startTime: named('startTime', maybe(int)),
  expiredTime: named('expiredTime', int),
});
export type UploadConfig = Read<typeof UploadConfig>;
