/*
 * Opens a menu next to an element and resolves with the id of the tapped item. `openMenu` measures
 * the anchor and pushes a layer, `Menu` draws the rows, and `place` positions the box once its
 * size is known.
 */
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { nav } from '#/nav';
import { Tap } from '../buttons/Tap';
import { Over } from './Over';

export interface MenuItem<Id> {
  id: Id;
  /**
   * Also the React key of the row, so titles within one menu must differ.
   */
  title: string;
  icon?: ReactNode;
}

const EDGE = 10;
const ARROW = 6;

/**
 * Opens a small menu beside a control and answers the chosen item's id:
 * `onClick={async event => { const choice = await openMenu(event.currentTarget, items); … }}`
 */
export function openMenu<Id>(anchor: Element, items: readonly MenuItem<Id>[]) {
  // A snapshot in viewport coordinates: the menu doesn't follow the anchor if that moves later.
  const box = anchor.getBoundingClientRect();
  const label = anchor.getAttribute('aria-label') ?? anchor.textContent;
  return nav.push<Id>(close => <Menu anchor={box} label={label} items={items} onPick={close} />, {
    over: true,
  });
}

function Menu<Id>({
  anchor,
  label,
  items,
  onPick,
}: {
  anchor: DOMRect;
  label: string;
  items: readonly MenuItem<Id>[];
  onPick: (id: Id) => void;
}) {
  const box = useRef<HTMLDivElement>(null);
  // A layout effect, so the box is measured and placed before the browser paints it.
  useLayoutEffect(() => place(box.current!, anchor), [anchor]);
  return (
    <Over dim={0.3} label={label} ref={box} className="menu">
      <span className="menu-arrow" />
      <div className="min-w-117 max-w-260 overflow-clip rounded-10 bg-surface">
        {items.map((item, i) => (
          <Tap
            key={item.title}
            className={`flex h-49 w-full items-center gap-8 px-14 text-14 text-ink-soft ${i ? 'border-t border-fill' : ''}`}
            onClick={() => onPick(item.id)}
          >
            {item.icon && <span className="grid size-20 place-items-center *:size-20">{item.icon}</span>}
            <span className="truncate">{item.title}</span>
          </Tap>
        ))}
      </div>
    </Over>
  );
}

/** Above the anchor where there is room, else below; never closer than 10 to the sides. */
function place(menu: HTMLElement, anchor: DOMRect) {
  const screen = menu.parentElement!.getBoundingClientRect();
  const center = anchor.left + anchor.width / 2 - screen.left;
  // On a screen 390 wide, a menu of 120 centred on 360 would start at 300 but is held at 390 - 120
  // - 10 = 260. If the menu is too wide for both margins, the left one wins.
  const x = Math.max(EDGE, Math.min(center - menu.offsetWidth / 2, screen.width - menu.offsetWidth - EDGE));
  const above = anchor.top - screen.top - menu.offsetHeight - ARROW > EDGE;
  // Still in viewport coordinates; `screen.top` comes off when the style is written.
  const y = above ? anchor.top - menu.offsetHeight - ARROW : anchor.bottom + ARROW;
  menu.dataset.side = above ? 'above' : 'below';
  menu.style.left = `${x}px`;
  menu.style.top = `${y - screen.top}px`;
  // The anchor's centre measured from the menu's left edge, 360 - 260 = 100 in that example, so it
  // stays on the anchor when the box is shifted.
  menu.style.setProperty('--from-x', `${center - x}px`);
  menu.style.setProperty('--from-y', above ? '100%' : '0%');
}
