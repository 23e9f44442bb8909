/*
 * Shows a creator's whole page: header, counts, introduction and a tab for each kind of work. One
 * CreatorModel feeds it all, with the card for the upper part and a paged list of its own behind
 * each tab. The chosen tab is kept here and handed to both the tabs and their pages. Everything
 * below the bar scrolls together in the main element, where the tabs stick to the top.
 */
import { Ban, Ellipsis, Flag, Share2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type MouseEvent, useState } from 'react';
import { leadsTo } from '#/features/links';
import { share } from '#/features/share';
import { AppBar, EmptyView, IconButton, openMenu, PagedView, TabPages, Tabs, TKLoadingFailScreen } from '#/kit';
import { NoCharacters, NoStories } from '#/kit/signs/EmptySigns';
import { type PageProps, useModel } from '#/nav';
import type { Somebody } from '#wire';
import { block } from '../block';
import { report } from '../report';
import { S } from '../texts';
import { CreatorGridItem, GridItemPlaceholder } from './CreatorGridItem';
import { CreatorInfoHeader } from './CreatorInfoHeader';
import { CreatorModel } from './CreatorModel';
import type { WorkKind } from './works';

/**
 * Shared by the cells and their placeholders, so that both take the same room.
 */
const CELL = 'aspect-109/158';

/** All that somebody made, and who they are. */
export default observer(function CreatorPage({ param }: PageProps<Somebody>) {
  const creator = useModel(() => new CreatorModel(param));
  const { info, failure } = creator;
  const [chosen, onChoose] = useState<WorkKind>('character');
  // Spread into both Tabs and TabPages, which therefore agree on the order and the choice. `as
  // const` keeps the ids as literal kinds instead of plain strings. Stories get a tab only where a
  // link to a story leads somewhere.
  const kinds = {
    tabs: [
      { id: 'character' as const, title: S.melvoCharacters },
      ...(leadsTo('story', '1') ? [{ id: 'story' as const, title: S.melvoStories }] : []),
    ],
    chosen,
    onChoose,
  };
  // Once `info` is there, a later failed refresh leaves the page standing. This return comes after
  // all the hooks, which React needs to run in the same order at each render.
  if (failure && !info)
    return (
      <div data-theme="dark" className="flex h-full flex-col bg-page text-ink">
        <AppBar />
        <TKLoadingFailScreen message={failure} onRetry={() => creator.retry()} />
      </div>
    );
  // `creator[kind]` below works because the model names its two lists exactly as WorkKind names
  // the kinds.
  return (
    <div data-theme="dark" className="flex h-full flex-col bg-page text-ink">
      <AppBar end={<Signs creator={creator} />} />
      <main className="min-h-0 flex-1 overflow-y-auto overscroll-contain">
        <CreatorInfoHeader creator={creator} />
        <dl className="flex min-h-50 divide-x divide-white/10">
          <Count label={S.Subscribe} count={info?.followCount} />
          <Count label={S.Subscriber} count={info?.fansCount} />
          <Count label={S.Chats} count={info?.chat} />
          <Count label={S.CharactersFollowers} count={info?.roleFansCount} />
        </dl>
        {info?.introduction && (
          <p className="as-written whitespace-pre-line px-14 pt-14 text-12 text-ink-soft leading-19">
            {info.introduction}
          </p>
        )}
        <Tabs
          {...kinds}
          className="sticky top-0 z-1 mt-8 bg-page px-2 [&>button]:text-16 [&>button]:text-ink-soft! [&>button[aria-selected=true]]:text-ink!"
        />
        <TabPages {...kinds} flowing>
          {kind => (
            <PagedView
              list={creator[kind]}
              columns={3}
              className="gap-x-10 gap-y-16 px-14 py-12"
              placeholder={<GridItemPlaceholder className={CELL} />}
              empty={
                <EmptyView sign={kind === 'story' ? <NoStories /> : <NoCharacters />}>
                  {S.melvoCreatorPageEmptyText}
                </EmptyView>
              }
            >
              {work => <CreatorGridItem key={work.objectId} work={work} className={CELL} />}
            </PagedView>
          )}
        </TabPages>
      </main>
    </div>
  );
});

/**
 * The label comes first in the markup, as a description list wants it, and the reversed column
 * puts the number above it. Without a count the empty `dd` keeps its height of 26, so nothing
 * moves when the numbers come.
 */
const Count = ({ label, count = '' }: { label: string; count?: string }) => (
  <div className="flex flex-1 flex-col-reverse items-center justify-end px-4 text-center">
    <dt className="text-12 text-ink-faint leading-16">{label}</dt>
    <dd className="h-26 font-medium text-18 leading-26">{count}</dd>
  </div>
);

/**
 * Drawn before `info` has loaded, unlike the signs of a character's page. Sharing stays disabled
 * until there is a `userAccount`, which is what `info!` in its handler rests on, and users get no
 * menu on their own page.
 */
const Signs = observer(({ creator }: { creator: CreatorModel }) => {
  const { who, info, isMyself } = creator;
  const more = async (event: MouseEvent) => {
    const choice = await openMenu(event.currentTarget, [
      { id: 'report', title: S.melvoReport, icon: <Flag /> },
      { id: 'block', title: S.melvoBlock, icon: <Ban /> },
    ]);
    if (choice === 'report') await report(who);
    // The kind has to be named here; the character's page calls `block` without one.
    if (choice === 'block') await block(who, 'creator');
  };
  return (
    <>
      <IconButton
        label={S.Share}
        disabled={!info?.userAccount}
        onClick={() => share({ title: who.name, link: `${location.origin}/user/${info!.userAccount}` })}
      >
        <Share2 className="size-22" strokeWidth={1.8} />
      </IconButton>
      {!isMyself && (
        <IconButton label={S.melvomore} onClick={more}>
          <Ellipsis className="size-24" />
        </IconButton>
      )}
    </>
  );
});
