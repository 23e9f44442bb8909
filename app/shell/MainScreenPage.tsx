/*
 * Stacks the pages of `tabs` on top of each other and shows the one that `MainScreenModel` names,
 * with the tab bar below and a notice while the phone is offline. Switching changes no more than
 * which page is hidden, so scroll positions and input survive it.
 */
import { WifiOff } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { connectivity } from '#/device';
import { useBack, useModel } from '#/nav';
import { S } from '#/texts';
import { CustomTabBar } from './CustomTabBar';
import { MainScreenModel } from './MainScreenModel';
import { tabs } from './tabs';

/** The home of a signed-in user: pages that keep their state, and the bar that switches between them. */
const MainScreenPage = observer(() => {
  const screen = useModel(() => new MainScreenModel());
  useBack(stay);
  // Until `allDrawn` is set just the first tab's page is built, which spares the start the work
  // for the others.
  const drawn = screen.allDrawn ? tabs : tabs.slice(0, 1);
  // A hidden page stays mounted, but the browser skips its painting, and `inert` keeps taps and
  // focus out of it. A tab without `Page` adds nothing here.
  return (
    <div className="flex h-full flex-col">
      <div className="relative min-h-0 flex-1">
        {drawn.map(
          ({ name, Page }) =>
            Page && (
              <div
                key={name}
                className={`absolute inset-0 ${name === screen.tab ? '' : '[content-visibility:hidden]'}`}
                inert={name !== screen.tab}
              >
                <Page />
              </div>
            ),
        )}
        {!connectivity.online && (
          <p
            role="status"
            className="absolute inset-x-0 bottom-0 flex h-32 items-center justify-center gap-6 bg-surface text-12 text-ink-soft transition-transform duration-200 starting:translate-y-full"
          >
            <WifiOff className="size-14" />
            {S.Offline}
          </p>
        )}
      </div>
      <CustomTabBar screen={screen} />
    </div>
  );
});

export default MainScreenPage;

/**
 * Stands outside the component, so each render hands over the same function.
 */
const stay = () => true;
