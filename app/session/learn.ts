import { action } from 'mobx';
import { CSpKeys } from '#/device';
import { EventBusUtils, RefreshMineEvent } from '#/events';
import { DebounceThrottlingE, toast } from '#/kit';
import { caller, onAnswer, onRefusal } from '#/net';
import { S } from '#/texts';
import { common } from '#wire';
import { refreshBalance, updateBalance } from './UserBalance';
import type { UserInfoManager } from './UserInfoManager';

type Answer = Record<string, unknown>;
type Learn = (user: UserInfoManager, answer: Answer, sent: Answer) => void;

const setRestriction = (user: UserInfoManager, value: unknown) => {
  if (value !== undefined) user.isContentRestricted = Number(value) === 0;
};

/** Profiles that were asked for before the last change are out of date. */
let changedAt = 0;

/** Whatever was paid or won, the answer names the new `balance`. */
const learnCoins: Learn = (_, { balance, diamonds_balance = balance }) => {
  if (Number.isInteger(diamonds_balance)) updateBalance({ balance: diamonds_balance });
};

/** What answers tell about the user, whoever asked. */
const lessons: Record<string, Learn> = {
  [common.postUserBalance.path]: (_, answer) => updateBalance(answer),
  [common.getUserProfile.path](user, answer, sent) {
    const profile = { ...answer, ...(answer.detail as Answer) };
    user.learn(profile);
    learnCoins(user, profile, sent);
  },
  [common.changeProfile.path](user, _, sent) {
    changedAt = Date.now();
    user.learn(sent);
  },
  [common.getUserSetting.path]: (user, answer) => setRestriction(user, answer.content_restriction),
  [common.postUserSetting.path]: (user, _, sent) => setRestriction(user, sent.option_value),
};

const askToSignIn = DebounceThrottlingE.throttle(() => toast(S.melvoguestLoginAuthToast));

/** From now on whatever the server answers, to whomever, keeps the user and their balance up to date. */
export function learnFromAnswers(user: UserInfoManager) {
  onAnswer(
    action(({ uid, path, values, reads, askedAt, data }) => {
      // An answer may arrive after its user has left.
      if (!uid || uid !== CSpKeys.uid || (path === common.getUserProfile.path && askedAt < changedAt)) return;
      const learn = lessons[path] ?? (reads ? undefined : learnCoins);
      learn?.(user, (data ?? {}) as Answer, values);
    }),
  );
  onRefusal(async ({ path, key }) => {
    if (key !== caller.key || path === common.postUserBalance.path) return;
    // The server doesn't know the key any more, or the account is gone.
    if (path === common.getUserProfile.path) return user.isLogin && user.leave();
    await user.refresh();
    if (user.isLogin || !user.isFreeLogin) askToSignIn();
  });
  EventBusUtils.on(RefreshMineEvent, () => void refreshBalance());
}
