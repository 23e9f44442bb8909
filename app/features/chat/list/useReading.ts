import { type RefObject, useEffect, useMemo, useState } from 'react';
import type { ChatModel } from '../ChatModel';
import { holdPlace } from './holdPlace';

/** Two screens back, the way to the newest message is offered. */
const FAR = 2 * 623;

/** Keeps in view what is being read while an answer grows, and finds the way back to the newest message. */
export function useReading(scroller: RefObject<HTMLDivElement | null>, chat: ChatModel) {
  const [isFarBack, setFarBack] = useState(false);

  useEffect(() => {
    const box = scroller.current;
    const lines = box?.firstElementChild as HTMLElement | null | undefined;
    if (!box || !lines) return;
    const putBack = holdPlace(box);
    let known: Element | null = null;
    let above = 0;
    const hold = () => {
      const newest = lines.querySelector('.chat-group:last-child > :last-child');
      const isNew = known && newest !== known;
      known = newest;
      // How far everything has gone up; the bar below may have given some room back.
      const risen = lines.offsetHeight - box.clientHeight - above;
      above += risen;
      // A long answer is read from its first line on: it stops at the top of the screen.
      const beyond = newest && chat.autoLockToTop ? newest.getBoundingClientRect().height - box.clientHeight * 0.9 : 0;
      if (beyond > 0) box.scrollTop = -beyond;
      else if (isNew && risen > 0 && box.scrollTop > -1) {
        // A new message moves the others up gently.
        box.scrollTop = -risen;
        box.scrollTo({ top: 0, behavior: 'smooth' });
      } else putBack();
    };
    const letGo = () => {
      chat.autoLockToTop = false;
    };
    const watcher = new ResizeObserver(hold);
    watcher.observe(lines);
    box.addEventListener('touchmove', letGo, { passive: true });
    box.addEventListener('wheel', letGo, { passive: true });
    return () => {
      watcher.disconnect();
      box.removeEventListener('touchmove', letGo);
      box.removeEventListener('wheel', letGo);
    };
  }, [scroller, chat]);

  return useMemo(
    () => ({
      isFarBack,
      onScroll: (distance: number) => setFarBack(distance > FAR * (scroller.current!.clientWidth / 375)),
      toNewest: () => scroller.current?.scrollTo({ top: 0, behavior: 'smooth' }),
    }),
    [isFarBack, scroller],
  );
}
