import { action } from 'mobx';
import { CSpKeys } from '#/device';
import { EventBusUtils, RefreshMineEvent } from '#/events';
import { DebounceThrottlingE, toast } from '#/kit';
import { caller, onAnswer, onRefusal } from '#/net';
import { S } from '#/texts';
import { endpoints } from '#wire';
import { refreshBalance, updateBalance } from './UserBalance';
import { userInfoManager } from './UserInfoManager';

type Answer = Record<string, unknown>;
type Learn = (answer: Answer, sent: Answer) => void;

const setRestriction = (value: unknown) => {
  if (value !== undefined) userInfoManager.isContentRestricted = Number(value) === 0;
};

/** Whatever was paid or won, the answer names the new balance. */
const learnCoins: Learn = ({ balance, diamonds_balance = balance }) => {
  if (Number.isInteger(diamonds_balance)) updateBalance({ balance: diamonds_balance });
};

/** What answers tell about the user, whoever asked. */
const lessons: Record<string, Learn> = {
  [endpoints.postUserBalance.path]: updateBalance,
  [endpoints.getUserProfile.path](answer, sent) {
    const profile = { ...answer, ...(answer.detail as Answer) };
    userInfoManager.learn(profile);
    learnCoins(profile, sent);
  },
  [endpoints.changeProfile.path]: (_, sent) => userInfoManager.learn(sent),
  [endpoints.getUserSetting.path]: answer => setRestriction(answer.content_restriction),
  [endpoints.postUserSetting.path]: (_, sent) => setRestriction(sent.option_value),
};

onAnswer(
  action(({ uid, path, values, data }) => {
    // An answer may arrive after its user has left.
    if (uid && uid === CSpKeys.uid) (lessons[path] ?? learnCoins)((data ?? {}) as Answer, values);
  }),
);

/** Which answers `refresh` itself judges. */
const judged = [endpoints.getUserProfile.path, endpoints.postUserBalance.path];
const askToSignIn = DebounceThrottlingE.throttle(() => toast(S.melvoguestLoginAuthToast));
onRefusal(async ({ path, key }) => {
  if (judged.includes(path) || key !== caller.key) return;
  // The key may have ended on another phone. The account of this phone comes back by itself.
  await userInfoManager.refresh();
  if (userInfoManager.isLogin || !userInfoManager.isFreeLogin) askToSignIn();
});
EventBusUtils.on(RefreshMineEvent, () => void refreshBalance());
