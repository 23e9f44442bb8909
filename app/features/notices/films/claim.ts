import { CSpKeys } from '#/device';
import { toast } from '#/kit';
import { appConfig } from '#/session';
import { Networking } from '../calls';
import { SensorsUtil } from '../reports';
import { S } from '../texts';

/** Who has watched a film to its end and hasn't got the coins yet. */
let owedTo = '';
export const isOwed = () => owedTo !== '' && owedTo === CSpKeys.uid;

/** Asks for the coins of a film that was watched: how many came, 0 if none. What fails can be asked for again. */
export async function claim() {
  owedTo = CSpKeys.uid;
  const { success, msg, data } = await Networking.postRewardTaskFinish({});
  if (!success) {
    toast(msg);
    return 0;
  }
  owedTo = '';
  appConfig.ads = { ...appConfig.ads, rewardAdDialogConfig: data.rewardAdDialogConfig };
  if (data.count) {
    SensorsUtil.reportAdStatus('rewardSuccess');
    toast(`${S.SuccessfullyClaimed}\n+${data.count}`);
  }
  return data.count;
}
