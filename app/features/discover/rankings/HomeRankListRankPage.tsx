/*
 * Draws one week's ranking from a list that its model keeps. The first item stands for the whole
 * podium, so the places behind it are taken from the list at that moment, and rows begin at the
 * fourth. Both the podium and the rows lead through openRanked, and both show ChatCount, which is
 * why the podium's module and this one import each other. That holds as long as neither uses the
 * other's export before rendering.
 */
import { MessageCircle } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Avatar, EmptyView, PagedView, Shimmer, Tap } from '#/kit';
import { useModel } from '#/nav';
import type { HomeRankNewItemBean } from '#wire';
import { S } from '../texts';
import { HomeRankListModel } from './HomeRankListModel';
import { openRanked } from './openRanked';
import { Podium } from './Podium';
import { ReportShown } from './ReportShown';

/** One week's ranking: three on the podium, the others below. */
export function HomeRankListRankPage({ rankType }: { rankType: 'this' | 'last' }) {
  // The week is fixed when the model is made. Each week therefore needs its own mounted page, as
  // the tab page gives it.
  const model = useModel(() => new HomeRankListModel(rankType));
  // False for last week, which draws nothing. It is put both above the podium and above the empty
  // view, so the time is told even when nobody is ranked yet.
  const time = rankType === 'this' && <TopText model={model} />;
  // With five items, index 0 draws the podium with items 0 to 2, indexes 1 and 2 give empty
  // elements, and indexes 3 and 4 become the rows numbered 4 and 5.
  return (
    <>
      <ReportShown page="HomeRankListPage" />
      <PagedView
        list={model.list}
        className="gap-8 px-14 pb-24"
        placeholder={<Shimmer className="h-68 rounded-12" />}
        empty={
          <>
            {time}
            <EmptyView>{S.RankListEmpty}</EmptyView>
          </>
        }
      >
        {(item, index) =>
          index ? (
            <div key={item.id}>{index > 2 && <RankedRow item={item} index={index} />}</div>
          ) : (
            <div key="podium">
              {time}
              <Podium places={model.list.items.slice(0, 3)} />
            </div>
          )
        }
      </PagedView>
    </>
  );
}

/**
 * An observer of its own, so a change of restOfTheTime redraws this line and not the list.
 */
const TopText = observer(({ model }: { model: HomeRankListModel }) => (
  <p className="mx-auto line-clamp-2 max-w-300 text-center text-12 leading-18 text-balance text-white/70 tabular-nums">
    {S.RankListTopTime(model.restOfTheTime)}
  </p>
));

/**
 * `index` counts from 0 over the whole ranking, podium included: index 3 is shown as 4 but
 * reported as 3.
 */
const RankedRow = ({ item, index }: { item: HomeRankNewItemBean; index: number }) => (
  <Tap
    className="flex h-68 w-full items-center gap-12 rounded-12 bg-linear-to-r from-[#372314] to-black pe-14 text-start rtl:bg-linear-to-l"
    onClick={() => openRanked('HomeRankListPage', item, index)}
  >
    <span className="w-40 ps-4 text-center font-semibold text-16 tabular-nums">{index + 1}</span>
    <Avatar src={item.picture} className="size-48 rounded-12" />
    <span className="min-w-0 flex-1">
      <span className="as-written block truncate font-medium text-14 leading-20">{item.name}</span>
      {item.author && (
        <span className="as-written block truncate text-12 leading-16 text-white/60">@{item.author}</span>
      )}
    </span>
    <ChatCount item={item} />
  </Tap>
);

/** How much they were talked with, and some of those who did. */
export const ChatCount = ({ item: { chatters, chatRoundCount } }: { item: HomeRankNewItemBean }) => (
  <span className="flex items-center gap-4 text-12 leading-16 text-white/80 tabular-nums">
    <span className="flex -space-x-6 rtl:space-x-reverse">
      {chatters.slice(0, 2).map(face => (
        <Avatar key={face} src={face} className="size-18 rounded-9 border-1 border-[#372314]" />
      ))}
    </span>
    {!chatters.length && <MessageCircle className="size-12" />}
    {chatRoundCount}
  </span>
);
