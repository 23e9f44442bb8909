import { action, observableRef } from 'mobx';
import type { Translated } from './catalogue';

export type Language = keyof Translated;

/** Writing that Poppins lacks. Phones mostly have such a font of their own; these are asked for last. */
const fonts: Partial<Record<Language, () => Promise<unknown>>> = {
  ar: () => import('@fontsource-variable/noto-sans-arabic'),
  ja: () => import('@fontsource-variable/noto-sans-jp'),
  ko: () => import('@fontsource-variable/noto-sans-kr'),
  zh: () => import('@fontsource-variable/noto-sans-tc'),
};

/** Brings all of them, for languages that name themselves. */
export const loadFonts = () => Promise.allSettled(Object.values(fonts).map(load => load()));

class Texts {
  /** The language that the app speaks. */
  @observableRef accessor code: Language = 'en';

  @action use(code: Language) {
    this.code = code;
    document.documentElement.lang = code === 'zh' ? 'zh-Hant' : code;
    document.documentElement.dir = code === 'ar' ? 'rtl' : 'ltr';
    fonts[code]?.().catch(() => {}); // without it the device's own font serves
  }
}

export const texts = new Texts();
