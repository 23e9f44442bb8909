import { type RefObject, useEffect, useMemo, useState } from 'react';
import type { ChatModel } from '../ChatModel';
import { glideOf } from './glide';
import { holdPlace } from './holdPlace';

/** Two screens back, the way to the newest message is offered. */
const FAR = 2 * 623;
/** A growing text rises line by line; what is taller moves gently. */
const LINE = 45;
/** The header keeps a little of the veil, into which words fade. */
const FADE = 20;

/** The last row of the last group of the last chapter. */
const newestRow = (lines: Element) => lines.lastElementChild!.lastElementChild!.lastElementChild;

/**
 * Keeps in view what is being read while an answer grows, and finds the way back to the newest message. The veil leaves
 * the partner in sight until the user scrolls up to older words.
 */
export function useReading(
  scroller: RefObject<HTMLDivElement | null>,
  veil: RefObject<HTMLDivElement | null>,
  chat: ChatModel,
) {
  const [isFarBack, setFarBack] = useState(false);
  const [glide] = useState(() => glideOf(() => scroller.current!));

  useEffect(() => {
    const box = scroller.current;
    const lines = box?.firstElementChild as HTMLElement | null | undefined;
    if (!box || !lines) return;
    const putBack = holdPlace(box);
    const headerHeight = () => box.parentElement!.offsetTop;

    /** How far from its end the list lies by itself. */
    let rest = 0;
    const lift = () => {
      const distance = -box.scrollTop;
      rest = Math.min(rest, distance);
      if (!veil.current) return;
      const most = veil.current.offsetHeight - headerHeight() - FADE;
      veil.current.style.setProperty('--lifted', String(Math.max(0, Math.min(distance - rest, most))));
    };
    /** As much can be read at the end of the list. */
    const sight = () => box.clientHeight + headerHeight() - (veil.current?.offsetHeight ?? headerHeight());

    /** The newest message, how far its top stands above the end, and how much room there was. */
    let newest: Element | null = null;
    let above = 0;
    let room = 0;
    const measure = (row: Element) => lines.getBoundingClientRect().bottom - row.getBoundingClientRect().top;

    /** For a talk that is too short to scroll. */
    const move = (from: number) =>
      void lines.animate({ translate: [`0 ${from}px`, '0 0'] }, { duration: 250, easing: 'ease-out' });

    const hold = () => {
      const grown = newest?.isConnected && chat.history.chatList.length ? measure(newest) - above : 0;
      const risen = grown - (box.clientHeight - room);
      newest = chat.history.chatList.length ? newestRow(lines) : lines.lastElementChild;
      above = newest ? measure(newest) : 0;
      room = box.clientHeight;
      // A long answer is read from its first line on: it stops below the partner's face. Two grow elsewhere.
      const beyond = chat.autoLockToTop && !chat.choice.isOpen ? above - sight() : 0;
      if (beyond > 0) {
        glide.stop();
        rest = beyond;
        box.scrollTop = -beyond;
      } else if (grown > LINE && risen > 0 && box.scrollTop > -1) {
        // What comes below moves the others up gently.
        if (lines.offsetHeight - box.clientHeight < risen) return move(risen);
        box.scrollTop = -risen;
        glide.toNewest();
      } else if (grown < -LINE && box.scrollTop > -1) {
        // An answer that is written anew leaves room: the others come down as gently.
        move(grown);
      } else putBack();
    };
    const letGo = () => {
      glide.stop();
      chat.autoLockToTop = false;
    };
    const watcher = new ResizeObserver(hold);
    watcher.observe(lines);
    watcher.observe(box);
    box.addEventListener('scroll', lift, { passive: true });
    box.addEventListener('touchmove', letGo, { passive: true });
    box.addEventListener('wheel', letGo, { passive: true });
    return () => {
      glide.stop();
      watcher.disconnect();
      box.removeEventListener('scroll', lift);
      box.removeEventListener('touchmove', letGo);
      box.removeEventListener('wheel', letGo);
    };
  }, [scroller, veil, chat, glide]);

  return useMemo(
    () => ({
      isFarBack,
      onScroll: (distance: number) => setFarBack(distance > FAR * (scroller.current!.clientWidth / 375)),
      toNewest: glide.toNewest,
    }),
    [isFarBack, scroller, glide],
  );
}
