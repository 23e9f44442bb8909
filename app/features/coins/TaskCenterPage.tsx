/*
 * Draws the page where coins are earned, with one TaskCenterModel behind its parts. Coming into
 * view makes the model load; the check-in area then shows a failure, a shimmer or one of two
 * calendars, with the daily tasks and their countdown below. Taps go back to the same model, and
 * the parts keep no state of their own. The balance is read from the session instead, so it
 * doesn't pass through the model here.
 */
import { Trophy } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { leadsTo } from '#/features/links';
import { AppBar, Coin, ExposureDetector, Shimmer, TKLoadingFailScreen } from '#/kit';
import { CoinsSign } from '#/kit/signs/CoinsSign';
import { useModel } from '#/nav';
import { userBalance } from '#/session';
import { taskStatus } from '#wire';
import { hasOwn, TaskCenterModel } from './TaskCenterModel';
import { TaskDailyContentView } from './TaskDailyContentView';
import { TaskDailyContentViewNew } from './TaskDailyContentViewNew';
import { TaskItem } from './TaskItem';
import './tasks.css';
import { S } from './texts';

/** Where coins come from: a calendar to check in, and what can be done every day. */
const TaskCenterPage = observer(() => {
  // Handed down to CheckIn, DailyTasks and Countdown. They must share this one, or a tap in one
  // part would act on a different model from the one another part draws.
  const center = useModel(() => new TaskCenterModel());
  return (
    <div className="tasks flex h-full flex-col">
      <AppBar
        end={
          // Whoever comes back from a task finds it done.
          <ExposureDetector eachTime onExposed={() => center.loadData()}>
            <Balance />
          </ExposureDetector>
        }
      />
      <main className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-16">
        <header className="relative flex items-center gap-8 pt-4 pb-16">
          <div className="min-w-0 flex-1">
            <h1 className="text-balance font-semibold text-26 leading-34">{S.task7DayCheckIn}</h1>
            <p className="pt-4 text-12 text-ink-soft leading-18">{S.CheckInFor7ConsecutiveDays}</p>
          </div>
          <CoinsSign amount="many" className="size-96" />
        </header>
        <CheckIn center={center} />
        <DailyTasks center={center} />
        <div className="safe-bottom h-24" />
      </main>
    </div>
  );
});
export default TaskCenterPage;

/**
 * The balance is also the key: when it goes from 10 to 15, React drops the old span and mounts a
 * new one, so a CSS animation tied to its class would start over.
 */
const Balance = observer(() => (
  <span className="me-8 flex h-28 items-center gap-6 rounded-24 bg-control px-10 font-medium text-14">
    <Coin className="size-19" />
    <span key={userBalance.balance} className="tasks-balance">
      {userBalance.balance}
    </span>
  </span>
));

const CheckIn = observer(({ center }: { center: TaskCenterModel }) => {
  const { state, isRookie, dailyList, currentSignItem, checkedDays } = center;
  // Failure is settled before anything reads the lists, and its retry is the same loadData that
  // coming into view calls. Failure and shimmer take the same height, so what lies below stays put
  // between them.
  if (state === 'failed')
    return (
      <div className="h-256">
        <TKLoadingFailScreen onRetry={() => center.loadData()} />
      </div>
    );
  if (state === 'loading') return <Shimmer className="h-256 rounded-16" />;
  // Both calendars hand the tapped day to checkOnTap; the other one also needs the current day and
  // the count of days checked.
  if (isRookie) return <TaskDailyContentView dailyList={dailyList} onItemTap={day => center.checkOnTap(day)} />;
  return (
    <TaskDailyContentViewNew
      {...{ dailyList, currentSignItem, checkedDays }}
      onSignTap={day => center.checkOnTap(day)}
    />
  );
});

const DailyTasks = observer(({ center }: { center: TaskCenterModel }) => {
  // An open task that is neither hasOwn nor leads anywhere would have a button without effect, so
  // it is left out. Once its status is no longer open it stays in, since there is no place to go
  // to any more.
  const shown = center.dailyTaskList.filter(
    task => hasOwn(task.taskKey) || task.taskStatus !== taskStatus.open || leadsTo(task.taskKey, task.taskTargetId),
  );
  // With nothing to show, the heading and the countdown go too.
  if (!shown.length) return null;
  return (
    <section className="mt-20 rounded-20 bg-surface px-14 pt-16 pb-6">
      <header className="flex items-center gap-12 pb-8">
        <Trophy className="size-30 shrink-0 text-main" strokeWidth={1.8} />
        <div className="min-w-0 flex-1">
          <div className="flex flex-wrap items-center gap-x-8 gap-y-2">
            <h2 className="font-semibold text-18 leading-24">{S.DailyTaskRewards}</h2>
            <Countdown center={center} />
          </div>
          <p className="pt-2 text-12 text-ink-soft leading-16">{S.CompleteTheFollowingDailyTasks}</p>
        </div>
      </header>
      <ul className="divide-y divide-fill">
        {shown.map(task => (
          <TaskItem key={task.taskKey} task={task} onTap={() => center.onTaskTap(task)} />
        ))}
      </ul>
    </section>
  );
});

/** Until the tasks begin anew. */
const Countdown = observer(({ center: { countdown } }: { center: TaskCenterModel }) => (
  <span className="flex items-center gap-2 text-11" dir="ltr" role="timer">
    {countdown.map(({ unit, part }, i) => (
      <span key={unit} className="flex items-center gap-2">
        {i > 0 && ':'}
        <span className="min-w-18 rounded-3 bg-ink px-2 text-center text-page leading-16 tabular-nums">{part}</span>
      </span>
    ))}
  </span>
));
