/*
 * Shows the watched dramas as a grid of cards, three in a row, and draws no section while there
 * are none. The list is fetched anew whenever the area comes into view, so a drama watched in
 * between turns up on return. A tap hands the card's data on to the drama page.
 */
import { Clapperboard } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ExposureDetector, PagedList, Picture, Tap } from '#/kit';
import type { DramaItemModel } from '#wire';
import { Networking } from './calls';
import { openDrama } from './openDrama';
import { S } from './texts';

const makeList = () =>
  new PagedList<DramaItemModel>({
    async load() {
      const { success, data } = await Networking.getMineWatchDramaList();
      // The whole history comes in one answer, hence no further pages.
      return success ? { items: data.historyList, more: false } : undefined;
    },
  });

/** The dramas that the user has watched, each with how far. */
export default observer(function WatchedDramas() {
  // React calls makeList for the first render alone, so the list outlives redraws.
  const [watched] = useState(makeList);
  // The minimal height matters: an empty list would otherwise leave nothing to come into view, and
  // this is where the loading starts.
  return (
    <ExposureDetector eachTime fraction={0.01} className="min-h-1" onExposed={() => void watched.refresh()}>
      {watched.items.length > 0 && (
        <section aria-label={S.WatchHistory} className="pt-24">
          <h2 className="pb-12 font-semibold text-16 leading-24">{S.WatchHistory}</h2>
          <div className="grid grid-cols-3 gap-10">
            {watched.items.map(drama => (
              <DramaCard key={drama.dramaId} drama={drama} />
            ))}
          </div>
        </section>
      )}
    </ExposureDetector>
  );
});

/**
 * Renamed to the fields that openDrama takes, so the drama page has title and cover before its own
 * request is answered.
 */
const DramaCard = ({ drama: { dramaId: id, title: name, cover: picture, readEpisode } }: { drama: DramaItemModel }) => (
  <Tap
    className="relative aspect-109/160 overflow-hidden rounded-12 text-start text-white"
    onClick={() => openDrama({ id, name, picture })}
  >
    <Picture src={picture} position="top" />
    <span className="absolute inset-x-0 bottom-0 bg-linear-to-t from-black/80 to-transparent px-6 pt-32 pb-8">
      <span className="as-written line-clamp-2 font-semibold text-12 leading-16">{name}</span>
      <span className="flex items-center gap-4 pt-2 text-12 leading-16">
        <Clapperboard className="size-14" />
        {S.EP}.{readEpisode}
      </span>
    </span>
  </Tap>
);
