import { CSpUtil, type Permission, permissionStatus, requestPermission } from '#/device';
import { S, today } from '#/texts';
import { toast } from '../notices/toast';
import { showNotificationInvitation } from './CommonNotificationWidget';
import { OpenSettingDialog } from './OpenSettingDialog';

/** Whether the app may use the microphone, the camera …: asks first, and tells what for when refused. */
export async function permitted(permission: Permission, purpose: string = permission): Promise<boolean> {
  if ((await requestPermission(permission)) === 'granted') return true;
  return (await OpenSettingDialog.show(purpose)) && allowedNow(permission);
}

/** A page can't open the browser's settings, only say where they are. */
async function allowedNow(permission: Permission) {
  if ((await requestPermission(permission)) === 'granted') return true;
  toast(S.AllowInBrowser, { milliseconds: 4000 });
  return false;
}

const CHECKED = 'localNotificationOpenCheck';

/** Invites the user to allow notifications, at most once a day; a web page in the app may ask each time. */
export async function checkOpenAppNotificationAlert({ isWeb = false } = {}) {
  const checked = !isWeb && CSpUtil.getString(CHECKED) === today();
  CSpUtil.setString(CHECKED, today());
  if (checked || (await permissionStatus('notifications')) === 'granted') return;
  if (await showNotificationInvitation()) await allowedNow('notifications');
}
