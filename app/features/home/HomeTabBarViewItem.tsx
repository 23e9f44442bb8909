import { observer } from 'mobx-react-lite';
import { ExposureDetector, PagedView, PullToRefresh } from '#/kit';
import { CardPlaceholder } from './FeedPlaceholder';
import type { FeedEntry } from './feedEntries';
import type { HomeCategoryModel } from './HomeCategoryModel';
import { HomeFeedItem } from './HomeFeedItem';
import type { HomeModel } from './HomeModel';

/** The feed of one tab. */
export const HomeTabBarViewItem = observer(({ home, category }: { home: HomeModel; category: HomeCategoryModel }) => (
  <div className="h-full overflow-y-auto overscroll-contain">
    <PullToRefresh onRefresh={() => category.feed.refresh()}>
      <PagedView list={category.feed} columns={2} className="gap-8 px-12 pt-4 pb-12" placeholder={<CardPlaceholder />}>
        {entry => <Cell key={entry.id} home={home} entry={entry} />}
      </PagedView>
    </PullToRefresh>
  </div>
));

const Cell = observer(({ home, entry }: { home: HomeModel; entry: FeedEntry }) => {
  if (entry.kind !== 'card') return null;
  return (
    <ExposureDetector fraction={1} onExposed={() => home.seen(entry.card)}>
      <HomeFeedItem card={entry.card} onTap={() => home.tapped(entry.card)} />
    </ExposureDetector>
  );
});
