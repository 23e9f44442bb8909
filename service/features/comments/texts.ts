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
  'This story isn’t here any more': {
    ar: 'هذه القصة لم تعد موجودة',
    es: 'Esta historia ya no está disponible',
    id: 'Cerita ini sudah tidak ada',
    ja: 'このストーリーはもうありません',
    ko: '이 스토리는 더 이상 없습니다',
    pt: 'Esta história não está mais disponível',
    zh: '這個故事已不存在',
  },
});
