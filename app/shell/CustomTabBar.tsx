/*
 * Draws a button for each entry of `tabs` and marks the one that `MainScreenModel` has in view. A
 * tap goes to `screen.show`, which switches the page or, for an entry with `open`, calls that and
 * leaves the mark where it was. The bar keeps no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { Tap } from '#/kit';
import type { MainScreenModel } from './MainScreenModel';
import { type Tab, tabs } from './tabs';

/** The main screen's pages, one tap away. */
export const CustomTabBar = observer(({ screen }: { screen: MainScreenModel }) => (
  <nav className="safe-bottom relative z-10 shrink-0 bg-page">
    <div className="flex h-55 justify-around">
      {tabs.map(tab => (
        <Item key={tab.name} tab={tab} chosen={tab.name === screen.tab} onTap={() => screen.show(tab.name)} />
      ))}
    </div>
  </nav>
));

/**
 * Being an observer itself, it redraws alone when something its badge or title reads has changed.
 */
const Item = observer(({ tab, chosen, onTap }: { tab: Tab; chosen: boolean; onTap: () => void }) => {
  const badge = tab.badge?.();
  return (
    <Tap
      rapid
      aria-current={chosen ? 'page' : undefined}
      className={`relative flex h-full w-60 flex-col items-center gap-2 pt-8 ${chosen ? 'text-main' : 'text-tab-idle'}`}
      onClick={onTap}
    >
      <tab.Glyph />
      <span className={`max-w-full truncate text-10 leading-14 ${chosen ? 'font-medium' : ''}`}>{tab.title()}</span>
      {badge && (
        <span className="absolute end-8 top-0 min-w-16 rounded-8 bg-badge px-4 text-center font-medium text-12 text-white leading-16">
          {badge}
        </span>
      )}
    </Tap>
  );
});
