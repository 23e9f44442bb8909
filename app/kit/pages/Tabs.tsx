import { type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import { gliding } from '#/device';

export interface Tab<Id> {
  id: Id;
  title: string;
}

export interface TabsProps<Id> {
  tabs: readonly Tab<Id>[];
  chosen: Id;
  onChoose: (id: Id) => void;
}

const steps: Record<string, number> = { ArrowRight: 1, ArrowLeft: -1 };

/** A row of tabs that scrolls when it is too long; a short line glides below the chosen one. */
export function Tabs<Id extends string | number>({
  tabs,
  chosen,
  onChoose,
  className = '',
}: TabsProps<Id> & { className?: string }) {
  const row = useRef<HTMLDivElement>(null);
  const line = useRef<HTMLSpanElement>(null);

  useLayoutEffect(() => {
    const box = row.current!;
    const settle = (behavior: ScrollBehavior) => {
      const tab = box.children[tabs.findIndex(({ id }) => id === chosen)] as HTMLElement | undefined;
      if (!tab) return;
      const middle = tab.offsetLeft + tab.offsetWidth / 2;
      const way = document.dir === 'rtl' ? box.clientWidth - middle : middle;
      line.current!.style.setProperty('--way', `${way}px`);
      line.current!.hidden = false;
      box.scrollBy({ left: middle - box.scrollLeft - box.clientWidth / 2, behavior });
    };
    settle(gliding());
    // Another language or a late font gives the tabs other widths.
    const sizes = new ResizeObserver(() => settle('instant'));
    for (const tab of box.children) sizes.observe(tab);
    return () => sizes.disconnect();
  }, [chosen, tabs]);

  /** The row is one stop for the keyboard; its arrows go from tab to tab. */
  const walk = (event: KeyboardEvent) => {
    const step = (steps[event.key] ?? 0) * (document.dir === 'rtl' ? -1 : 1);
    const at = tabs.findIndex(({ id }) => id === chosen) + step;
    if (!step || !tabs[at]) return;
    event.preventDefault();
    onChoose(tabs[at].id);
    (row.current!.children[at] as HTMLElement).focus({ preventScroll: true });
  };

  return (
    <div
      ref={row}
      role="tablist"
      className={`relative flex h-44 shrink-0 overflow-x-auto scrollbar-none ${className}`}
      onKeyDown={walk}
    >
      {tabs.map(({ id, title }) => (
        <button
          key={id}
          type="button"
          role="tab"
          aria-selected={id === chosen}
          tabIndex={id === chosen ? 0 : -1}
          className="pressable shrink-0 px-12 text-14 aria-selected:font-semibold aria-selected:text-main"
          onClick={() => onChoose(id)}
        >
          {title}
        </button>
      ))}
      {/* It appears where it belongs, instead of gliding there from the edge. */}
      <span
        ref={line}
        hidden
        className="pointer-events-none absolute start-0 bottom-2 -ms-14 h-2 w-28 translate-x-[calc(var(--way)*var(--start))] rounded-1 bg-main transition-[translate] duration-250"
      />
    </div>
  );
}
