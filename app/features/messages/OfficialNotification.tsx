/*
 * Lists the service's notices page by page, each as a card. kindOf turns a notice's link type into
 * a kind that the links feature understands, and leadsTo decides with it whether the card can be
 * tapped at all.
 */
import { useState } from 'react';
import { leadsTo, openLink } from '#/features/links';
import { Page, PagedList, PagedView, Picture, Shimmer, Tap } from '#/kit';
import type { OfficialNotificationItemModel } from '#wire';
import { Networking } from './calls';
import { S } from './texts';

const makeList = () =>
  new PagedList<OfficialNotificationItemModel>({
    // The notice's own id tells rows apart, here and as the key of its card.
    id: ({ notifyId }) => notifyId,
    async load(page) {
      const { success, data } = await Networking.getOfficialNotificationList({ page });
      // A page with even one notice leaves more to load, so the list ends with the first empty
      // page. A failed call returns undefined and is not mistaken for that end.
      return success ? { items: data, more: data.length > 0 } : undefined;
    },
  });

/** What the service tells all its users. */
export default function OfficialNotification() {
  // One list for as long as the page is mounted.
  const [noticeList] = useState(makeList);
  return (
    <Page title={S.OfficialNotification}>
      <PagedView
        list={noticeList}
        className="gap-14 px-14 py-12"
        placeholder={<Shimmer className="h-220 rounded-16" />}
      >
        {notice => <NotificationItem key={notice.notifyId} notice={notice} />}
      </PagedView>
    </Page>
  );
}

/** What a tap opens. Of the places in the app a notice can only name the blind box. */
const kindOf = ({ linkType, link }: OfficialNotificationItemModel) => {
  switch (linkType) {
    case 0:
      return 'innerUrl';
    case 2:
      // No link, or one such as "box/1", gives 'box'; a link such as "shop" gives an empty kind.
      return !link || link.startsWith('box') ? 'box' : '';
    case 3:
      return '';
    default:
      // Link types not named above, new ones included, are treated as web addresses.
      return 'url';
  }
};

function NotificationItem({ notice }: { notice: OfficialNotificationItemModel }) {
  const { image, title, content, createdAt, link } = notice;
  const kind = kindOf(notice);
  const card = (
    <article className="w-full overflow-clip rounded-16 bg-surface text-start">
      <Picture src={image} className="h-120 w-full" />
      <div dir="auto" className="px-14 pt-12 pb-10">
        <h2 className="font-semibold text-16 leading-22">{title}</h2>
        <p className="pt-4 text-13 text-ink/70 leading-20">{content}</p>
        <p className="pt-8 text-end text-10 text-ink-faint">{createdAt}</p>
      </div>
    </article>
  );
  // leadsTo gets the same kind and link as openLink, so a card without a target stays plain and
  // does not react to taps.
  return leadsTo(kind, link) ? <Tap onClick={() => openLink(kind, link)}>{card}</Tap> : card;
}
