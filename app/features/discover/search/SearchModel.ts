import { action, observable, observableRef } from 'mobx';
import { checkConnectivity } from '#/device';
import { leadsTo } from '#/features/links';
import { PagedList } from '#/kit';
import { PageModel } from '#/nav';
import { SearchInitBean, type SearchResultListBean } from '#wire';
import { Networking } from '../calls';
import { opens } from './targets';

/** Whoever rests this long has typed what they wanted, for now. */
const REST_MS = 120;

export type SearchTabType = 'character' | 'author' | 'book';

const kinds = {
  character: { category: 'role', list: 'roleList' },
  author: { category: 'author', list: 'authorList' },
  book: { category: 'book', list: 'storyList' },
} as const;

/** What is searched for, and what was found of each kind. */
export class SearchModel extends PageModel {
  /** What stands in the field. */
  @observable accessor typed = '';
  /** What the results belong to; empty before the first search. */
  @observable accessor searchText = '';
  @observable accessor tab: SearchTabType;
  /** What is worth searching for. */
  @observableRef accessor start = SearchInitBean.blank;
  @observable accessor hasFailed = false;

  /** Novels, and the stories among them, are found once one can read them. */
  readonly tabs = (Object.keys(kinds) as SearchTabType[]).filter(
    kind => kind !== 'book' || leadsTo('book', '1') || leadsTo('story', '1'),
  );
  readonly results = Object.fromEntries(this.tabs.map(kind => [kind, this.listOf(kind)])) as Record<
    SearchTabType,
    PagedList<SearchResultListBean>
  >;
  private stopResting = () => {};

  constructor(private first: SearchTabType) {
    super();
    this.tab = this.first;
    void this.load();
    // What could not be loaded is loaded as soon as the network is back.
    this.own(checkConnectivity(online => online && this.hasFailed && void this.load()));
  }

  async load() {
    this.hasFailed = false;
    const { success } = await this.take(Networking.getSearchInit(), start => {
      this.start = start;
    });
    this.hasFailed = !success;
  }

  type(text: string) {
    this.typed = text;
    this.stopResting();
    if (text) this.stopResting = this.later(REST_MS, () => this.search());
    else this.clear();
  }

  @action private clear() {
    this.searchText = '';
    for (const list of Object.values(this.results)) list.clear();
  }

  @action search(text = this.typed) {
    this.stopResting();
    this.typed = text;
    // Whoever asks for the same again wants another try.
    if (!text || (text === this.searchText && this.results[this.tab].state !== 'failed')) return;
    if (!this.searchText) this.tab = this.tabs.includes(this.first) ? this.first : 'character';
    this.searchText = text;
    for (const kind of this.tabs) {
      if (kind === this.tab) void this.renew(this.results[kind]);
      else this.results[kind].clear();
    }
  }

  /** What was found before stays until there is something new; but it never stands below other words for good. */
  private async renew(list: PagedList<SearchResultListBean>) {
    const { searchText } = this;
    if (!(await list.refresh()) && searchText === this.searchText) list.clear();
  }

  private listOf(kind: SearchTabType) {
    const { category, list } = kinds[kind];
    return new PagedList<SearchResultListBean>({
      id: ({ objectId }) => objectId,
      load: async page => {
        const { success, data } = await Networking.getSearchResultList({ keywords: this.searchText, category, page });
        return success ? { items: data[list].filter(opens), more: data[list].length > 0 } : undefined;
      },
    });
  }
}
