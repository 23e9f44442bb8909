/*
 * Holds the wording of the paste limit and of the visibility choice, in eight languages. Each
 * entry is keyed by language, and the whole table goes through textsOf once, when the module
 * loads.
 */
import { textsOf } from '#/texts';

/**
 * A text with a number in it is an array: 0 marks where the limit goes, so each language can put
 * it where its grammar wants it. Keep the blanks around it inside the strings; Japanese has none.
 */
export const S = textsOf({
  TooLongToPaste: {
    en: ['This is too long: at most ', 0, ' letters fit in here.'],
    ar: ['النص طويل جدًا: الحد الأقصى هنا هو ', 0, ' حرف.'],
    es: ['Es demasiado largo: aquí caben como máximo ', 0, ' caracteres.'],
    id: ['Terlalu panjang: paling banyak ', 0, ' huruf di sini.'],
    ja: ['長すぎます。ここに入るのは', 0, '文字までです。'],
    ko: ['너무 길어요. 여기에는 ', 0, '자까지 들어가요.'],
    pt: ['É longo demais: aqui cabem no máximo ', 0, ' caracteres.'],
    zh: ['太長了，這裡最多只能放 ', 0, ' 個字。'],
  },
  melvoType: {
    en: 'Type',
    ar: 'الخصوصية',
    es: 'Visibilidad',
    id: 'Visibilitas',
    ja: '公開設定',
    ko: '공개 설정',
    pt: 'Visibilidade',
    zh: '公開範圍',
  },
  melvoPublic: {
    en: 'Public',
    ar: 'عام',
    es: 'Público',
    id: 'Umum',
    ja: '公開',
    ko: '공개',
    pt: 'Público',
    zh: '公開',
  },
  melvoInPrivateOnlyYou: {
    en: 'In Private (Only you can see)',
    ar: 'خاص (لا يراه أحد غيرك)',
    es: 'En privado (Sólo tú puedes ver)',
    id: 'Secara pribadi (Hanya Anda yang bisa melihat)',
    ja: '非公開 (あなただけが見られます)',
    ko: '비공개 (나만 볼 수 있음)',
    pt: 'Em privado (Somente você pode ver)',
    zh: '私人 (只有你能看到)',
  },
});
