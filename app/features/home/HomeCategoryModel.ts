import { pendingLink } from '#/features/links';
import { PagedList } from '#/kit';
import { Networking } from './calls';
import { type FeedEntry, feedEntries } from './feedEntries';
import type { HomeDataCache } from './HomeDataCache';

/** What one tab of the home page shows: last time's cards at first, then what the server sends. */
export class HomeCategoryModel {
  private fresh = false;

  readonly feed = new PagedList<FeedEntry>({
    id: ({ id }) => id,
    load: async page => {
      const { tabTypeId: taleType } = this;
      const { success, data } = await Networking.getHomeList({ taleType, page, ...pendingLink.target });
      if (!success) return;
      if (page === 1) {
        this.fresh = true;
        this.cache.write(taleType, data);
      }
      return { items: feedEntries(data, page), more: data.list.length > 0 };
    },
  });

  constructor(
    readonly tabTypeId: number,
    private cache: HomeDataCache,
  ) {
    const known = cache.read(tabTypeId);
    if (known) this.feed.change(() => feedEntries(known, 1));
  }

  /** The tab came into view. */
  open() {
    if (!this.fresh) void this.feed.loadMore();
  }
}
