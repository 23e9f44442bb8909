/*
 * Shows a row of days that can't be tapped one by one, and a single button that acts for the
 * current day. The list draws the marks, while currentSignItem alone decides what the button says
 * and does. Both come from the caller, as does the count of checked days, which isn't worked out
 * from the list.
 */
import { Check, CirclePlay } from 'lucide-react';
import { Button, Coin } from '#/kit';
import { signStatus, type TaskDailyItemModel } from '#wire';
import { S } from './texts';

interface Props {
  dailyList: readonly TaskDailyItemModel[];
  /**
   * May be missing; the button is then disabled.
   */
  currentSignItem?: TaskDailyItemModel;
  checkedDays: number;
  onSignTap: (day: TaskDailyItemModel) => unknown;
}

/** Days in a row, after the first seven: one button checks in. */
export function TaskDailyContentViewNew({ dailyList, currentSignItem, checkedDays, onSignTap }: Props) {
  // At most one of these two flags holds, as both look at one status. Without either, the button
  // turns quiet, can't be pressed and reads S.Checked.
  const isOpen = currentSignItem?.signStatus === signStatus.open;
  const hasMore = currentSignItem?.signStatus === signStatus.more;
  // A day with the status more is already checked in, so it gets the same tick as a done one; what
  // is left is the extra, offered by the button. In data-state only an open day stands out, and
  // done days count as ahead there.
  return (
    <section className="row-card rounded-16 p-8">
      <h2 className="px-4 pt-2 pb-8 text-14">
        {S.Checked} <b className="font-semibold text-main">{checkedDays}</b> / {dailyList.length}
      </h2>
      <ol className="grid grid-cols-7 gap-4">
        {dailyList.map(({ signDay, signStatus: status, rewardList }) => (
          <li
            key={signDay}
            className="day flex flex-col items-center gap-4 rounded-8 py-8 text-11 leading-14"
            data-state={status === signStatus.open ? 'open' : 'ahead'}
          >
            <span className="font-semibold" dir="ltr">
              {rewardList[0]?.text}
            </span>
            {status === signStatus.done || status === signStatus.more ? (
              <span className="grid size-22 place-items-center rounded-22 bg-main text-on-main">
                <Check className="size-14" strokeWidth={3} />
              </span>
            ) : (
              <Coin className="size-22" />
            )}
            <span className="max-w-full truncate">{S.TaskDay(signDay)}</span>
          </li>
        ))}
      </ol>
      <Button
        className="mt-8 w-full"
        kind={isOpen || hasMore ? 'main' : 'quiet'}
        disabled={!isOpen && !hasMore}
        icon={hasMore && <CirclePlay className="size-20" />}
        onClick={() => currentSignItem && onSignTap(currentSignItem)}
      >
        {isOpen ? S.CheckIn : hasMore ? S.earnCoins : S.Checked}
      </Button>
    </section>
  );
}
