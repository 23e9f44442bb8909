/*
 * Lists what the user has read, with the progress of each, and opens a row where it belongs.
 * `linkOf` turns a row into a link, and both the loading and the tap rely on it, so a row is
 * listed only if its link leads somewhere. The list is asked for again when the tab is shown, when
 * it is pulled and after a row was opened. With nothing read, a button leads to a recommended
 * story instead.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { leadsTo, openLink } from '#/features/links';
import { Button, EmptyView, PagedList, PagedView, Picture, PullToRefresh, Shimmer, Tap, toast } from '#/kit';
import { NoStories } from '#/kit/signs/EmptySigns';
import type { ReadStoryItemModel, Somebody } from '#wire';
import { Networking } from './calls';
import { openStory } from './openStory';
import { S } from './texts';

const NOVEL = 2;

/** What a tap on a row opens. */
function linkOf(row: ReadStoryItemModel): [kind: string, target: Somebody] {
  // A url goes before everything else, whatever the other fields say. Without one, an `isLongText`
  // of 2 gives a 'book' under `storyIndexId`, and any other value a 'story' under `storyId`; the
  // two ids must not be mixed up.
  const { url, isLongText, storyIndexId, storyId, title: name, cover: picture } = row;
  if (url) return ['innerUrl', { id: url }];
  return isLongText === NOVEL
    ? ['book', { id: storyIndexId, name, picture }]
    : ['story', { id: storyId, name, picture }];
}

const makeList = () =>
  new PagedList<ReadStoryItemModel>({
    async load() {
      // One answer holds the whole list, hence `more: false`. A failure answers undefined and not
      // an empty list, which would read as nothing read yet.
      const { success, data } = await Networking.storyHistoryList();
      return success ? { items: data.list.filter(row => leadsTo(...linkOf(row))), more: false } : undefined;
    },
  });

/** `isShown`: its tab is open. */
export default observer(function MineReadTabBarView({ isShown }: { isShown: boolean }) {
  // Passed uncalled, so that one list is made at the first render and kept for as long as the view
  // lives.
  const [list] = useState(makeList);
  useEffect(() => {
    // A hidden tab asks for nothing; each time it is shown again, the list is refreshed.
    if (isShown) void list.refresh();
  }, [list, isShown]);
  const open = async (row: ReadStoryItemModel) => {
    await openLink(...linkOf(row));
    // Reading may have changed the progress, so the rows are fetched anew once `openLink` is done.
    await list.refresh();
  };
  return (
    <div className="h-full overflow-y-auto overscroll-contain">
      <PullToRefresh onRefresh={() => list.refresh()}>
        <PagedView
          list={list}
          className="gap-10 px-14 py-10"
          placeholder={<Shimmer className="h-80 rounded-12" />}
          empty={<NothingRead />}
        >
          {row => (
            <Tap
              key={`${row.isLongText} ${row.storyId}`}
              className="flex w-full items-center gap-12 rounded-12 bg-surface p-10 text-start"
              onClick={() => open(row)}
            >
              <Picture src={row.cover} position="top" className="size-60 shrink-0 rounded-12" />
              <span className="min-w-0 flex-1">
                <span className="as-written block truncate font-semibold text-16 leading-20">{row.title}</span>
                <span className="as-written block truncate pt-2 text-12 text-ink-soft leading-16">{row.abstract}</span>
                <Progress part={row.process} />
              </span>
            </Tap>
          )}
        </PagedView>
      </PullToRefresh>
    </div>
  );
});

/**
 * `part` is a percentage already: 40 fills 40% of the bar and reads "40%". The fixed direction
 * keeps the sign behind the number in languages written from right to left.
 */
const Progress = ({ part }: { part: number }) => (
  <span className="flex items-center gap-6 pt-8">
    <span className="h-4 flex-1 overflow-clip rounded-2 bg-line">
      <span className="block h-full rounded-2 bg-main" style={{ width: `${part}%` }} />
    </span>
    <b className="min-w-32 font-semibold text-11" dir="ltr">
      {part}%
    </b>
  </span>
);

const NothingRead = () => (
  <div className="text-center">
    <EmptyView sign={<NoStories />}>{S.melvomineReadEmptyText}</EmptyView>
    <Button size="medium" onClick={readSomething}>
      {S.melvomineReadEmptyButtonText}
    </Button>
  </div>
);

async function readSomething() {
  const { data } = await Networking.getRecommendStory();
  // There may be no recommendation; the empty object then leaves both fields undefined, and the
  // tap ends in a notice. A story without a cover ends the same way.
  const { id, cover: picture } = data.recommendStory ?? {};
  if (id && picture) void openStory({ id, picture });
  else toast(S.melvopleaseTryAgainLater);
}
