/*
 * Shows paged lists under tabs, with a made-up source in place of a server. Each tab has its own
 * PagedList, made once by sampleList; the chosen tab decides which one is drawn and which one a
 * pull refreshes. The numbers loaded are positions, from which the rows take picture, text and
 * key.
 */
import { useState } from 'react';
import { Avatar, PagedList, PagedView, Picture, PullToRefresh, Shimmer, TabPages, Tabs } from '#/kit';
import { Entry } from './Entry';
import { sampleScene } from './samples';

const tabs = [
  { id: 'feed', title: 'Feed' },
  { id: 'rows', title: 'Rows' },
  { id: 'failing', title: 'Failing' },
  { id: 'empty', title: 'Empty' },
] as const;
type Kind = (typeof tabs)[number]['id'];

/**
 * Pages count from 1, so a full list ends at 4 times 12, which is 48 rows.
 */
const LAST_PAGE = 4;

/** Answers like a slow server; `failing` fails every other time. */
function sampleList(kind: Kind) {
  // Outlives the single load, one count for each list. The first call makes it 1, which is odd,
  // and answers nothing, which means failure; the second makes it 2 and succeeds.
  let calls = 0;
  return new PagedList<number>({
    load: async page => {
      await new Promise(resolve => setTimeout(resolve, 900));
      if (kind === 'failing' && ++calls % 2) return;
      // Page 1 gives 0 to 11, page 2 gives 12 to 23: no number comes twice, as the keys need.
      const items = kind === 'empty' ? [] : Array.from({ length: 12 }, (_, i) => (page - 1) * 12 + i);
      return { items, more: page < LAST_PAGE };
    },
  });
}

export function Lists() {
  const [chosen, onChoose] = useState<Kind>('feed');
  // The function runs only at the first render. Lists made anew at each one would lose their rows
  // and load again.
  const [lists] = useState(() => new Map(tabs.map(({ id }) => [id, sampleList(id)])));
  // Given to both Tabs and TabPages, so they can't disagree about the chosen tab.
  const kinds = { tabs, chosen, onChoose };
  return (
    <Entry name="PagedList, PagedView, PullToRefresh, Tabs, TabPages flowing" className="">
      <PullToRefresh onRefresh={() => lists.get(chosen)!.refresh()}>
        <Picture src={sampleScene(1)} className="h-120 rounded-12" />
        <Tabs {...kinds} className="sticky -top-16 z-1 bg-page" />
        <TabPages {...kinds} flowing>
          {kind => (kind === 'feed' ? <Feed list={lists.get(kind)!} /> : <People list={lists.get(kind)!} />)}
        </TabPages>
      </PullToRefresh>
    </Entry>
  );
}

/**
 * Heights and texts differ on purpose, to show how two columns fill: position 7 gets the second
 * height and its sentence four times.
 */
const Feed = ({ list }: { list: PagedList<number> }) => (
  <PagedView list={list} columns={2} className="gap-10" placeholder={<Shimmer className="h-220 rounded-12" />}>
    {at => (
      <article key={at} className="overflow-hidden rounded-12 bg-surface">
        <Picture src={sampleScene(at)} className={['h-180', 'h-220', 'h-150'][at % 3]} />
        <p className="p-10 text-14">{'A row of the feed. '.repeat(1 + (at % 4))}</p>
      </article>
    )}
  </PagedView>
);

const People = ({ list }: { list: PagedList<number> }) => (
  <PagedView list={list} className="gap-16" placeholder={<PlaceOfRow />}>
    {at => (
      <div key={at} className="flex items-center gap-12">
        <Avatar src={sampleScene(at)} className="size-48 rounded-24" />
        <span className="text-16">Row {at + 1}</span>
      </div>
    )}
  </PagedView>
);

/**
 * Has the measures of a row in People, so little moves when the rows arrive.
 */
const PlaceOfRow = () => (
  <div className="flex items-center gap-12">
    <Shimmer className="size-48 rounded-24" />
    <Shimmer className="h-16 w-160 rounded-8" />
  </div>
);
