/*
 * Holds the refusal to pin in seven languages besides English; the English sentence itself is the
 * key for say.
 */
import { phrases } from '../../core/phrases';

export const say = phrases({
  'This comment can’t be pinned': {
    ar: 'لا يمكن تثبيت هذا التعليق',
    es: 'Este comentario no se puede fijar',
    id: 'Komentar ini tidak dapat disematkan',
    ja: 'このコメントは固定できません',
    ko: '고정할 수 없는 댓글입니다',
    pt: 'Este comentário não pode ser fixado',
    zh: '這則評論無法置頂',
  },
});
