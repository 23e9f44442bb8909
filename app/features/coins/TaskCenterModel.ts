import { computed, observable, observableRef } from 'mobx';
import { EventBusUtils, LoginEvent } from '#/events';
import { openLink } from '#/features/links';
import { watchFilm } from '#/features/notices';
import { share } from '#/features/share';
import { toast } from '#/kit';
import { PageModel } from '#/nav';
import { PAID, signStatus, type TaskCommonListInfoBean, type TaskDailyItemModel, taskStatus } from '#wire';
import { Networking } from './calls';
import { SensorsUtil } from './reports';
import { showInvitation } from './showInvitation';
import { TaskCheckSuccessDialog } from './TaskCheckSuccessDialog';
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
    const isRookie = data?.signType === 'rookie';
    const days = success
      ? await this.take(Networking[isRookie ? 'getRookieSignInfoList' : 'getSignInfoList'](), list => {
          this.dailyList = list;
          this.isRookie = isRookie;
          this.state = 'ready';
        })
      : undefined;
    if (!days?.success && !this.dailyList.length) this.state = 'failed';
  }

  private getTaskListInfoData = () =>
    this.take(Networking.getTaskList(), ({ dailyTask, refreshCountdown }) => {
      this.dailyTaskList = dailyTask;
      this.refreshAt = Date.now() + refreshCountdown * 1000;
      this.restOfTheTime = refreshCountdown;
    });

  /** By the clock: a phone that slept didn't count. */
  private countDown() {
    if (!this.restOfTheTime) return;
    this.restOfTheTime = Math.max(0, Math.round((this.refreshAt - Date.now()) / 1000));
    if (!this.restOfTheTime) void this.loadData();
  }
  @computed get countdown() {
    const seconds = this.restOfTheTime;
    const parts = { hours: seconds / 3600, minutes: (seconds % 3600) / 60, seconds: seconds % 60 };
    return seconds ? Object.entries(parts).map(([unit, part]) => ({ unit, part: two(Math.floor(part)) })) : [];
  }

  /** Today's place among the days. */
  @computed get currentSignItem() {
    const ahead = this.dailyList.findIndex(day => day.signStatus === signStatus.ahead);
    return this.dailyList.at(ahead < 0 ? -1 : Math.max(ahead - 1, 0));
  }
  @computed get checkedDays() {
    return this.dailyList.filter(day => day.signStatus === signStatus.done).length;
  }

  async checkOnTap({ signDay, signStatus: status }: TaskDailyItemModel) {
    if (status !== signStatus.open && status !== signStatus.missed) return;
    const isMissed = status === signStatus.missed;
    SensorsUtil.reportTaskSingleClick(isMissed ? '补签' : '签到', isMissed ? '补签' : '每日签到');
    const call = isMissed ? 'getCompensateSign' : this.isRookie ? 'getRookieSign' : 'getSign';
    await this.claim(Networking[call]({ signDay }), ({ rewardList }) => rewardList[0]?.rewardNum, S.GetRewards);
  }

  async onTaskTap(task: TaskCommonListInfoBean) {
    const { taskKey, taskName, taskTargetId } = task;
    SensorsUtil.reportTaskSingleClick('每日', taskName);
    if (task.taskStatus === taskStatus.finished && task.canGet)
      await this.claim(Networking.getTaskReward({ taskKey }), ({ count }) => count);
    else if (hasOwn(taskKey)) {
      await ownTasks[taskKey]();
      await this.loadData();
    } else await openLink(taskKey, taskTargetId);
  }

  /** Shows what was paid, and what there is now. */
  private async claim<T extends { code: number }>(
    asked: Promise<{ success: boolean; msg: string; data: T }>,
    coinsOf: (data: T) => number | undefined,
    title = S.SuccessfullyClaimed,
  ) {
    const { success, msg, data } = await asked;
    if (!success) toast(msg);
    else if (data.code !== PAID) toast(S.NothingToClaim);
    else if (!this.closed) void TaskCheckSuccessDialog.show(coinsOf(data) ?? 0, title);
    await this.loadData();
  }
}

/** What is done right here. All others lead to a page. */
const ownTasks = {
  daily_share: () => share({ text: S.ShareMelvo, link: location.origin, from: 'task' }),
  daily_invite_users: showInvitation,
  daily_watch_ads: watchFilm,
  redeem_code: () => TaskVerifyCodeDialog.show(),
};
export const hasOwn = (key: string): key is keyof typeof ownTasks => Object.hasOwn(ownTasks, key);
