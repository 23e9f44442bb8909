/*
 * Holds the one phrase of the settings, keyed by its English wording, with its translations.
 */
import { phrases } from '../../core/phrases';

export const say = phrases({
  'This is for adults only': {
    ar: 'هذا للبالغين فقط',
    es: 'Esto es solo para adultos',
    id: 'Ini khusus untuk orang dewasa',
    ja: '成人向けの内容です',
    ko: '성인 전용입니다',
    pt: 'Isto é só para adultos',
    zh: '僅限成年人',
  },
});
