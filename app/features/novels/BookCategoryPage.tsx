/*
 * Shows the novels of one category as a grid of three columns that loads page by page. The list
 * fetches and keeps the novels, and pulling down refreshes that same list.
 */
import { useEffect, useState } from 'react';
import { Page, PagedList, PagedView, PullToRefresh } from '#/kit';
import type { PageProps } from '#/nav';
import type { BookCategoryModel, BookModel } from '#wire';
import { BookItemWidget, BookPlaceholder } from './BookItemWidget';
import { Networking } from './calls';
import { SensorsUtil } from './reports';

const PAGE = 'Book_Category_Page';

const makeList = (categoryId: number) =>
  new PagedList<BookModel>({
    id: book => book.indexId,
    // A page without novels ends the list: if page 4 comes back empty, `more` is false and page 3
    // was the last with content. A failed call gives undefined instead, so it isn't taken for the
    // end.
    async load(page) {
      const { success, data } = await Networking.postNovelListOfCategory({ categoryId, page });
      return success ? { items: data.list, more: data.list.length > 0 } : undefined;
    },
  });

/** All novels of a shelf. */
export default function BookCategoryPage({ param: { categoryId, categoryName } }: PageProps<BookCategoryModel>) {
  // Made once and kept between renders; a new list at each render would lose the pages already
  // loaded.
  const [books] = useState(() => makeList(categoryId));
  useEffect(() => SensorsUtil.reportMelvoPageShow(PAGE), []);
  return (
    <Page title={categoryName}>
      <PullToRefresh onRefresh={() => books.refresh()}>
        <PagedView list={books} columns={3} className="gap-x-18 gap-y-20 px-15 py-10" placeholder={<BookPlaceholder />}>
          {book => <BookItemWidget key={book.indexId} book={book} page={PAGE} />}
        </PagedView>
      </PullToRefresh>
    </Page>
  );
}
