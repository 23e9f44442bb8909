/*
 * Draws one row of the task list: sign, name, reward, progress and button. The status from the
 * server sets the button's words and look, but a press calls the same onTap whatever it says, so
 * telling a claim from a start is up to the caller. Tips open in a dialog of their own, without
 * touching the task.
 */
import { CircleQuestionMark } from 'lucide-react';
import type { ComponentType } from 'react';
import { Button, Coin, IconButton, openDialog, Tap } from '#/kit';
import { CoinsSign } from '#/kit/signs/CoinsSign';
import {
  CommentSign,
  CreateSign,
  DrawCardSign,
  FollowSign,
  InviteSign,
  ListenSign,
  PlaySign,
  ReadSign,
  ShareSign,
  TalkSign,
  WatchSign,
} from '#/kit/signs/TaskSigns';
import { type TaskCommonListInfoBean, taskStatus } from '#wire';
import { S } from './texts';

/**
 * Keys are the server's names for tasks and must match them letter for letter. One that isn't
 * listed still gets a row, with the heap of coins as its sign.
 */
const signs: Record<string, ComponentType<{ className?: string }>> = {
  daily_chat_role_round_10: TalkSign,
  daily_follow: FollowSign,
  daily_listen: ListenSign,
  daily_comment: CommentSign,
  daily_share: ShareSign,
  daily_play_story: PlaySign,
  daily_create_role: CreateSign,
  create_story: CreateSign,
  daily_read_story_5_chapters: ReadSign,
  daily_gacha_5_times: DrawCardSign,
  daily_watch_episode: WatchSign,
  daily_watch_ads: WatchSign,
  daily_invite_users: InviteSign,
};
const Coins = () => <CoinsSign amount="few" className="size-38" />;

/** Something to do for coins, how far it is, and the button for it or for its reward. */
export function TaskItem({ task, onTap }: { task: TaskCommonListInfoBean; onTap: () => unknown }) {
  const { taskKey, taskName, taskTips, taskReward, subName, taskFinish, taskTotal } = task;
  const Sign = signs[taskKey] ?? Coins;
  // Claimed and finished exclude each other; whatever is neither reads S.Go, even a status not
  // known here.
  const isClaimed = task.taskStatus === taskStatus.claimed;
  const isFinished = task.taskStatus === taskStatus.finished;
  // The server's own text wins. Otherwise progress is shown only where there are steps: 3 of 10
  // gives 3/10, while a total of 1 gives an empty string and no span.
  const more = subName || (taskTotal > 1 ? `${taskFinish}/${taskTotal}` : '');
  // A claimed task stays in the list, faded and with its button disabled.
  return (
    <li className={`flex min-h-64 items-center gap-12 py-10 ${isClaimed ? 'opacity-60' : ''}`}>
      <span className="grid size-44 shrink-0 place-items-center rounded-14 bg-fill">
        <Sign className="size-28" />
      </span>
      <div className="min-w-0 flex-1">
        <h3 className="text-14 leading-20">{taskName}</h3>
        <p className="flex items-center gap-4 pt-2 text-12 leading-18">
          <Coin className="size-16" />
          <b className="font-semibold text-main" dir="ltr">
            +{taskReward}
          </b>
          {more && <span className="ms-4 truncate text-ink-soft">{more}</span>}
          {taskTips && (
            <IconButton label={S.More} className="size-18" onClick={() => TaskTipsDialog.show(taskTips)}>
              <CircleQuestionMark className="size-16 text-ink-faint" />
            </IconButton>
          )}
        </p>
      </div>
      <Button
        size="small"
        kind={isFinished ? 'main' : 'outline'}
        className="h-30 min-w-68"
        disabled={isClaimed}
        onClick={onTap}
      >
        {isClaimed ? S.Claimed : isFinished ? S.Claim : S.Go}
      </Button>
    </li>
  );
}

/** Explains a task; a tap anywhere puts it away. */
const TaskTipsDialog = {
  // The text is also the dialog's label, as there is no heading to name it by.
  show: (tipsText: string) =>
    openDialog(
      close => (
        <Tap
          className="w-307 rounded-12 bg-[#000000e6] p-16 text-start text-14 text-white leading-22"
          onClick={() => close()}
        >
          {tipsText}
        </Tap>
      ),
      { dim: 0.5, label: tipsText },
    ),
};
