import { observer } from 'mobx-react-lite';
import { useDeferredValue, useLayoutEffect, useRef, useState } from 'react';
import { texts } from '#/texts';
import type { HomeModel } from './HomeModel';
import { HomeTabBarViewItem } from './HomeTabBarViewItem';
import './home-pages.css';

/** The feeds side by side. A finger moves from one to the next, a tapped tab jumps. */
export const HomePages = observer(({ home }: { home: HomeModel }) => {
  const row = useRef<HTMLDivElement>(null);
  const { categoryModels, currentIndex } = home;
  const drawn = useDrawn(currentIndex);
  const { code } = texts;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the row runs the other way in another language
  useLayoutEffect(() => {
    const box = row.current!;
    if (pageAt(box) === currentIndex) return;
    const page = box.children[currentIndex];
    page.scrollIntoView({ inline: 'start', block: 'nearest', behavior: 'instant' });
    page.animate([{ opacity: 0, scale: 0.98 }, {}], { duration: 200, easing: 'ease-out' });
  }, [currentIndex, code]);

  return (
    <div
      ref={row}
      className="home-pages min-h-0 flex-1"
      onScroll={({ currentTarget }) => home.choose(categoryModels[pageAt(currentTarget)].tabTypeId)}
    >
      {categoryModels.map((category, i) => (
        <section key={category.tabTypeId} className="home-page" data-still={i !== currentIndex || undefined}>
          {drawn.has(i) && <HomeTabBarViewItem key={code} home={home} category={category} />}
        </section>
      ))}
    </div>
  );
});

const pageAt = ({ scrollLeft, clientWidth }: Element) => Math.round(Math.abs(scrollLeft) / clientWidth);

/** The pages that were opened stay; their neighbours are drawn when there is time, so that a swipe finds them there. */
function useDrawn(current: number) {
  const [drawn] = useState(() => new Set<number>());
  const settled = useDeferredValue(current, -9);
  for (const page of [current, settled - 1, settled + 1]) drawn.add(page);
  return drawn;
}
