/*
 * Loads banners, novels and activities in one call and drops entries whose link the router can't
 * follow. The three lists travel together as a single item of a PagedList, which
 * HomeReloadTabsEvent refreshes for as long as the pod lives.
 */
import { EventBusUtils, HomeReloadTabsEvent } from '#/events';
import { RouterGateway } from '#/features/links';
import { PagedList } from '#/kit';
import { PageModel } from '#/nav';
import type { UserActivityResponse } from '#wire';
import { Networking } from './calls';

/** What the Discover page shows; what leads nowhere is left out. */
export class ActivityPod extends PageModel {
  /** It comes whole, as the only row. */
  readonly shown = new PagedList<UserActivityResponse>({
    async load() {
      const { success, data } = await Networking.getActivities();
      // No answer is given on failure, so the list keeps what it had.
      if (!success) return;
      const { banners, novels, activities } = data;
      const leads = ({ deeplink }: { deeplink: string }) => RouterGateway.leads(deeplink);
      const shown = {
        banners: banners.filter(leads),
        novels: novels.filter(leads),
        activities: activities.filter(leads),
      };
      return { items: [shown], more: false };
    },
  });

  constructor() {
    super();
    this.own(EventBusUtils.on(HomeReloadTabsEvent, () => void this.shown.refresh()));
  }
}
