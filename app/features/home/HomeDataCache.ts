import { CSpKeys, CSpUtil } from '#/device';
import { HomeFeedPage } from '#wire';

/** The first page of each tab as it came last, for the next start. Every user has their own. */
export class HomeDataCache {
  private key = CSpKeys.own('HomeDataCache');
  private pages = CSpUtil.getObject<Record<number, unknown>>(this.key) ?? {};
  private dropped = false;

  read(typeId: number) {
    return HomeFeedPage.read(this.pages[typeId]);
  }

  write(typeId: number, page: HomeFeedPage) {
    if (this.dropped) return;
    this.pages[typeId] = HomeFeedPage.write(page);
    CSpUtil.setObject(this.key, this.pages);
  }

  /** Forgets everything, and what is still on its way. */
  drop() {
    this.dropped = true;
    CSpUtil.remove(this.key);
  }
}
