/*
 * Draws one tab's feed as a two-column paged list that can be pulled to refresh, with the rank
 * banner above it on the FOR_YOU tab alone. Each entry becomes a `Cell`, which picks the drawing
 * by the entry's kind and tells the home model when it was seen.
 */
import { memo } from 'react';
import { HomeRankBannerView } from '#/features/discover';
import { ExposureDetector, PagedView, Picture, PullToRefresh, Shimmer, Tap } from '#/kit';
import { CardPlaceholder } from './FeedPlaceholder';
import type { FeedEntry } from './feedEntries';
import type { HomeCategoryModel } from './HomeCategoryModel';
import { HomeFeedItem } from './HomeFeedItem';
import type { HomeModel } from './HomeModel';
import { HomeOperationListItem } from './HomeOperationListItem';
import { tapBanner } from './taps';

const FOR_YOU = 1;

/** The feed of one tab. It is drawn anew in another language. */
export const HomeTabBarViewItem = memo(({ home, category }: { home: HomeModel; category: HomeCategoryModel }) => (
  <PullToRefresh onRefresh={() => category.feed.refresh()}>
    {category.tabTypeId === FOR_YOU && (
      <HomeRankBannerView instead={<Shimmer className="mx-14 mb-8 h-44 rounded-12" />} />
    )}
    <PagedView list={category.feed} columns={2} className="gap-8 px-14 pt-4 pb-12" placeholder={<CardPlaceholder />}>
      {entry => <Cell key={entry.id} home={home} entry={entry} />}
    </PagedView>
  </PullToRefresh>
));

/**
 * Blocks are watched as well, but `seen` passes over them. Because of memo, a redraw of the list
 * reaches a cell only when its entry is another object, so a changed entry has to be a new one.
 */
const Cell = memo(({ home, entry }: { home: HomeModel; entry: FeedEntry }) => (
  <ExposureDetector fraction={1} eachTime onExposed={() => home.seen(entry)}>
    {entry.kind === 'card' && <HomeFeedItem card={entry.card} />}
    {entry.kind === 'block' && <HomeOperationListItem block={entry.block} />}
    {entry.kind === 'banner' && (
      <Tap className="block w-full" onClick={() => tapBanner(entry.banner)}>
        <Picture src={entry.banner.coverImage} className="h-210 rounded-12 bg-skeleton" />
      </Tap>
    )}
  </ExposureDetector>
));
