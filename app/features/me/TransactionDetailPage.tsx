/*
 * Shows the user's coin bills as a list that loads page by page. The page component makes one
 * PagedList and PagedView draws it; each load asks the service for one page of bills.
 */
import { useState } from 'react';
import { Coin, Page, PagedList, PagedView, Shimmer } from '#/kit';
import type { TransactionDetailItemModel } from '#wire';
import { Networking } from './calls';
import { S } from './texts';

/**
 * A function rather than a shared list, so that each opening of the page starts with its own.
 */
const makeList = () =>
  new PagedList<TransactionDetailItemModel>({
    id: ({ billId }) => billId,
    async load(page) {
      const { success, data } = await Networking.getDiamondsDetailList({ page });
      // Any page with bills promises another, so the end shows only when an empty page arrives. A
      // failed call gives undefined instead, which keeps it apart from that end.
      return success ? { items: data.diamondList, more: data.diamondList.length > 0 } : undefined;
    },
  });

/** Where the user's coins came from and went. */
export default function TransactionDetailPage() {
  // makeList is passed, not called: React runs it for the first render and keeps the list for
  // later ones.
  const [bills] = useState(makeList);
  return (
    <Page title={S.TransactionDetails}>
      <PagedView list={bills} className="m-14 overflow-clip rounded-14" placeholder={<Shimmer className="mb-1 h-76" />}>
        {({ billId, billDesc, billDate, billDiamond }) => (
          <div key={billId} className="group flex h-76 items-center bg-surface ps-16">
            <div className="flex h-full min-w-0 flex-1 items-center gap-12 border-fill border-b pe-16 group-last:border-none">
              <div className="min-w-0 flex-1">
                <h2 className="truncate font-medium text-16 leading-24">{billDesc}</h2>
                <p className="pt-2 text-12 text-ink-faint">{billDate}</p>
              </div>
              <span className="font-semibold text-18" dir="ltr">
                {billDiamond}
              </span>
              <Coin className="size-18" />
            </div>
          </div>
        )}
      </PagedView>
    </Page>
  );
}
