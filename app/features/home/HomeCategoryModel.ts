import { PagedList } from '#/kit';
import { Networking } from '#/net';
import type { HomeCategoryItemModel, HomeTab } from '#wire';

/** One tab of the home page and what it shows. */
export class HomeCategoryModel {
  readonly list = new PagedList<HomeCategoryItemModel>({
    id: ({ type, objectId }) => `${type} ${objectId}`,
    load: async page => {
      const { success, data } = await Networking.getHomeList({ taleType: this.tab.typeId, page });
      return success ? { items: data.list, more: true } : undefined;
    },
  });

  constructor(readonly tab: HomeTab) {}
}
