import { action, computed, observable, observableRef } from 'mobx';
import { PagedList } from '#/kit';
import { PageModel } from '#/nav';
import { pay } from '#/session';
import type { BookChapterModel, BookDetailModel, BookUnlockModel, Somebody } from '#wire';
import { getHtml, Networking } from './calls';
import { NovelPlace } from './NovelPlace';
import { SensorsUtil } from './reports';

/** A page with what it says; nothing as long as it is locked. */
export type LoadedPage = BookChapterModel & { html: string };

const COINS = 2;

/** A novel that is being read: the pages that follow each other on the screen, and all that there are. */
export class BookReadProvider extends PageModel {
  readonly indexId: string;
  @observableRef accessor detailModel: BookDetailModel | undefined;
  @observableRef accessor pageList: readonly LoadedPage[] = [];
  /** Where reading began: each new one is scrolled to. */
  @observableRef accessor start = { paragraph: 0 };
  /** The page that is being read. */
  @observable accessor currentPage = 0;
  /** The first page could not be had. */
  @observable accessor hasFailed = false;
  /** What the service says about that. */
  @observable accessor refusal = '';
  /** The next page could not be had. */
  @observable accessor nextFailed = false;

  readonly chapters = new PagedList<BookChapterModel>({
    load: async () => {
      const { success, data } = await Networking.postNovelChapterList({ indexId: this.indexId });
      return success ? { items: data.list, more: false } : undefined;
    },
  });
  readonly unlockTypes = new PagedList<BookUnlockModel>({
    load: async () => {
      const { success, data } = await Networking.postBookUnlockTypes({ indexId: this.indexId });
      return success
        ? { items: data.popData.filter(({ unlockType }) => unlockType === COINS), more: false }
        : undefined;
    },
  });

  private readonly place: NovelPlace;
  private readonly loading = new Set<number>();

  constructor({ id }: Somebody) {
    super();
    this.indexId = id;
    this.place = new NovelPlace(id);
    const since = Date.now();
    this.own(() => {
      const seconds = Math.floor((Date.now() - since) / 1000);
      SensorsUtil.reportBookReadTime(seconds, this.detailModel?.title ?? '', id);
    });
    if (id) void this.open();
  }

  /** Where the reader left it, on this phone or on another. */
  open = async () => {
    this.hasFailed = false;
    const { unsent } = this.place;
    void this.place.tell();
    void this.chapters.refresh();
    const [detail, page] = await Promise.all([
      Networking.postNovelDetail({ indexId: this.indexId }),
      this.load(unsent?.page),
    ]);
    if (this.closed) return;
    if (!detail.data.detail || !page) return void this.fail(detail.success ? '' : detail.msg);
    this.detailModel = detail.data.detail;
    this.show(page, unsent?.paragraph ?? page.paragraph);
  };

  @action private fail(refusal: string) {
    this.hasFailed = true;
    this.refusal = refusal;
  }

  /** Nothing when it can't be had. */
  private async load(page?: number): Promise<LoadedPage | undefined> {
    const { success, data } = await Networking.postNovelRead({ indexId: this.indexId, page });
    if (!success || !data.page) return undefined;
    SensorsUtil.reportNovelRead(this.detailModel?.title ?? '', this.indexId, data.page);
    const html = data.isAvailable && data.link ? await getHtml(data.link) : '';
    return html || !data.isAvailable ? { ...data, html } : undefined;
  }

  /** From here on one reads. */
  @action private show(page: LoadedPage, paragraph: number) {
    this.pageList = [page];
    this.start = { paragraph };
    this.currentPage = page.page;
    this.nextFailed = false;
  }

  private get last() {
    return this.pageList.at(-1);
  }

  private chapterAt = (number: number) => this.chapters.items.find(({ page }) => page === number);

  /** Nothing follows the last page that is there. */
  @computed get isWhole() {
    const { last } = this;
    return !!last && !last.options.length && this.chapters.items.length > 0 && !this.chapterAt(last.page + 1);
  }

  /** The page that follows, where there is no choice. It comes before the reader has reached it. */
  loadNext = async () => {
    const { last } = this;
    if (!last?.isAvailable || last.options.length || this.isWhole) return;
    await this.append(last.page + 1);
  };

  /** A page after those that are there: the next one, or the one that the reader has chosen. */
  async append(number: number) {
    const { last } = this;
    if (this.loading.has(number)) return;
    this.loading.add(number);
    this.nextFailed = false;
    const page = await this.loadListed(number);
    this.loading.delete(number);
    if (this.closed || last !== this.last) return;
    if (page) this.pageList = [...this.pageList, page];
    else this.nextFailed = true;
  }

  /** What is known to be locked isn't asked for. */
  private async loadListed(number: number) {
    const known = this.chapterAt(number);
    return known?.isAvailable === false ? { ...known, html: '' } : this.load(number);
  }

  loadPrevious = async () => {
    const [first] = this.pageList;
    const number = (first?.page ?? 0) - 1;
    if (number < 1 || this.loading.has(number)) return;
    this.loading.add(number);
    const page = await this.loadListed(number);
    this.loading.delete(number);
    if (!this.closed && page && first === this.pageList[0]) this.pageList = [page, ...this.pageList];
  };

  /** Answers whether the page is there. */
  async jumpTo(number: number) {
    const page = await this.load(number);
    if (!page || this.closed) return false;
    this.show(page, 0);
    return true;
  }

  async unlock({ unlockType, coins }: BookUnlockModel) {
    const { indexId, detailModel } = this;
    SensorsUtil.reportBookClick('Book_Unlock_Dialog', 'chapter_unlock_click', {
      id: indexId,
      name: detailModel?.title,
      unlock_type: 'BookUnlockType.coins',
    });
    if (!(await pay(coins, undefined, () => Networking.postUnlockBook({ indexId, unlockType })))) return false;
    this.unlockTypes.clear();
    await Promise.all([this.chapters.refresh(), this.openLocked()]);
    return true;
  }

  /** The locked pages in sight say now what they say. */
  private async openLocked() {
    const opened = await Promise.all(
      this.pageList.map(async page => (page.isAvailable ? page : ((await this.load(page.page)) ?? page))),
    );
    if (!this.closed) this.pageList = opened;
  }

  /** The reader rests at this paragraph. */
  readAt(page: number, paragraph: number, isEndInSight: boolean) {
    this.currentPage = page;
    this.place.keep({ page, paragraph, isEnd: isEndInSight && this.isWhole });
  }
}
