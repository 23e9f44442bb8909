/*
 * Builds the home screen and tells the model how long it is in sight. `HomePage` holds the model
 * and shows the feeds once there is a tab, else a placeholder while the tabs load, or a screen to
 * retry. `Feeds` passes tab choices to the model, and `useShown` passes on visibility.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { AppLifeCycleEvent } from '#/device';
import { EventBusUtils } from '#/events';
import { TabPages, Tabs, TKLoadingFailScreen } from '#/kit';
import { useModel } from '#/nav';
import { appConfig } from '#/session';
import { texts } from '#/texts';
import { FeedPlaceholder } from './FeedPlaceholder';
import { HomeAppBar } from './HomeAppBar';
import { HomeModel } from './HomeModel';
import { HomeTabBarViewItem } from './HomeTabBarViewItem';

/** The first page of the main screen: people worth meeting. */
export const HomePage = observer(() => {
  const home = useModel(() => new HomeModel());
  const page = useShown(home);
  const { current, loading } = home;
  return (
    <div ref={page} className="safe-top flex h-full flex-col">
      <h1 className="sr-only">Melvo</h1>
      <HomeAppBar />
      {current && <Feeds home={home} />}
      {!current && (loading ? <FeedPlaceholder /> : <TKLoadingFailScreen onRetry={() => home.requestData()} />)}
    </div>
  );
});

const Feeds = observer(({ home }: { home: HomeModel }) => {
  // Tabs and TabPages share this object and so agree on the open tab. The page index also picks
  // from categoryModels, which has to keep the order of typeList.
  const feeds = {
    tabs: appConfig.typeList.map(({ typeId, typeName }) => ({ id: typeId, title: typeName })),
    chosen: home.current!.tabTypeId,
    onChoose: (typeId: number) => home.choose(typeId),
  };
  return (
    <>
      <Tabs {...feeds} className="px-2" />
      <TabPages {...feeds} className="bg-page">
        {(_, i) => <HomeTabBarViewItem key={texts.code} home={home} category={home.categoryModels[i]} />}
      </TabPages>
    </>
  );
});

/** Tells the model whether the page is in sight: not behind another page, and the app in the foreground. */
function useShown(home: HomeModel) {
  const page = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let uncovered = false;
    // Repeats do no harm: the model keeps the first start time and ignores a false without one.
    const tell = () => home.setShown(uncovered && !document.hidden);
    const watch = new IntersectionObserver(seen => {
      // One callback can carry several changes, oldest first, so the last one counts.
      uncovered = seen.at(-1)!.isIntersecting;
      tell();
    });
    watch.observe(page.current!);
    const stop = EventBusUtils.on(AppLifeCycleEvent, tell);
    // Leaving the page ends the stretch being timed, which would otherwise go unreported.
    return () => {
      watch.disconnect();
      stop();
      home.setShown(false);
    };
  }, [home]);
  return page;
}
