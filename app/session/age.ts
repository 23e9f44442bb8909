import { userInfoManager } from './UserInfoManager';

const UNDER_AGE = '14-17';
const GROWN_UP = ['18-25', '26-35', '35+'];
/** What a user can say about their age; the first stands for whoever is under age. */
export const ages = [UNDER_AGE, ...GROWN_UP];

/**
 * May this user see it? The one rule for sensitive pictures and for everything made for adults.
 * `ask`: only after they say that they are over 18, which `Networking.postUserSetting({ optionValue: 1 })` keeps.
 */
export function maySee(): 'yes' | 'ask' | 'never' {
  const { userInfoModel, isContentRestricted } = userInfoManager;
  if (userInfoModel.age === UNDER_AGE) return 'never';
  if (isContentRestricted === undefined) return GROWN_UP.includes(userInfoModel.age) ? 'yes' : 'ask';
  return isContentRestricted ? 'ask' : 'yes';
}
