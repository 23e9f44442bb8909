import { CSpKeys, CSpUtil } from '#/device';
import { Networking } from '#/net';
import { userInfoManager } from '#/session';
import { InterestSheet } from './InterestSheet';

const ASKED = 'InterestSheet';

export const LoginUtils = {
  /** Asks a new user, once, who they are and what they like. A campaign that brought them may have told already. */
  async tryShowGenderInterestSheet(gender = '') {
    const asked = CSpKeys.own(ASKED);
    if (gender) void Networking.changeProfile({ gender });
    else if (userInfoManager.userInfoModel.gender === '0' && !CSpUtil.getBool(asked)) {
      await InterestSheet.show();
      CSpUtil.setBool(asked, true);
    }
  },
};
