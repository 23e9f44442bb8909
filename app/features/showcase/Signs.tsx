/*
 * Shows the drawn signs for tasks, coins, boxes, days and empty lists. Task and empty signs are
 * imported as whole modules and every export is drawn, so a new sign appears by itself, but
 * nothing other than a component that works without props may be exported there. Namespace keys
 * come sorted by name, not in source order.
 */
import { BoxSign } from '#/kit/signs/BoxSign';
import { CoinsSign } from '#/kit/signs/CoinsSign';
import { DayPrint } from '#/kit/signs/DayPrint';
import * as emptySigns from '#/kit/signs/EmptySigns';
import * as taskSigns from '#/kit/signs/TaskSigns';
import { Entry } from './Entry';

/**
 * Literal types rather than number. With `day < 6`, days 1 to 5 are shown as got and 6 and 7 as
 * still open.
 */
const days = [1, 2, 3, 4, 5, 6, 7] as const;

export function Signs() {
  return (
    <>
      <Entry name="TaskSigns" note="Talk, follow, comment, read … each as TalkSign, FollowSign, CommentSign.">
        {Object.entries(taskSigns).map(([name, Sign]) => (
          <Sign key={name} />
        ))}
      </Entry>
      <Entry name="CoinsSign">
        <CoinsSign amount="few" />
        <CoinsSign amount="some" />
        <CoinsSign amount="many" />
      </Entry>
      <Entry name="BoxSign">
        <BoxSign />
        <BoxSign opened />
      </Entry>
      <Entry name="DayPrint" className="flex items-end gap-4">
        {days.map(day => (
          <DayPrint key={day} day={day} got={day < 6} className="w-44" />
        ))}
      </Entry>
      <Entry name="EmptySigns" note="For lists with nothing in them: <EmptyView sign={<NoFinds />} />">
        {Object.entries(emptySigns).map(([name, Sign]) => (
          <Sign key={name} />
        ))}
      </Entry>
    </>
  );
}
