import { ask, Coin } from '#/kit';
import { S } from './texts';
import { userBalance } from './UserBalance';

/** Where coins are earned; main.tsx says so. */
let openEarning: (() => unknown) | undefined;
export const earnCoinsAt = (open: () => unknown) => {
  openEarning = open;
};

/** Says that the coins don't suffice, and leads to where some can be earned. `reason` is what the server said. */
export async function showGetCoinsDialog(price = 0, reason = '') {
  const { balance } = userBalance;
  const answer = await ask({
    title: S.NotEnoughCoins,
    message: (
      <>
        <Coin className="mx-auto mb-12 size-44" />
        {price > balance ? S.CoinsMissing(price, balance) : reason}
      </>
    ),
    single: !openEarning,
    confirmText: openEarning ? S.earnCoins : S.GotIt,
  });
  if (answer?.confirmed) await openEarning?.();
}
