import { observer } from 'mobx-react-lite';
import { type ReactNode, useDeferredValue, useLayoutEffect, useRef, useState } from 'react';
import { texts } from '#/texts';
import type { TabsProps } from './Tabs';
import { useFlowTogether } from './useFlowTogether';
import './tab-pages.css';

interface TabPagesProps<Id> extends TabsProps<Id> {
  /** Draws the page of a tab. It scrolls by itself. */
  children: (id: Id, index: number) => ReactNode;
  /** What each page looks like. */
  className?: string;
  /** The pages scroll with what lies above them; the tabs, right before them, stay: `sticky top-0 z-1 bg-page`. */
  flowing?: boolean;
}

/**
 * The pages behind `Tabs`, side by side. A finger moves from one to the next, a tapped tab jumps:
 * `<Tabs {...kinds} /> <TabPages {...kinds}>{kind => <Results kind={kind} />}</TabPages>`
 */
export const TabPages = observer(
  <Id extends string | number>({ tabs, chosen, onChoose, children, className = '', flowing }: TabPagesProps<Id>) => {
    const row = useRef<HTMLDivElement>(null);
    const current = tabs.findIndex(({ id }) => id === chosen);
    const drawn = useDrawn(current);
    const { code } = texts;

    // biome-ignore lint/correctness/useExhaustiveDependencies: the row runs the other way in another language
    useLayoutEffect(() => {
      const box = row.current!;
      const page = box.children[current];
      if (!page || pageAt(box) === current) return;
      box.scrollLeft = current * box.clientWidth * (document.dir === 'rtl' ? -1 : 1);
      page.animate([{ opacity: 0, scale: 0.98 }, {}], { duration: 200, easing: 'ease-out' });
    }, [current, code]);

    useFlowTogether(row, current, flowing);

    const follow = () => {
      const tab = tabs[pageAt(row.current!)];
      if (tab && tab.id !== chosen) onChoose(tab.id);
    };
    return (
      <div
        ref={row}
        className="tab-pages"
        data-flowing={flowing}
        onScroll={event => event.target === row.current && follow()}
      >
        {tabs.map(({ id, title }, i) => (
          <section
            key={id}
            role="tabpanel"
            aria-label={title}
            className={`tab-page ${className}`}
            inert={i !== current}
            data-still={i !== current || undefined}
          >
            {drawn.has(i) && children(id, i)}
          </section>
        ))}
      </div>
    );
  },
);

const pageAt = ({ scrollLeft, clientWidth }: Element) => Math.round(Math.abs(scrollLeft) / clientWidth);

/** The pages that were opened stay; their neighbours are drawn when there is time, so that a swipe finds them there. */
function useDrawn(current: number) {
  const [drawn] = useState(() => new Set<number>());
  const settled = useDeferredValue(current, -9);
  for (const page of [current, settled - 1, settled + 1]) drawn.add(page);
  return drawn;
}
