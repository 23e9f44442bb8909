/*
 * Celebrates coins that were won, in a dialog that is one large tap area. The caller gives the
 * number and a title; both are drawn and also make up the dialog's label. Fourteen small coins fly
 * out around a larger sign, whose size of heap follows the number.
 */
import { Coin, openDialog, Tap } from '#/kit';
import { CoinsSign } from '#/kit/signs/CoinsSign';
import './reward.css';

/** Where the flying coins go, in degrees. */
const ways = Array.from({ length: 14 }, (_, i) => (i * 360) / 14);

/** Coins have come in. A tap anywhere goes on. */
export const TaskCheckSuccessDialog = {
  // Closes without a value, so there is no answer for a caller to read.
  show: (coins: number, title: string) =>
    openDialog(close => <Reward coins={coins} title={title} onTap={() => close()} />, {
      dim: 0.8,
      label: `${title}: +${coins}`,
    }),
};

function Reward({ coins, title, onTap }: { coins: number; title: string; onTap: () => void }) {
  // The limits belong to the upper step: 24 is few, 25 and 49 are some, 50 is many.
  const amount = coins < 25 ? 'few' : coins < 50 ? 'some' : 'many';
  // The index modulo 4 gives each coin a step from 0 to 3 for the stylesheet, so neighbours differ
  // while coins 0, 4, 8 and 12 share one.
  return (
    <Tap className="reward relative grid h-375 w-343 place-items-center text-white" onClick={onTap}>
      <span className="reward-light" />
      <span className="relative flex flex-col items-center">
        <span className="reward-pop font-semibold text-18">{title}</span>
        <span className="relative my-14 grid place-items-center">
          {ways.map((way, i) => (
            <span key={way} className="reward-coin" style={{ '--turn': `${way}deg`, '--later': i % 4 }}>
              <Coin className="size-16" />
            </span>
          ))}
          <CoinsSign amount={amount} className="reward-pop size-120" />
        </span>
        <span className="reward-pop reward-late font-semibold text-40 text-[#fffc76] leading-48" dir="ltr">
          +{coins}
        </span>
      </span>
    </Tap>
  );
}
