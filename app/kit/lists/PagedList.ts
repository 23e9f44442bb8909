import { action, computed, observableRef } from 'mobx';

export interface LoadedPage<T> {
  items: T[];
  /** Whether a further page may follow. */
  more: boolean;
}

export interface PagedListOptions<T> {
  /** Fetches a page, the first one being 1. Answers nothing when that failed, and why where another try can't help. */
  load: (page: number) => Promise<LoadedPage<T> | string | undefined>;
  /** What a row is known by. Rows that come a second time, because new ones moved the pages, are left out. */
  id?: (item: T) => unknown;
}

export type PagedListState = 'loading' | 'failed' | 'empty' | 'ready' | 'loadingMore' | 'moreFailed' | 'end';

/**
 * Every list that arrives in pages. `PagedView` draws it and asks for the next page; a first page that should be on its
 * way before the list is seen is asked for with `refresh()`.
 */
export class PagedList<T> {
  /** The rows. A new list with each change. */
  @observableRef accessor items: readonly T[] = [];
  /** The page that is on its way, or 0. */
  @observableRef private accessor loading = 0;
  @observableRef private accessor failed = false;
  /** Why there is nothing, after the first page was refused. */
  @observableRef accessor refusal = '';
  @observableRef private accessor more = true;
  /** The last page that has arrived. */
  private page = 0;
  private newest = 0;

  constructor(private options: PagedListOptions<T>) {}

  @computed get state(): PagedListState {
    if (!this.items.length) {
      if (!this.more) return 'empty';
      return this.failed && !this.loading ? 'failed' : 'loading';
    }
    if (this.loading > 1) return 'loadingMore';
    if (this.failed) return 'moreFailed';
    return this.more ? 'ready' : 'end';
  }

  /** Fetches the first page anew; the rows stay until it is there. Answers whether it came. */
  refresh(): Promise<boolean> {
    return this.fetch(1);
  }

  async loadMore() {
    if (this.more && !this.loading) await this.fetch(this.items.length ? this.page + 1 : 1);
  }

  /** Forgets all rows, for another question to the same list. */
  @action clear() {
    this.newest++;
    this.items = [];
    this.page = this.loading = 0;
    this.failed = false;
    this.more = true;
  }

  /** Changes rows by hand: one was deleted, written, or is still known from last time. */
  @action change(edit: (items: readonly T[]) => readonly T[]) {
    this.items = edit(this.items);
  }

  private async fetch(page: number) {
    const load = this.start(page);
    let loaded: LoadedPage<T> | string | undefined;
    try {
      loaded = await this.options.load(page);
    } catch (error) {
      console.error('A page of a list could not be read', error);
    }
    const arrived = typeof loaded === 'object' ? loaded : undefined;
    if (load === this.newest) this.finish(page, arrived, typeof loaded === 'string' ? loaded : '');
    return !!arrived;
  }

  @action private start(page: number) {
    this.loading = page;
    return ++this.newest;
  }

  @action private finish(page: number, loaded: LoadedPage<T> | undefined, refusal: string) {
    this.loading = 0;
    this.refusal = refusal;
    const refreshed = page === 1 && this.page > 0 && this.items.length > 0;
    // A refresh that fails leaves the list as it was.
    this.failed = !loaded && !refreshed;
    if (!loaded) return;
    this.items = page > 1 ? [...this.items, ...this.unknown(loaded.items)] : loaded.items;
    this.more = loaded.more && loaded.items.length > 0;
    this.page = page;
  }

  private unknown(items: T[]) {
    const { id } = this.options;
    if (!id) return items;
    const known = new Set(this.items.map(id));
    return items.filter(item => !known.has(id(item)));
  }
}
