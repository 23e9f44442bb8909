// Which language the app speaks: the user's choice, else the device's, else English.
import { CSpUtil } from '#/device';
import { type Language, texts } from './texts';

const KEY = 'language_setting';

/** What the app offers, each by its own name. */
export const languages: { code: Language; name: string }[] = [
  { code: 'pt', name: 'Português' },
  { code: 'es', name: 'Español' },
  { code: 'id', name: 'Bahasa Indonesia' },
  { code: 'ja', name: '日本語' },
  { code: 'zh', name: '繁體中文' },
  { code: 'en', name: 'English' },
  { code: 'ko', name: '한국어' },
];
/** It also speaks Arabic to whoever has chosen that before. */
const spoken: readonly string[] = [...languages.map(({ code }) => code), 'ar'];
const isSpoken = (code: string): code is Language => spoken.includes(code);

export function languageCode(device = navigator.language): Language {
  const chosen = CSpUtil.getString(KEY);
  if (isSpoken(chosen)) return chosen;
  const code = device.toLowerCase().split('-')[0].replace(/^in$/, 'id');
  return isSpoken(code) && code !== 'ar' ? code : 'en';
}

/** Before the first frame, so that nothing shows in another language first. */
export const startLanguage = () => texts.use(languageCode());

/** Speaks it from now on. */
export function chooseLanguage(code: Language) {
  texts.use(code);
  CSpUtil.setString(KEY, code);
}
