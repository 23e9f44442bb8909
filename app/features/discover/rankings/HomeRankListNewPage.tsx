/*
 * Shows the newest characters as a grid of pictures, three in a row, with name and author on a
 * dark fade. A model made with the page holds the list, which comes in one request, and shimmering
 * tiles of the same shape fill the grid while it loads. A tap passes the item and its index to
 * `openRanked`, under the same page name that ReportShown gets.
 */
import { PagedList, PagedView, Picture, Shimmer, Tap } from '#/kit';
import { PageModel, useModel } from '#/nav';
import type { HomeRankNewItemBean } from '#wire';
import { Networking } from '../calls';
import { openRanked } from './openRanked';
import { ReportShown } from './ReportShown';

class HomeRankListNewModel extends PageModel {
  readonly list = new PagedList<HomeRankNewItemBean>({
    async load() {
      const { success, data } = await Networking.getHomeNewRank();
      // A failure is undefined rather than an empty list, which would mean that nobody is new. The
      // answer is the whole ranking, so there is no further page to ask for.
      return success ? { items: data, more: false } : undefined;
    },
  });
}

/** Who came last. */
export function HomeRankListNewPage() {
  // Made once for the page and kept between renders, so drawing again doesn't start with an empty
  // list.
  const { list } = useModel(() => new HomeRankListNewModel());
  return (
    <>
      <ReportShown page="HomeRankNewPage" />
      <PagedView
        list={list}
        columns={3}
        className="gap-8 px-14 pt-10 pb-24"
        placeholder={<Shimmer className="aspect-[0.75] rounded-12" />}
      >
        {(item, index) => (
          <Tap
            key={item.id}
            className="relative block w-full overflow-hidden rounded-12 text-start"
            onClick={() => openRanked('HomeRankNewPage', item, index)}
          >
            <Picture src={item.picture} position="top" className="aspect-[0.75] bg-skeleton" />
            <span className="absolute inset-x-0 bottom-0 bg-linear-to-t from-black/90 to-transparent px-8 pt-28 pb-6">
              <span className="as-written block truncate font-medium text-12 leading-16">{item.name}</span>
              {item.author && (
                <span className="as-written block truncate text-10 leading-14 text-white/70">@{item.author}</span>
              )}
            </span>
          </Tap>
        )}
      </PagedView>
    </>
  );
}
