/*
 * Holds the drama phrases in the app's languages, each under its English wording, for
 * `watching.ts` to show or to refuse with.
 */
import { phrases } from '../../core/phrases';

export const say = phrases({
  'This episode isn’t there': {
    ar: 'هذه الحلقة غير موجودة',
    es: 'Este episodio no existe',
    id: 'Episode ini tidak ada',
    ja: 'このエピソードはありません',
    ko: '이 에피소드는 없습니다',
    pt: 'Este episódio não existe',
    zh: '沒有這一集',
  },
  Complete: {
    ar: 'مكتمل',
    es: 'Completa',
    id: 'Tamat',
    ja: '完結',
    ko: '완결',
    pt: 'Completa',
    zh: '已完結',
  },
});
