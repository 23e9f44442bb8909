import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { AppLifeCycleEvent } from '#/device';
import { EventBusUtils } from '#/events';
import { MelvoLoop, Tabs, TKLoadingFailScreen } from '#/kit';
import { useModel } from '#/nav';
import { appConfig } from '#/session';
import { FeedPlaceholder } from './FeedPlaceholder';
import { HomeModel } from './HomeModel';
import { HomePages } from './HomePages';

/** The first page of the main screen: people worth meeting. */
export const HomePage = observer(() => {
  const home = useModel(() => new HomeModel());
  const page = useShown(home);
  const { current, loading } = home;
  return (
    <div ref={page} className="safe-top flex h-full flex-col">
      <header className="shrink-0">
        <h1 className="flex h-48 items-center gap-6 px-16 text-22 font-semibold">
          <MelvoLoop drawn={1} className="w-28" />
          Melvo
        </h1>
        {current && <HomeTabBar home={home} />}
      </header>
      {current && <HomePages home={home} />}
      {!current && (loading ? <FeedPlaceholder /> : <TKLoadingFailScreen onRetry={() => home.requestData()} />)}
    </div>
  );
});

const HomeTabBar = observer(({ home }: { home: HomeModel }) => (
  <Tabs
    tabs={appConfig.typeList.map(({ typeId, typeName }) => ({ id: typeId, title: typeName }))}
    chosen={home.current!.tabTypeId}
    onChoose={typeId => home.choose(typeId)}
    className="px-4"
  />
));

/** Tells the model whether the page is in sight: not behind another page, and the app in the foreground. */
function useShown(home: HomeModel) {
  const page = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let uncovered = false;
    const tell = () => home.setShown(uncovered && !document.hidden);
    const watch = new IntersectionObserver(seen => {
      uncovered = seen.at(-1)!.isIntersecting;
      tell();
    });
    watch.observe(page.current!);
    const stop = EventBusUtils.on(AppLifeCycleEvent, tell);
    return () => {
      watch.disconnect();
      stop();
      home.setShown(false);
    };
  }, [home]);
  return page;
}
