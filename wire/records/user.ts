import { bit, flag, int, maybe, named, or, type Read, record, text } from '../fields';

/** How often others met the user's characters. */
export const InteractionsModel = record({
  lastDayTotal: int,
  total: or(text, '0'),
  totalDetail: named(
    ['total_detail', 'totalDetailModel'],
    record({ exposure: or(text, '0'), click: or(text, '0'), chat: or(text, '0') }),
  ),
});
export type InteractionsModel = Read<typeof InteractionsModel>;

/** The signed-in user, as every way of signing in answers it and as it is kept on the device. */
export const UserInfoModel = record({
  uid: text,
  userAccount: named(['userAccount', 'user_account'], text),
  registerType: named(['register_type', 'registerType'], text),
  alias: text,
  email: text,
  /** "0" until the user chose one. */
  gender: or(text, '0'),
  prefer: text,
  areaCode: text,
  phoneNumber: text,
  country: text,
  avatar: text,
  introduction: text,
  rechargePoints: int,
  consumePoints: int,
  birthday: text,
  lastLoginTime: text,
  lastActiveTime: text,
  registerIp: text,
  registerUuid: text,
  lastLoginIp: text,
  lastLoginUuid: text,
  userState: text,
  ip: text,
  isTest: text,
  createdTime: text,
  updatedTime: text,
  isDeleted: text,
  /** The key of the session. A secret: never shown, never logged. */
  apikey: text,
  interactions: maybe(InteractionsModel),
  diamondsBalance: int,
  /** Whether an account made on the device alone also belongs to a sign-in provider. */
  isBindSuccess: named(['is_bind_success', 'isBindSuccess'], flag),
});
export type UserInfoModel = Read<typeof UserInfoModel>;

/** What the user's own page shows. */
export const MineBaseInfoModel = record({
  userAccount: text,
  avatar: text,
  alias: named(['alias', 'user_account'], text),
  gender: or(text, '0'),
  prefer: text,
  introduction: text,
  diamondsBalance: int,
  myVoice: text,
  birthday: text,
  birthCountry: text,
  birthCity: text,
  ipLocation: text,
  fansCount: or(text, '0'),
  followCount: or(text, '0'),
  interestTag: text,
  age: text,
  chat: or(text, '0'),
  roleFansCount: text,
  /** How many characters the user has made. */
  roleCount: int,
  interactions: maybe(InteractionsModel),
});
export type MineBaseInfoModel = Read<typeof MineBaseInfoModel>;

export const UserCenter = record({ ...UserInfoModel.fields, detail: maybe(MineBaseInfoModel) });
export type UserCenter = Read<typeof UserCenter>;

/** Odds of a draw by rarity, ready to show. */
export const Probability = record({
  EX: named('EX', text),
  SSR: named('SSR', text),
  SR: named('SR', text),
  R: named('R', text),
  A: named('A', text),
  B: named('B', text),
});
export type Probability = Read<typeof Probability>;

/** Coins and everything counted with them. */
export const UserBalanceResponse = record({
  balance: int,
  taskFinish: int,
  adsCount: int,
  cardKeyNums: int,
  /** Free draws left today, of `dailyFreeDrawTotalTimes`. */
  dailyFreeDrawTimes: int,
  dailyFreeDrawTotalTimes: int,
  /** Free new replies allowed a day. */
  dailyFreeRetryTimes: int,
  /** Free new replies used today. */
  dailyFreeRetryTotalTimes: int,
  /** What a new reply costs after that. */
  retryCoins: int,
  superDailyFreeDrawTimes: int,
  superDailyFreeDrawTotalTimes: int,
  /** Seconds until the free draws come back. */
  restOfTheDay: int,
  singleCoins: int,
  tenDrawCoins: int,
  superSingleCoins: int,
  superTenDrawCoins: int,
  dailyFreeUsed: flag,
  dailyTaskWatchAds: int,
  /** Draws that may run side by side. */
  maxThreading: or(int, 3),
  probability: maybe(Probability),
  superProbability: maybe(Probability),
  autoPlay: bit,
  adsAvailable: or(flag, true),
});
export type UserBalanceResponse = Read<typeof UserBalanceResponse>;

/** One choice of a list that the server gives, such as what a user likes or why something is reported. */
export const PreferOptions = record({ value: text, label: text });
export type PreferOptions = Read<typeof PreferOptions>;
