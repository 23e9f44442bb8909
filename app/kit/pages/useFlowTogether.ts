import { type RefObject, useLayoutEffect, useState } from 'react';
import { scrollerOf } from '../lists/scrollerOf';

/**
 * For pages that scroll with what lies above them: each is found again where it was left, and while a finger moves from
 * one to the next, both lie right below the tabs.
 */
export function useFlowTogether(row: RefObject<HTMLElement | null>, current: number, flowing = false) {
  /** How far each page went up behind the tabs. */
  const [ways] = useState(() => new Map<number, number>());

  useLayoutEffect(() => {
    const pages = row.current!;
    const scroller = flowing && scrollerOf(pages);
    if (!scroller) return;
    const tabs = pages.previousElementSibling as HTMLElement;
    const gone = () => tabs.getBoundingClientRect().bottom - pages.getBoundingClientRect().top;
    // However short a page is, the tabs can stay at the top.
    pages.style.minHeight = `${scroller.clientHeight - tabs.offsetHeight}px`;

    /** Where the tabs reach the top. */
    let start = Number.POSITIVE_INFINITY;
    if (ways.size) {
      start = scroller.scrollTop - gone();
      scroller.scrollTop = start + (ways.get(current) ?? 0);
    }
    const place = () => {
      const way = gone();
      if (way > 0) start = scroller.scrollTop - way;
      // As long as something above the tabs is seen, every page begins at its top.
      if (scroller.scrollTop < start - 1) ways.clear();
      else ways.set(current, way);
      [...pages.children].forEach((page, i) => {
        (page as HTMLElement).style.translate = i === current ? '' : `0 ${way - (ways.get(i) ?? 0)}px`;
      });
    };
    place();
    scroller.addEventListener('scroll', place, { passive: true });
    return () => scroller.removeEventListener('scroll', place);
  }, [row, current, flowing, ways]);
}
