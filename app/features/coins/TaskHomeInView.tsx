/*
 * Puts the way to the tasks on another page as a gift that can carry a dot. Exposure starts the
 * question to the server, and the answer sets the dot; a tap is reported before the page opens.
 */
import { useState } from 'react';
import { ExposureDetector, Tap } from '#/kit';
import { S } from '#/texts';
import { Networking } from './calls';
import { openTasks } from './openTasks';
import { SensorsUtil } from './reports';
import { TaskSign } from './TaskSign';

/** Leads to the tasks; a dot says that there are coins to be had. It asks whenever it comes into sight. */
export function TaskHomeInView() {
  // Starts without a dot, so none flashes up before the first answer.
  const [showRedDot, setRedDot] = useState(false);
  // A failed answer leaves the dot as it was and says nothing to the user.
  const getTaskRedDot = async () => {
    const { success, data } = await Networking.getTaskRedDot();
    if (success) setRedDot(data.taskRedDot);
  };
  return (
    <ExposureDetector eachTime onExposed={getTaskRedDot} className="-me-6 shrink-0">
      <Tap
        aria-label={S.earnCoins}
        className="relative grid size-48 place-items-center"
        onClick={() => {
          SensorsUtil.reportTaskInClick();
          return openTasks();
        }}
      >
        <TaskSign className="size-36" />
        {showRedDot && (
          <span data-testid="dot" className="absolute end-4 top-4 size-10 rounded-8 border border-page bg-badge" />
        )}
      </Tap>
    </ExposureDetector>
  );
}
