import { CSpKeys } from '#/device';
import { EventBusUtils, RefreshMineEvent } from '#/events';
import { onAnswer } from '#/net';
import { endpoints } from '#wire';
import { refreshBalance, updateBalance } from './UserBalance';
import { userInfoManager } from './UserInfoManager';

type Answer = Record<string, unknown>;
type Learn = (answer: Answer, sent: Answer) => void;

const setRestriction = (value: unknown) => {
  if (value !== undefined) userInfoManager.isContentRestricted = Number(value) === 0;
};

/** What answers tell about the user, whoever asked. */
const lessons: Record<string, Learn> = {
  [endpoints.postUserBalance.path]: updateBalance,
  [endpoints.getUserProfile.path]: answer => userInfoManager.learn({ ...answer, ...(answer.detail as Answer) }),
  [endpoints.changeProfile.path]: (_, sent) => userInfoManager.learn(sent),
  [endpoints.getUserSetting.path]: answer => setRestriction(answer.content_restriction),
  [endpoints.postUserSetting.path]: (_, sent) => setRestriction(sent.option_value),
};

/** Whatever was paid or won, the answer names the new balance. */
const anyOther: Learn = ({ balance }) => {
  if (Number.isInteger(balance)) updateBalance({ balance });
};

onAnswer(({ uid, path, values, data }) => {
  // An answer may arrive after its user has left.
  if (uid && uid === CSpKeys.uid) (lessons[path] ?? anyOther)((data ?? {}) as Answer, values);
});
EventBusUtils.on(RefreshMineEvent, () => void refreshBalance());
