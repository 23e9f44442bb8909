/*
 * Keeps the sign-in calendar and the daily tasks, and carries each tap through to its reward.
 * `loadData` fetches both together with the balance. Rewards come by `checkIn`, `afterFilm` or
 * `getTaskReward`, which ask the service, start a fresh load and then show the coins. `refreshAt`
 * and `restOfTheTime` drive a clock that loads everything again when it runs out.
 */
import { computed, observable, observableRef } from 'mobx';
import { EventBusUtils, LoginEvent } from '#/events';
import { openLink } from '#/features/links';
import { watchFilm } from '#/features/notices';
import { share } from '#/features/share';
import { toast } from '#/kit';
import { PageModel } from '#/nav';
import type { BaseAnalysisModel } from '#/net';
import { PAID, signStatus, type TaskCommonListInfoBean, type TaskDailyItemModel, taskStatus } from '#wire';
import { Networking } from './calls';
import { SensorsUtil } from './reports';
import { showInvitation } from './showInvitation';
import { TaskCheckSuccessDialog } from './TaskCheckSuccessDialog';
import { TaskCheckSuccessDialogNew } from './TaskCheckSuccessDialogNew';
import { TaskVerifyCodeDialog } from './TaskVerifyCodeDialog';
import { S } from './texts';

const two = (number: number) => String(number).padStart(2, '0');

/** The days on which the user came, what else they can do for coins today, and the way to each reward. */
export class TaskCenterModel extends PageModel {
  /** The first seven days of an account have a calendar of their own. */
  @observable accessor isRookie = false;
  @observableRef accessor dailyList: readonly TaskDailyItemModel[] = [];
  @observableRef accessor dailyTaskList: readonly TaskCommonListInfoBean[] = [];
  @observable accessor state: 'loading' | 'ready' | 'failed' = 'loading';
  /** When the tasks begin anew. */
  private refreshAt = 0;
  /**
   * Whole seconds. Zero means that no countdown runs, both before the first load and after the
   * end.
   */
  @observable accessor restOfTheTime = 0;

  constructor() {
    super();
    SensorsUtil.reportTaskUv();
    SensorsUtil.reportMelvoPageShow('TaskCenterPage');
    this.own(EventBusUtils.on(LoginEvent, () => void this.loadData()));
    this.every(1000, () => this.countDown());
  }

  async loadData() {
    await Promise.all([this.getSignType(), this.getTaskListInfoData(), Networking.postUserBalance()]);
  }

  private async getSignType() {
    const { success, data } = await Networking.getSignType();
    // Anything but 'rookie', a missing answer included, counts as the regular calendar.
    const isRookie = data?.signType === 'rookie';
    const days = success
      ? await this.take(Networking[isRookie ? 'getRookieSignInfoList' : 'getSignInfoList'](), list => {
          this.dailyList = list;
          // Set along with the list, because `checkIn` picks its call by this flag and must match
          // the calendar on show.
          this.isRookie = isRookie;
          this.state = 'ready';
        })
      : undefined;
    // Covers a failure of either call. Days that are already on show stay, so only an empty
    // calendar turns to 'failed'.
    if (!days?.success && !this.dailyList.length) this.state = 'failed';
  }

  private getTaskListInfoData = () =>
    this.take(Networking.getTaskList(), ({ dailyTask, refreshCountdown }) => {
      this.dailyTaskList = dailyTask;
      // Keeps the end as a point in time: with 90 seconds left at 12:00:00 it is 12:01:30, and a
      // tick at 12:01:00 finds 30 however many ticks were missed.
      this.refreshAt = Date.now() + refreshCountdown * 1000;
      this.restOfTheTime = refreshCountdown;
    });

  /** By the clock: a phone that slept didn't count. */
  private countDown() {
    // Without this, each tick after the end would load everything again.
    if (!this.restOfTheTime) return;
    this.restOfTheTime = Math.max(0, Math.round((this.refreshAt - Date.now()) / 1000));
    if (!this.restOfTheTime) void this.loadData();
  }
  @computed get countdown() {
    const seconds = this.restOfTheTime;
    const parts = { hours: seconds / 3600, minutes: (seconds % 3600) / 60, seconds: seconds % 60 };
    // 3725 seconds become '01', '02' and '05'. At zero the list is empty, so there is nothing to
    // draw.
    return seconds ? Object.entries(parts).map(([unit, part]) => ({ unit, part: two(Math.floor(part)) })) : [];
  }

  /** Today's place among the days. */
  @computed get currentSignItem() {
    const ahead = this.dailyList.findIndex(day => day.signStatus === signStatus.ahead);
    // Today is the day before the first one ahead: done, open, ahead gives the second. With none
    // ahead it is the last day, and if even the first is ahead, that one. An empty calendar gives
    // undefined.
    return this.dailyList.at(ahead < 0 ? -1 : Math.max(ahead - 1, 0));
  }
  /**
   * A day that still offers extra coins has been checked in already, so it counts too.
   */
  @computed get checkedDays() {
    return this.dailyList.filter(day => day.signStatus === signStatus.done || day.signStatus === signStatus.more)
      .length;
  }

