import { Button, CloseSign, Coin, openDialog } from '#/kit';
import { appConfig } from './AppConfigProvider';
import { S } from './texts';
import { userBalance } from './UserBalance';

/** Where coins are earned, and what shows a film that brings some; main.tsx says so. */
let ways: { earn: () => unknown; watch: () => unknown } | undefined;
export const earnCoinsAt = (earn: () => unknown, watch: () => unknown) => {
  ways = { earn, watch };
};

/** Says that the coins don't suffice, and leads to where some can be earned. `reason` is what the server said. */
export async function showGetCoinsDialog(price = 0, reason = '') {
  const { balance } = userBalance;
  const [film] = appConfig.ads.rewardAdDialogConfig;
  const way = await openDialog<'earn' | 'watch'>(
    close => (
      <section className="relative flex w-300 flex-col items-center rounded-20 bg-surface px-20 pt-36 pb-24 text-center">
        <CloseSign />
        <Coin className="size-44" />
        <h2 className="pt-12 font-semibold text-18 leading-24">{S.NotEnoughCoins}</h2>
        <p className="whitespace-pre-line text-balance pt-8 pb-24 text-16 text-ink-soft leading-24">
          {price > balance ? S.CoinsMissing(price, balance) : reason}
        </p>
        <Button className="w-full px-12" onClick={() => close(ways && 'earn')}>
          {ways ? S.earnCoins : S.GotIt}
        </Button>
        {ways && film && (
          <Button kind="quiet" className="mt-12 w-full px-12" onClick={() => close('watch')}>
            {S.WatchAFilm(film.coinsCount)}
          </Button>
        )}
      </section>
    ),
    { label: S.NotEnoughCoins },
  );
  if (way) await ways?.[way]();
}
