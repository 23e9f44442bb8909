import { CSpUtil } from '#/device/CSpUtil';
import { texts } from '#/texts';

const KEY = 'language_setting';

/** Languages a device gets by itself; Arabic only by choice. */
const fromDevice = ['pt', 'es', 'id', 'ja', 'zh', 'ko'];

/** The user's choice, else the device's language, else English. */
export function languageCode(device = navigator.language) {
  const code = device.toLowerCase().split('-')[0].replace(/^in$/, 'id');
  return CSpUtil.getString(KEY) || (fromDevice.includes(code) ? code : 'en');
}

/** Before the first frame, so that nothing shows in another language first. A table that can't be fetched leaves English. */
export const startLanguage = () => texts.use(languageCode()).catch(console.error);

export function chooseLanguage(code: string) {
  CSpUtil.setString(KEY, code);
  return startLanguage();
}
