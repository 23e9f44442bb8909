import { flag, int, list, type Read, record, text, words } from '../fields';
import { RewardAdDialogConfig } from './config';

/** Coins that came or went. */
export const TransactionDetailItemModel = record({
  billId: text,
  billDesc: text,
  billDate: text,
  /** With its sign, ready to show. */
  billDiamond: text,
});
export type TransactionDetailItemModel = Read<typeof TransactionDetailItemModel>;

/** What a day of checking in brings, or brought. */
export const TaskRewardListBean = record({ rewardNum: int, rewardType: int, text: words });
export type TaskRewardListBean = Read<typeof TaskRewardListBean>;

/** What can be done about a day. A missed one is made up for a film; after checking in, another brings `more`. */
export const signStatus = { ahead: 0, done: 1, open: 2, missed: 3, more: 4 } as const;

export const TaskDailyItemModel = record({
  signDay: int,
  /** One of `signStatus`. */
  signStatus: int,
  rewardList: list(TaskRewardListBean),
});
export type TaskDailyItemModel = Read<typeof TaskDailyItemModel>;

/** "rookie" in somebody's first seven days. */
export const SignType = record({ signType: text });

/** The `code` of a reward that was paid now; any other means that there was none to pay. */
export const PAID = 200;

export const TaskSignInfoRewardBean = record({
  code: int,
  rewardList: list(TaskRewardListBean),
  /** What a film would add now. */
  adsCoins: int,
  balance: int,
});
/** 0 when there was nothing to pay. */
export const SignExtraReward = record({ rewardCount: int, balance: int });
export const TaskReward = record({ code: int, count: int, balance: int });

/** What a film brought, 0 if there was nothing to pay, and what more there is to watch. */
export const FilmReward = record({ count: int, balance: int, rewardAdDialogConfig: list(RewardAdDialogConfig) });

export const taskStatus = { open: 0, finished: 1, claimed: 2 } as const;

export const TaskCommonListInfoBean = record({
  taskKey: text,
  taskFinish: int,
  taskTotal: int,
  taskName: words,
  taskReward: int,
  /** One of `taskStatus`. */
  taskStatus: int,
  canGet: int,
  /** Explains more; mostly empty. */
  taskTips: words,
  subName: words,
  /** Whom or what it is done with. */
  taskTargetId: text,
});
export type TaskCommonListInfoBean = Read<typeof TaskCommonListInfoBean>;

/** `refreshCountdown`: seconds until the tasks begin anew. */
export const TaskListInfoBean = record({ refreshCountdown: int, dailyTask: list(TaskCommonListInfoBean) });

export const TaskRedDot = record({ taskRedDot: flag });

/** The user's own code, what it brings each of the two, and a picture for it. */
export const InvitationCode = record({ invitationCode: text, reward: int, picture: text });
export type InvitationCode = Read<typeof InvitationCode>;
