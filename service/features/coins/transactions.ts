/*
 * Lists a user's gains and losses of coins by page, newest first, with the reasons and dates in
 * the user's language.
 */
import { inLanguage } from '../../core/phrases';
import { timeOf } from '../../store/days';
import { pageOf } from '../../store/numbers';
import { answers } from '../feature';

export const transactionAnswers = answers({
  getDiamondsDetailList({ db, user, language, params }) {
    const { limit, offset } = pageOf(params);
    const rows = db.all<{ id: number; amount: number; reason: string; created_at: number }>(
      'SELECT id, amount, reason, created_at FROM coins WHERE uid = ? ORDER BY id DESC LIMIT ? OFFSET ?',
      user.uid,
      limit,
      offset,
    );
    // A reason can have several parts, such as "Task: Follow somebody you like". Each part is
    // looked up by itself and the parts are joined again; gains get a plus sign, while losses
    // carry their minus already.
    return {
      diamondList: rows.map(({ id, amount, reason, created_at }) => ({
        billId: String(id),
        billDesc: reason
          .split(': ')
          .map(part => inLanguage(part, language))
          .join(': '),
        billDate: timeOf(created_at, language),
        billDiamond: amount > 0 ? `+${amount}` : String(amount),
      })),
    };
  },
});
