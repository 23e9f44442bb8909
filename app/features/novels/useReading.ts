import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { BookReadProvider } from './BookReadProvider';

/** The reader has come to rest after so long. */
const REST_MS = 300;
/** Design points below the top at which the line stands that one reads. */
const LINE = 24;

const pagesIn = (box: HTMLElement) => [...box.querySelectorAll<HTMLElement>('[data-page]')];
const paragraphsIn = (page: Element) => [...page.querySelectorAll('.novel-text > *')];

/** Some browsers do it by themselves. */
const KEEPS_LINES = CSS.supports('overflow-anchor', 'auto');

/** What comes into sight on the way takes its true height only then: a few frames later all of it stands. */
function scrollTo(paragraph: Element, frames = 6) {
  let next = 0;
  const step = () => {
    paragraph.scrollIntoView();
    if (frames-- > 0) next = requestAnimationFrame(step);
  };
  step();
  return () => cancelAnimationFrame(next);
}

/** Takes the reader to where they stopped, keeps the lines still when a page comes before them, and notes where they are. */
export function useReading(model: BookReadProvider, box: RefObject<HTMLElement | null>) {
  const { pageList, start } = model;
  const first = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const [page] = pagesIn(box.current!);
    const paragraph = start.paragraph && page ? paragraphsIn(page)[start.paragraph] : undefined;
    first.current = page;
    if (!paragraph) box.current!.scrollTop = 0;
    else return scrollTo(paragraph);
  }, [start, box]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the pages may move them
  useLayoutEffect(() => {
    const [page] = pagesIn(box.current!);
    const before = first.current;
    if (!KEEPS_LINES && page && before?.isConnected && page !== before)
      box.current!.scrollTop += before.offsetTop - page.offsetTop;
    first.current = page;
  }, [pageList, box]);

  useEffect(() => {
    const scroller = box.current!;
    const note = () => {
      const { top, bottom, width } = scroller.getBoundingClientRect();
      const line = top + (LINE * width) / 375;
      const page = pagesIn(scroller).find(page => page.getBoundingClientRect().bottom > line);
      if (!page) return;
      const paragraph = paragraphsIn(page).findIndex(paragraph => paragraph.getBoundingClientRect().bottom > line);
      const isEndInSight = pagesIn(scroller).at(-1)!.getBoundingClientRect().bottom <= bottom;
      model.readAt(Number(page.dataset.page), Math.max(0, paragraph), isEndInSight);
    };
    let rest: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(rest);
      rest = setTimeout(note, REST_MS);
    };
    scroller.addEventListener('scroll', wait, { passive: true });
    return () => {
      clearTimeout(rest);
      scroller.removeEventListener('scroll', wait);
    };
  }, [model, box]);
}
