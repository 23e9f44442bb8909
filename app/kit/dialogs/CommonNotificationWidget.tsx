/*
 * Opens a dialog that mimics a notification with a switch turning on and off, and reports whether
 * the user pressed the button. The card closes itself with true, and the opening function turns
 * that into a plain boolean. No permission is requested here; that is left to the caller.
 */
import { useEffect, useState } from 'react';
import type { Close } from '#/nav';
import { S } from '#/texts';
import { Button } from '../buttons/Button';
import { Switch } from '../fields/Switch';
import { CloseSign, openDialog } from './Dialog';

/** Invites the user to allow notifications: true when they want to. */
export async function showNotificationInvitation() {
  // Leaving by Back or the closing sign gives no answer, which `!!` turns into false.
  return !!(await openDialog<boolean>(close => <CommonNotificationWidget close={close} />, {
    label: S.OpenNotification,
  }));
}

function CommonNotificationWidget({ close }: { close: Close<boolean> }) {
  // Drives the pictured switch alone and has no part in the answer. The switch is `inert`, so taps
  // don't reach it.
  const [on, setOn] = useState(false);
  useEffect(() => {
    // The updater form reads the current value; with the empty dependency list, a plain `!on`
    // would stay at the first render's value.
    const timer = setInterval(() => setOn(now => !now), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <section className="relative flex min-h-236 w-300 flex-col items-center rounded-16 bg-surface px-16 pt-52 pb-28">
      <CloseSign />
      <span className="absolute top-32 h-54 w-220 rounded-12 bg-main opacity-30" />
      <div className="relative flex w-full items-center gap-8 rounded-12 border border-[#fff3] bg-linear-to-b from-[#3d3d3d] to-[#2e2e2e] p-12 text-white">
        <img src="/icon.svg" alt="" className="size-32 rounded-6" />
        <div className="min-w-0 flex-1">
          <p className="font-medium text-14 leading-20">{S.melvoappName}</p>
          <p className="text-12 leading-16 text-[#ffffff80]">{S.ReceiveNotifications}</p>
        </div>
        <span inert className="-mx-4 scale-70">
          <Switch on={on} onChange={() => {}} />
        </span>
      </div>
      <Button className="mt-24 min-w-200" onClick={() => close(true)}>
        {S.OpenNotification}
      </Button>
    </section>
  );
}
