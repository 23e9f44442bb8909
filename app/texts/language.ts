// Which language the app speaks: the user's choice, else the device's, else English.
import { CSpUtil } from '#/device';
import { texts } from './S';

const KEY = 'language_setting';

/** What the app offers, each by its own name. It also speaks Arabic to whoever has chosen that before. */
export const languages = [
  { code: 'pt', name: 'Português' },
  { code: 'es', name: 'Español' },
  { code: 'id', name: 'Bahasa Indonesia' },
  { code: 'ja', name: '日本語' },
  { code: 'zh', name: '中文繁体' },
  { code: 'en', name: 'English' },
  { code: 'ko', name: '한국어' },
];

export function languageCode(device = navigator.language) {
  const code = device.toLowerCase().split('-')[0].replace(/^in$/, 'id');
  return CSpUtil.getString(KEY) || (languages.some(language => language.code === code) ? code : 'en');
}

/** Before the first frame, so that nothing shows in another language first. A table that can't be fetched leaves English. */
export const startLanguage = () => texts.use(languageCode()).catch(console.error);

/** Speaks it from now on. Answers false, and changes nothing, when its texts can't be fetched. */
export async function chooseLanguage(code: string) {
  try {
    await texts.use(code);
  } catch {
    return false;
  }
  CSpUtil.setString(KEY, code);
  return true;
}
