// Coins, and the ways to earn them: signing in day by day, tasks, watched ads.
import { fixed, get, pages, post, reads, whenPresent } from '../endpoint';
import { anything, bit, int, list, named, record, text, words } from '../fields';
import {
  FilmReward,
  InvitationCode,
  SignExtraReward,
  SignType,
  TaskDailyItemModel,
  TaskListInfoBean,
  TaskRedDot,
  TaskReward,
  TaskSignInfoRewardBean,
  TransactionDetailItemModel,
} from '../records/coins';

/**
 * Covers what the user earns and how: the history of coins, signing in by day, tasks, ads and
 * codes. Calls marked `reads` load the state of the sign-in days, the tasks and the red dot, and
 * the others claim something or report it. The ordinary, rookie and make-up sign-ins each take a
 * `signDay` and share `TaskSignInfoRewardBean`, so a change to that record touches all three.
 */
export const coins = {
  getDiamondsDetailList: get(
    '/pay/diamond/detail',
    { ...pages(20) },
    record({ diamondList: list(TransactionDetailItemModel) }),
    reads,
  ),
  getSignType: post('/user/task/getSignType', {}, SignType, reads),
  getSignInfoList: post('/user/task/getSignInfo', {}, list(TaskDailyItemModel), reads),
  getRookieSignInfoList: post('/user/task/rookieSignInfo', {}, list(TaskDailyItemModel), reads),
  getSign: post('/user/task/sign', { signDay: int }, TaskSignInfoRewardBean),
  getRookieSign: post('/user/task/rookieSign', { signDay: int }, TaskSignInfoRewardBean),
  getCompensateSign: post('/user/task/rookieCompensateSign', { signDay: int }, TaskSignInfoRewardBean),
  getSignExtraCoinsAdReward: post('/user/task/earnSignCoins', { signDay: int }, SignExtraReward),
  getTaskList: post('/user/task/getTaskList', { roleId: fixed(text, 'character_id') }, TaskListInfoBean, reads),
  getTaskReward: post('/user/task/getTaskReward', { taskKey: text }, TaskReward),
  getOnceTaskFinish: post('/user/task/onceTaskFinish', { taskKey: text }),
  postRewardTaskFinish: post(
    '/user/task/taskFinish',
    {
      taskKey: fixed(text, 'daily_watch_ads'),
      extraTaskId: whenPresent(text),
    },
    FilmReward,
    { often: true },
  ),
  postTaskPop: post('/user/task/taskPop', { taskKey: text }, anything, reads),
  getTaskRedDot: post('/user/task/getTaskRedDot', {}, TaskRedDot, reads),
  getInvitationCode: post('/user/task/getInvitationCode', {}, InvitationCode, reads),
  useRedeemCode: post('/user/task/useRedeemCode', { redeemCode: words, deviceId: text }, TaskReward),
  getMessageCharacterList: post(
    '/user/UserMessage/recommendRoleList',
    { page: fixed(int, 1), pageSize: fixed(int, 10), type: fixed(text, 'task') },
    anything,
    reads,
  ),
  /** The labels of the ad's kind and of where it was shown. */
  reportAd: post('/base/newIndex/reportAD', { adType: text, adSource: text, isTopon: named('isTopon', bit) }),
  dailyAdReport: post('/user/task/dailyAdReport', { pageName: named('pageName', text) }),
};
