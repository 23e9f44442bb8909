/*
 * Lays out the check-in days as a grid of cards and reports taps on those that can be acted on.
 * The status of a day decides everything about its card: the data-state for the stylesheet, the
 * print, the words at the foot and whether it takes a tap. Nothing is kept here, so a card changes
 * only when a new list comes in.
 */
import { Check, CirclePlay } from 'lucide-react';
import { Coin, Tap } from '#/kit';
import { CoinsSign } from '#/kit/signs/CoinsSign';
import { DayPrint } from '#/kit/signs/DayPrint';
import { signStatus, type TaskDailyItemModel } from '#wire';
import { S } from './texts';

interface Props {
  dailyList: readonly TaskDailyItemModel[];
  onItemTap: (day: TaskDailyItemModel) => unknown;
}

/**
 * Names for the stylesheet. The keys are plain numbers while the tests below use signStatus, so
 * the two must be kept in step. A status outside 0 to 4 gives undefined, and React then leaves the
 * attribute out.
 */
const states = { 0: 'ahead', 1: 'done', 2: 'open', 3: 'missed', 4: 'more' } as const;

/**
 * A missed day can still be tapped; one that is done or still ahead can't.
 */
const canTap = (status: number) =>
  status === signStatus.open || status === signStatus.missed || status === signStatus.more;
/** Whether its reward is there, or can be had now. */
const isGot = (status: number) => status !== signStatus.ahead && status !== signStatus.missed;

/** A newcomer's first seven days: each is a card of its own, the last one twice as wide. */
export const TaskDailyContentView = ({ dailyList, onItemTap }: Props) => (
  <div className="grid grid-cols-4 gap-8">
    {dailyList.map(day => (
      <Day key={day.signDay} day={day} onTap={() => onItemTap(day)} />
    ))}
  </div>
);

interface DayProps {
  day: TaskDailyItemModel;
  onTap: () => unknown;
}

function Day({ day: { signDay, signStatus: status, rewardList }, onTap }: DayProps) {
  // Keeps the print within its seven shapes: 0 becomes 1 and 9 becomes 7. The label above it still
  // shows signDay as it came.
  const number = Math.min(Math.max(signDay, 1), 7) as 1 | 2 | 3 | 4 | 5 | 6 | 7;
  // Shared by both kinds of element below. Six single cards and a double one fill eight cells, two
  // full rows of four.
  const look = {
    className: `day relative flex h-120 flex-col items-center justify-end rounded-12 pb-4 ${number === 7 ? 'col-span-2' : ''}`,
    'data-state': states[status as keyof typeof states],
    children: (
      <>
        <span className="day-tab absolute start-0 top-0 max-w-full truncate px-8 text-11 leading-18">
          {S.TaskDay(signDay)}
        </span>
        <span className="flex items-end gap-12">
          <DayPrint day={number} got={isGot(status)} className="w-42" />
          {number === 7 && <CoinsSign amount="many" className="size-60" />}
        </span>
        <span className="flex items-center gap-3 py-2 font-semibold text-14 leading-20" dir="ltr">
          <Coin className="size-14" />
          {rewardList[0]?.text}
        </span>
        <DayState status={status} />
      </>
    ),
  };
  // A day without an action becomes a plain div, so it is no button to assistive technology
  // either.
  return canTap(status) ? <Tap {...look} onClick={onTap} /> : <div {...look} />;
}

function DayState({ status }: { status: number }) {
  // Days ahead and unknown statuses have no entry and fall back to S.Unopened.
  const words = {
    [signStatus.done]: S.Checked,
    [signStatus.open]: S.CheckIn,
    [signStatus.missed]: S.TaskSignSecond,
    [signStatus.more]: S.earnCoins,
  }[status];
  // Undefined for the other statuses, which then show words alone. The capital letter lets JSX
  // take the variable for a component.
  const Sign = { [signStatus.done]: Check, [signStatus.missed]: CirclePlay }[status];
  return (
    <span className="day-state mx-3 flex h-22 items-center justify-center gap-2 self-stretch rounded-100 text-11 leading-11">
      {Sign && <Sign className="size-11 shrink-0" strokeWidth={2.6} />}
      <span className="line-clamp-2 text-center">{words ?? S.Unopened}</span>
    </span>
  );
}
