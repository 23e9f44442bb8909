/*
 * Holds the one text shown while something is being made, in eight languages.
 */
import { textsOf } from '#/texts';

export const S = textsOf({
  generating: {
    en: 'Generating...',
    ar: 'جارٍ التوليد...',
    es: 'Generando...',
    id: 'Menghasilkan...',
    ja: '生成しています...',
    ko: '생성 중...',
    pt: 'Gerando...',
    zh: '生成中...',
  },
});
