import { action, observableRef } from 'mobx';
import type { Translated } from './catalogue';

export type Language = keyof Translated;

/** Writing that Poppins lacks, with two of its signs. */
const fonts: Partial<Record<Language, { signs: string; load: () => Promise<unknown> }>> = {
  ar: { signs: 'ضم', load: () => import('@fontsource-variable/noto-sans-arabic') },
  ja: { signs: 'あり', load: () => import('@fontsource-variable/noto-sans-jp') },
  ko: { signs: '한말', load: () => import('@fontsource-variable/noto-sans-kr') },
  zh: { signs: '體龍', load: () => import('@fontsource-variable/noto-sans-tc') },
};

/** Whether the device has such a font itself, as phones do. Signs that it lacks all look the same. */
function isAtHand(signs: string) {
  const canvas = 'OffscreenCanvas' in window && new OffscreenCanvas(32, 32).getContext('2d');
  if (!canvas) return false;
  canvas.font = '20px sans-serif';
  const [one, other] = [...signs].map(sign => {
    canvas.clearRect(0, 0, 32, 32);
    canvas.fillText(sign, 4, 24);
    return canvas.getImageData(0, 0, 32, 32).data.join();
  });
  return one !== other;
}

/** Brings what the device lacks of a language's writing. Without it the device does what it can. */
async function loadFont(code: Language) {
  const font = fonts[code];
  if (font && !isAtHand(font.signs)) await font.load().catch(() => {});
}

/** Brings all of them, for languages that name themselves. */
export const loadFonts = () => Promise.all((Object.keys(fonts) as Language[]).map(loadFont));

class Texts {
  /** The language that the app speaks. */
  @observableRef accessor code: Language = 'en';

  @action use(code: Language) {
    this.code = code;
    document.documentElement.lang = code === 'zh' ? 'zh-Hant' : code;
    document.documentElement.dir = code === 'ar' ? 'rtl' : 'ltr';
    void loadFont(code);
  }
}

export const texts = new Texts();
