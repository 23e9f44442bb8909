/*
 * Shows a creator in a low sheet: the header, then a grid of some of their works. Tapping the face
 * closes the sheet and opens the creator's full page, and tapping a work closes it through
 * `onOpen` before the work opens. The sheet has a CreatorModel of its own, but draws only
 * `workData` and leaves the paged lists to the page.
 */
import { observer } from 'mobx-react-lite';
import { openSheet } from '#/kit';
import { NoCharacters } from '#/kit/signs/EmptySigns';
import { useModel } from '#/nav';
import type { Somebody } from '#wire';
import { openCreator } from '../openPeople';
import { CreatorGridItem, GridItemPlaceholder } from './CreatorGridItem';
import { CreatorInfoHeader } from './CreatorInfoHeader';
import { CreatorModel } from './CreatorModel';

/** Who made something, over the page that shows it. */
export const showCreatorInfo = (who: Somebody) =>
  openSheet(close => <CreatorInfoSheet who={who} close={close} />, { bare: true });

const CELL = 'h-138';

const CreatorInfoSheet = observer(({ who, close }: { who: Somebody; close: () => void }) => {
  const creator = useModel(() => new CreatorModel(who));
  const { workData, isLoading } = creator;
  // Passes on `creator.who` rather than `who`, so that the page starts with the name and picture
  // loaded here.
  const open = () => {
    close();
    void openCreator(creator.who);
  };
  return (
    <section
      data-theme="dark"
      className="flex h-284 flex-col rounded-t-32 border-white/20 border-t bg-surface text-ink"
      aria-label={who.name}
    >
      <CreatorInfoHeader creator={creator} onTap={open} />
      <div className="mt-20 grid min-h-0 flex-1 grid-cols-3 content-start gap-10 overflow-y-auto overscroll-contain px-14 pb-14">
        {isLoading && [0, 1, 2].map(i => <GridItemPlaceholder key={i} className={CELL} />)}
        {workData.map(work => (
          <CreatorGridItem key={work.objectId} work={work} className={CELL} onOpen={close} />
        ))}
        {!isLoading && !workData.length && (
          <div className="col-span-3 grid place-items-center pt-17">
            <NoCharacters />
          </div>
        )}
      </div>
    </section>
  );
});