  /**
   * Days that are done or still ahead match no case, and a tap on them does nothing.
   */
  async checkOnTap({ signDay, signStatus: status }: TaskDailyItemModel) {
    switch (status) {
      case signStatus.open:
        SensorsUtil.reportTaskSingleClick('签到', '每日签到');
        return this.checkIn(signDay);
      case signStatus.missed:
        SensorsUtil.reportTaskSingleClick('补签', '补签');
        return this.afterFilm(Networking.getCompensateSign, signDay, ({ rewardList }) => rewardList[0]?.rewardNum);
      case signStatus.more:
        SensorsUtil.reportTaskSingleClick('签到', '签到额外广告');
        return this.earnMore(signDay);
    }
  }

  private async checkIn(signDay: number) {
    const { success, msg, data } = await Networking[this.isRookie ? 'getRookieSign' : 'getSign']({ signDay });
    // Not awaited, so the calendar catches up behind the dialog; it also runs after a refusal,
    // when the days on show may be out of date.
    void this.loadData();
    if (!success) return toast(msg);
    // A call that succeeds hasn't necessarily paid: the code inside the data decides.
    if (data.code !== PAID) return toast(S.NothingToClaim);
    const [{ rewardNum } = { rewardNum: 0 }] = data.rewardList;
    await this.show(rewardNum, S.GetRewards);
    // The extra film is offered after the first dialog, and the page may have been left by then.
    if (data.adsCoins && !this.closed && (await TaskCheckSuccessDialogNew.show(data.adsCoins, rewardNum)))
      await this.earnMore(signDay);
  }

  private earnMore = (signDay: number) =>
    this.afterFilm(Networking.getSignExtraCoinsAdReward, signDay, ({ rewardCount }) => rewardCount);

  /** A film was seen whose coins got lost on their way: the next tap needs no other. */
  private isFilmSeen = false;

  private async afterFilm<T>(
    ask: (day: { signDay: number }) => Promise<BaseAnalysisModel<T>>,
    signDay: number,
    coinsOf: (data: T) => number | undefined,
  ) {
    let coins = 0;
    // Handed to `watchFilm`, or run directly when a film is still owed its coins.
    const reward = async () => {
      const { success, msg, data } = await ask({ signDay });
      // A failed request raises the flag, so the next call of `afterFilm` skips the film; a
      // successful one lowers it.
      this.isFilmSeen = !success;
      if (success) coins = coinsOf(data) ?? 0;
      else toast(msg);
      return coins;
    };
    await (this.isFilmSeen ? reward() : watchFilm(reward));
    void this.loadData();
    // Still zero if `reward` never ran or was refused, and then no dialog appears.
    if (coins) await this.show(coins, S.GetRewards);
  }

  async onTaskTap(task: TaskCommonListInfoBean) {
    const { taskKey, taskName, taskTargetId } = task;
    SensorsUtil.reportTaskSingleClick('每日', taskName);
    // Comes before the task's own action: a finished `daily_share` with coins waiting pays them
    // out where it would otherwise share again.
    if (task.taskStatus === taskStatus.finished && task.canGet) await this.getTaskReward(taskKey);
    else if (hasOwn(taskKey)) {
      await ownTasks[taskKey]();
      // The action may have moved the task on, so its state is asked for anew.
      await this.loadData();
    } else await openLink(taskKey, taskTargetId);
  }

  private async getTaskReward(taskKey: string) {
    const { success, msg, data } = await Networking.getTaskReward({ taskKey });
    void this.loadData();
    if (!success) toast(msg);
    else if (data.code !== PAID) toast(S.NothingToClaim);
    else await this.show(data.count, S.SuccessfullyClaimed);
  }

  private async show(coins: number, title: string) {
    // Callers wait for the service first, so the check for a closed page sits here, right before
    // the dialog.
    if (!this.closed) await TaskCheckSuccessDialog.show(coins, title);
  }
}

/** What is done right here. All others lead to a page. */
const ownTasks = {
  daily_share: () => share({ text: S.ShareMelvo, link: location.origin, from: 'task' }),
  daily_invite_users: showInvitation,
  // Passes no reward step, unlike `afterFilm`; the reload in `onTaskTap` follows it.
  daily_watch_ads: () => watchFilm(),
  redeem_code: () => TaskVerifyCodeDialog.show(),
};
/**
 * Looks at own keys only, so an inherited name such as 'toString' isn't taken for a task. The type
 * guard is what lets `onTaskTap` index `ownTasks`.
 */
export const hasOwn = (key: string): key is keyof typeof ownTasks => Object.hasOwn(ownTasks, key);
