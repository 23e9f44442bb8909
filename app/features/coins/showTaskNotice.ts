/*
 * Shows a notice at the top for five seconds when a task is done, and opens the tasks page on a
 * tap. Tapping claims nothing by itself.
 */
import { DialogUtils } from '#/kit';
import { openTasks } from './openTasks';
import { SensorsUtil } from './reports';
import { S } from './texts';

interface Done {
  taskKey: string;
  taskName: string;
  taskReward: number;
}

const PAGE = 'TaskChatTopNotification';

/** Says that a task was done just now, and leads to its reward. */
export function showTaskNotice({ taskKey, taskName, taskReward }: Done) {
  // Holds the task's key, not its shown name, and goes with both reports so that a tap can be
  // matched to its showing.
  const rewardName = { rewardName: taskKey };
  SensorsUtil.reportMelvoPageShow(PAGE, rewardName);
  DialogUtils.showDialogWithPosition({
    position: 'top',
    image: '/icon.svg',
    title: S.taskDialogTopTitle(taskReward),
    subtitle: taskName,
    btName: S.Claim,
    milliseconds: 5000,
    onTap() {
      SensorsUtil.reportMelvoPageParmarsClick(PAGE, rewardName);
      void openTasks();
    },
  });
}
