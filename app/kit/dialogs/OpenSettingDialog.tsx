import { S } from '#/texts';
import { ask } from './ask';

const reasons = {
  photos: () => S.openSettingDialogContentPhoto,
  camera: () => S.openSettingDialogContentCamera,
  location: () => S.openSettingDialogContentLocation,
  storage: () => S.openSettingDialogContentFileProvideDomain,
  speech: () => S.openSettingDialogContentSpeech,
  microphone: () => S.openSettingDialogContentMicrophone,
  calendar: () => S.openSettingDialogContentCalendar,
};

/** Tells why a refused permission is needed: true when the user wants to go to the settings. */
export const OpenSettingDialog = {
  async show(permission: string) {
    const answer = await ask({
      title: S.openSettingDialogTitle,
      message: permission in reasons && reasons[permission as keyof typeof reasons](),
      closable: true,
      dim: 0.6,
    });
    return answer?.confirmed ?? false;
  },
};
