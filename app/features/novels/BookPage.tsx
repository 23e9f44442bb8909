/*
 * Shows the novels' home: a search field that leads to another page, and below it the shelves,
 * each a heading over a row that scrolls sideways. All shelves come in a single call together with
 * their novels, so a row needs no loading of its own. The heading opens the whole shelf, a tile
 * its novel.
 */
import { ChevronRight, Search } from 'lucide-react';
import { useState } from 'react';
import { openSearchPage } from '#/features/discover';
import { BackButton, ExposureDetector, PagedList, PagedView, Shimmer, Tap } from '#/kit';
import type { BookCategoryModel } from '#wire';
import { BookItemWidget, BookPlaceholder } from './BookItemWidget';
import { Networking } from './calls';
import { openShelf } from './openNovel';
import { SensorsUtil } from './reports';
import { S } from './texts';

/**
 * The name under which the page, its taps and its tiles report, so they can be matched.
 */
const PAGE = 'Book_Page';

const makeShelves = () =>
  new PagedList<BookCategoryModel>({
    // There are no further pages, so `more` is false at once. An empty answer is turned into
    // undefined, the same as a failed call.
    async load() {
      const { success, data } = await Networking.getNovelHome();
      // No shelf at all is a fault, and can be tried again.
      return success && data.topData.length ? { items: data.topData, more: false } : undefined;
    },
  });

/** All novels, on their shelves. */
export default function BookPage() {
  // The function itself is passed, not its result: React calls it for the first render and keeps
  // that list.
  const [shelves] = useState(makeShelves);
  return (
    <div className="safe-top flex h-full flex-col">
      <header className="flex h-52 shrink-0 items-center gap-4 ps-6 pe-14">
        <BackButton />
        <Tap
          className="finger flex h-38 min-w-0 flex-1 items-center gap-8 rounded-8 bg-fill px-10 text-14 text-ink-faint"
          onClick={() => {
            SensorsUtil.reportBookClick(PAGE, 'search_click');
            return openSearchPage('book');
          }}
        >
          <Search className="size-20 shrink-0" />
          <span className="truncate">{S.homeHeaderSearch}</span>
        </Tap>
      </header>
      <main className="min-h-0 flex-1 overflow-y-auto overscroll-contain">
        <ExposureDetector className="min-h-full" onExposed={() => SensorsUtil.reportMelvoPageShow(PAGE)}>
          <PagedView list={shelves} className="gap-20 pt-12 pb-24" placeholder={<ShelfPlaceholder />}>
            {shelf => <BookCategoryItemWidget key={shelf.categoryId} shelf={shelf} />}
          </PagedView>
        </ExposureDetector>
      </main>
    </div>
  );
}

/**
 * Shared by a shelf and its placeholder, so both have the same gaps and margins.
 */
const row = 'flex gap-10 overflow-x-auto overscroll-x-contain scrollbar-none px-15';

function BookCategoryItemWidget({ shelf }: { shelf: BookCategoryModel }) {
  // The whole heading can be tapped, not just the words at its end.
  const seeAll = () => {
    SensorsUtil.reportBookClick(PAGE, 'see_all_click');
    return openShelf(shelf);
  };
  return (
    <section>
      <Tap className="finger flex w-full items-center px-15 pb-8 text-start" onClick={seeAll}>
        <h2 className="min-w-0 flex-1 truncate font-semibold text-16 leading-24">{shelf.categoryName}</h2>
        <span className="text-14 text-ink-soft">{S.bookSeeAll}</span>
        <ChevronRight className="size-14 text-ink-soft rtl:-scale-x-100" />
      </Tap>
      <div className={row}>
        {shelf.storyList.map(book => (
          <BookItemWidget key={book.indexId} book={book} page={PAGE} className="w-100 shrink-0" />
        ))}
      </div>
    </section>
  );
}

/**
 * Four tiles of 100 with three gaps of 10 and margins of 15 make 460, so on a narrower screen the
 * row runs past the edge like a real shelf.
 */
const ShelfPlaceholder = () => (
  <div>
    <Shimmer className="mx-15 mb-8 h-24 w-140 rounded-4" />
    <div className={row}>
      {[1, 2, 3, 4].map(i => (
        <div key={i} className="w-100 shrink-0">
          <BookPlaceholder />
        </div>
      ))}
    </div>
  </div>
);
