const scripts = { ja: /[\u3040-\u30ff]/, ko: /[\uac00-\ud7af]/, zh: /[\u4e00-\u9fff]/, ar: /[\u0600-\u06ff]/ };

/** Which rules of type a text follows, as far as its signs tell; it needn't be the language of the app. */
export const writtenIn = (text: string) =>
  Object.entries(scripts).find(([, signs]) => signs.test(text.slice(0, 2000)))?.[0] ?? 'en';
