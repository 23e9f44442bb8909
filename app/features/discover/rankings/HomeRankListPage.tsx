/*
 * Holds the ranking screen's header and its two tabs, with one page below for each. The chosen tab
 * is the one piece of state here, and the same bundle of props goes to the tab bar and to the
 * pages, so both follow one value. The wish to start at last week is merely passed on to the
 * ranking tab.
 */
import { useState } from 'react';
import { BackButton, TabPages, Tabs } from '#/kit';
import type { PageProps } from '#/nav';
import type { RankingChoice } from '../open';
import { S } from '../texts';
import { HomeRankListNewPage } from './HomeRankListNewPage';
import { HomeRankListTabPage } from './HomeRankListTabPage';
import './rankings.css';

/** Whom people talk with most, and who is new. */
export default function HomeRankListPage({ param: { source, isJumpLastWeek = false } }: PageProps<RankingChoice>) {
  // Read on the first render alone: 'new' opens the second tab, and whatever else `source` holds
  // opens the ranking.
  const [chosen, onChoose] = useState(source === 'new' ? 'new' : 'rank');
  const tabs = {
    tabs: [
      { id: 'rank', title: S.Ranking },
      { id: 'new', title: S.New },
    ],
    chosen,
    onChoose,
  };
  return (
    <div data-theme="dark" className="rankings safe-top flex h-full flex-col text-ink">
      <header className="grid h-44 shrink-0 grid-cols-[1fr_auto_1fr] items-center px-8">
        <div>
          <BackButton />
        </div>
        <Tabs
          {...tabs}
          className="text-white/50 [--main:#fff] [&>button]:text-16 [&>button]:aria-selected:text-white"
        />
      </header>
      <TabPages {...tabs}>
        {tab => (tab === 'new' ? <HomeRankListNewPage /> : <HomeRankListTabPage isJumpLastWeek={isJumpLastWeek} />)}
      </TabPages>
    </div>
  );
}
