import { PagedList } from '#/kit';
import { Networking } from '#/net';
import { type FeedEntry, feedEntries } from './feedEntries';
import type { HomeDataCache } from './HomeDataCache';

/** What one tab of the home page shows: last time's cards at first, then what the server sends. */
export class HomeCategoryModel {
  private fresh = false;

  readonly feed = new PagedList<FeedEntry>({
    id: ({ id }) => id,
    load: async page => {
      const { success, data } = await Networking.getHomeList({ taleType: this.typeId, page });
      if (!success) return;
      if (page === 1) {
        this.fresh = true;
        this.cache.write(this.typeId, data);
      }
      return { items: feedEntries(data, page), more: data.list.length > 0 };
    },
  });

  constructor(
    readonly typeId: number,
    private cache: HomeDataCache,
  ) {
    const known = cache.read(typeId);
    if (known) this.feed.change(() => feedEntries(known, 1));
  }

  /** The tab was selected. */
  open() {
    if (!this.fresh) void this.feed.loadMore();
  }
}
