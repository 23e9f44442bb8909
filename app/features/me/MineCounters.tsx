/*
 * Shows two counters that lead to the lists of follows and followers, and two more when
 * `roleCount` is truthy, which both open the same dialog of totals. The numbers come from
 * `mine.profile`; until that has arrived, the first two labels stand there without a number.
 */
import { observer } from 'mobx-react-lite';
import { openFollowPage } from '#/features/people';
import { Tap } from '#/kit';
import { InteractionsModel } from '#wire';
import type { MineModel } from './MineModel';
import { ShowMineViewDialog } from './ShowMineViewDialog';
import { S } from './texts';

/** Whom the user follows, who follows them, and, for makers, how their characters do. */
export const MineCounters = observer(({ mine: { profile } }: { mine: MineModel }) => {
  // A profile can come without `interactions`; the blank one then gives the dialog something to
  // show.
  const showTotals = () => ShowMineViewDialog.show((profile?.interactions ?? InteractionsModel.blank).totalDetail);
  return (
    <div className="mt-20 flex">
      <Counter label={S.melvoFollowing} number={profile?.followCount} onTap={() => openFollowPage('following')} />
      <Counter label={S.Subscriber} number={profile?.fansCount} onTap={() => openFollowPage('follower')} />
      {!!profile?.roleCount && (
        <>
          <Counter label={S.CharactersChats} number={profile.chat} onTap={showTotals} />
          <Counter label={S.CharactersFollowers} number={profile.roleFansCount} onTap={showTotals} />
        </>
      )}
    </div>
  );
});

/**
 * Needs no observer, since its parent reads the profile and passes plain values. The number's line
 * has a fixed height, so nothing jumps when the number arrives.
 */
function Counter({ label, number, onTap }: { label: string; number?: string; onTap: () => unknown }) {
  return (
    <Tap className="finger flex min-w-0 flex-1 flex-col items-center" onClick={onTap}>
      <span className="h-26 font-semibold text-18">{number}</span>
      <span className="line-clamp-2 max-w-full px-2 text-12 text-ink-soft leading-16">{label}</span>
    </Tap>
  );
}
