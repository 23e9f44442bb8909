/*
 * Shows what checking in brought beside what it would come to with a film, and asks whether to go
 * on to it. The dialog only gives the answer: playing the film and paying for it are left to the
 * caller. Two Amount cards draw the comparison.
 */
import { ArrowRight, CirclePlay } from 'lucide-react';
import { Button, CloseSign, openDialog } from '#/kit';
import { CoinsSign } from '#/kit/signs/CoinsSign';
import { S } from './texts';

/** Offers more coins for a film, after those for checking in: true when the user wants to see it. */
export const TaskCheckSuccessDialogNew = {
  // The second card shows the sum, the button only the extra. With 30 for the film and 10 for
  // checking in, the cards read +10 and +40, while the button's text is made from 30. That button
  // alone closes with true.
  show: (adCoins: number, checkInCoins: number) =>
    openDialog<boolean>(
      close => (
        <section className="relative w-300 rounded-20 bg-surface px-16 pt-24 pb-20 text-center">
          <CloseSign />
          <h2 className="font-semibold text-18 leading-24">{S.CheckInSuccess}</h2>
          <div className="flex items-end justify-center gap-8 pt-16 pb-20">
            <Amount title={S.Now} coins={checkInCoins} />
            <ArrowRight className="mb-40 size-20 shrink-0 text-ink-faint rtl:-scale-x-100" />
            <Amount title={S.WatchAdsTitle} coins={checkInCoins + adCoins} isMore />
          </div>
          <Button className="w-full" icon={<CirclePlay className="size-20" />} onClick={() => close(true)}>
            {S.earnTaskGoldCoins(adCoins)}
          </Button>
        </section>
      ),
      { dim: 0.7, label: S.CheckInSuccess },
    ),
};

/**
 * Draws the number as given, so the caller does the adding; isMore changes only the look.
 */
const Amount = ({ title, coins, isMore }: { title: string; coins: number; isMore?: boolean }) => (
  <div
    className={`flex min-w-0 flex-1 flex-col items-center rounded-16 border px-4 py-12 ${isMore ? 'border-main bg-fill' : 'border-line'}`}
  >
    <span className="text-balance text-12 text-ink-soft leading-16">{title}</span>
    <CoinsSign amount={isMore ? 'some' : 'few'} className={`my-4 ${isMore ? 'size-80' : 'size-56'}`} />
    <b className="font-semibold text-18" dir="ltr">
      +{coins}
    </b>
  </div>
);
