import { Search } from 'lucide-react';
import { TaskHomeInView } from '#/features/coins';
import { openSearchPage } from '#/features/discover';
import { Tap } from '#/kit';
import { S } from './texts';

/** The top of the home page: where one goes to look for somebody, or for coins. */
export const HomeAppBar = () => (
  <header className="flex h-48 shrink-0 items-center gap-4 px-14">
    <Tap
      className="relative flex h-38 min-w-0 flex-1 items-center gap-8 rounded-19 bg-fill px-14 text-start text-14 text-ink-soft after:absolute after:-inset-y-3 after:inset-x-0"
      onClick={() => openSearchPage('character')}
    >
      <Search className="size-16 shrink-0" />
      <span className="truncate">{S.homeHeaderSearch}</span>
    </Tap>
    <TaskHomeInView />
  </header>
);
