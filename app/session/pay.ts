import { ask, type Question, toast } from '#/kit';
import type { BaseAnalysisModel } from '#/net';
import { codes } from '#wire';
import { showGetCoinsDialog } from './showGetCoinsDialog';
import { S } from './texts';
import { refreshBalance, userBalance } from './UserBalance';

let paying = false;

/**
 * Buys something for coins, one thing at a time. Answers what came of it, or nothing: then the user knows why.
 * `question` asks first, where the price doesn't stand on what was tapped; `run` hears whether its tick was set.
 * `if (await pay(50, S.SpendGoldToGenerateImage(50), () => Networking.unlockImage({ … }))) …`
 */
export async function pay<T>(
  price: number,
  question: string | Pick<Question, 'message' | 'tick' | 'confirmText'> | undefined,
  run: (ticked: boolean) => Promise<BaseAnalysisModel<T>>,
): Promise<BaseAnalysisModel<T> | undefined> {
  if (paying) return void toast(S.PaymentRunning);
  paying = true;
  try {
    // Coins may have come in since the balance was last heard of.
    if (userBalance.balance < price) await refreshBalance();
    if (userBalance.balance < price) return void showGetCoinsDialog(price);
    const asked = typeof question === 'string' ? { message: question } : question;
    const answer = asked ? await ask(asked) : { confirmed: true, ticked: false };
    if (!answer?.confirmed) return;
    const before = userBalance.balance;
    const bought = await run(answer.ticked);
    if (bought.code === codes.coins) return void showGetCoinsDialog(price, bought.msg);
    if (!bought.success) return void toast(bought.msg);
    // An answer that names the new balance has been heard by now.
    if (userBalance.balance === before) void refreshBalance();
    return bought;
  } finally {
    paying = false;
  }
}
