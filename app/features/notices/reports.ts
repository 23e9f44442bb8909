/*
 * Describes what the notices report: `reportsOf` gets a function for each report, which turns its
 * arguments into an event's name and, where there are any, its properties.
 */
import { AppKeyStore } from '#/device';
import { reportsOf } from '#/reports';

/**
 * Its keys are the type of `reportAdStatus`'s argument, so a new state starts with an entry here.
 */
const adStatus = {
  loadSuccess: '加载成功',
  loadFail: '加载失败',
  showSuccess: '展示成功',
  showFail: '展示失败',
  showThenClick: '未知',
  showThenClose: '未知',
  rewardSuccess: '未知',
};

export const SensorsUtil = reportsOf({
  reportAdStatus: (status: keyof typeof adStatus) => ({
    event: 'ADStatus',
    properties: { ad_status: adStatus[status], ad_type: '激励广告', isTopon: AppKeyStore.useTopOn.get(false) },
  }),
  reportOfficialNoticeDialogShow: () => ({ event: 'OfficialNoticeDialog_Show' }),
  reportOfficialNoticeDialogClick: () => ({ event: 'OfficialNoticeDialog_Click', properties: { btn_name: 'ok' } }),
  reportInviteCodePopUpShow: () => ({ event: 'inviteCodePopUpShow' }),
  reportInviteCodePopUpClick: (button: 'close_btn' | 'detail_btn' | 'copy_btn') => ({
    event: 'inviteCodePopUpClick',
    properties: { btn_name: button },
  }),
});
