/*
 * Lays a one-time hint over the drama page, a second after it opens, with the real sign drawn
 * again on top of the dark layer. Whether it was seen is kept on the device.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { CSpUtil } from '#/device';
import { Button } from '#/kit';
import { S } from './texts';

const KEY = 'shorts_guide_seen';
/** The viewer sees the page first. */
const AFTER_MS = 1000;

/** Points once at the way to chat with somebody in the drama; `children` is that sign. */
export function Guide({ children }: { children: ReactNode }) {
  const [isShown, show] = useState(false);
  useEffect(() => {
    // Once it is marked as seen, no timer is started at all.
    if (CSpUtil.getBool(KEY)) return;
    const timer = setTimeout(() => show(true), AFTER_MS);
    // Leaving within the second cancels the hint without marking it, so it comes again next time.
    return () => clearTimeout(timer);
  }, []);
  if (!isShown) return null;
  // The mark is set by the button and not by the showing, so a hint that was left unanswered
  // returns.
  const stop = () => {
    CSpUtil.setBool(KEY, true);
    show(false);
  };
  return (
    <div role="dialog" aria-label={S.ChatWithACharacterFromAShow} className="absolute inset-0 z-20 bg-black/70">
      <div className="drama-column items-end!">
        <div className="w-240 rounded-16 bg-white p-14 text-[#1c1d20]">
          <p className="text-balance pb-12 font-semibold text-16 leading-22">{S.ChatWithACharacterFromAShow}</p>
          <Button size="medium" className="w-full" onClick={stop}>
            {S.GotIt}
          </Button>
        </div>
        <div className="rounded-12 outline-2 outline-main outline-offset-6">{children}</div>
      </div>
    </div>
  );
}
