/*
 * Switches between two weekly rankings with a pair of buttons. A week's page is mounted when it is
 * first chosen and afterwards merely hidden, so it keeps its model, and a week nobody opens costs
 * nothing.
 */
import { useState } from 'react';
import { Tap } from '#/kit';
import { S } from '../texts';
import { HomeRankListRankPage } from './HomeRankListRankPage';

const weeks = ['this', 'last'] as const;

/** This week's ranking and last week's. Each stays as it was left. */
export function HomeRankListTabPage({ isJumpLastWeek }: { isJumpLastWeek: boolean }) {
  const [chosen, choose] = useState<'this' | 'last'>(isJumpLastWeek ? 'last' : 'this');
  // One Set for the life of the component, changed in place. It needs no setter, since choosing a
  // week already brings a new render.
  const [opened] = useState(new Set<string>());
  // Must come before the pages are drawn, or a week chosen for the first time would be missing
  // from this render.
  opened.add(chosen);
  return (
    <>
      <div className="mx-auto my-10 flex w-fit rounded-16 bg-[#99795e]/30">
        {weeks.map(week => (
          <Tap
            key={week}
            rapid
            aria-pressed={week === chosen}
            className="relative h-32 min-w-108 rounded-16 px-16 text-12 text-white/80 after:absolute after:-inset-y-6 after:inset-x-0 aria-pressed:bg-[#8a6b51] aria-pressed:font-medium aria-pressed:text-white"
            onClick={() => choose(week)}
          >
            {week === 'this' ? S.ThisWeek : S.LastWeek}
          </Tap>
        ))}
      </div>
      {weeks.map(
        week =>
          opened.has(week) && (
            <div key={week} hidden={week !== chosen}>
              <HomeRankListRankPage rankType={week} />
            </div>
          ),
      )}
    </>
  );
}
