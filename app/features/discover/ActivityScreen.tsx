/*
 * Shows the Discover page: banners on top, then a row of novels, then a column of activities.
 * ActivityPod holds the data, and PagedView calls the render function with its single item, which
 * carries the three lists together. Being seen is reported through ExposureDetector. The content
 * is keyed by the language code, so a change of language builds it anew.
 */
import { ExposureDetector, PagedView } from '#/kit';
import { useModel } from '#/nav';
import { texts } from '#/texts';
import type { UserActivityResponse } from '#wire';
import { ActivityCard } from './ActivityCard';
import { ActivityPod } from './ActivityPod';
import { Banners } from './Banners';
import { NovelRankCard } from './NovelRankCard';
import { SensorsUtil } from './reports';
import { S } from './texts';

/** What is going on: the third page of the main screen, dark in every look of the app. */
export default function ActivityScreen() {
  const pod = useModel(() => new ActivityPod());
  return (
    <ExposureDetector className="h-full" onExposed={() => SensorsUtil.reportEvent('Activity_Page_Show')}>
      <div data-theme="dark" className="h-full overflow-y-auto overscroll-contain bg-page text-ink">
        <h1 className="sr-only">{S.Discover}</h1>
        <PagedView list={pod.shown}>{shown => <Activities key={texts.code} shown={shown} />}</PagedView>
      </div>
    </ExposureDetector>
  );
}

/**
 * An empty list of novels leaves out its whole row, padding included. The index handed down
 * decides the colours of the cards and the number on a novel.
 */
const Activities = ({ shown: { banners, novels, activities } }: { shown: UserActivityResponse }) => (
  <div className="pb-24">
    <Banners banners={banners} />
    {novels.length > 0 && (
      <div className="flex gap-8 px-14 pt-16">
        {novels.map((novel, position) => (
          <NovelRankCard key={novel.id} novel={novel} position={position} />
        ))}
      </div>
    )}
    <div className="flex flex-col gap-16 px-14 pt-16">
      {activities.map((activity, position) => (
        <ActivityCard key={activity.id} activity={activity} position={position} />
      ))}
    </div>
  </div>
);
