/*
 * Holds the refusals that the story features give, each with its translations, under the English
 * sentence itself.
 */
import { phrases } from '../../core/phrases';

/**
 * The English sentence is the key, so it needs no entry of its own. Whoever changes its wording,
 * even the curly apostrophe, must change the calls of say in the pictures, plays and talks too.
 */
export const say = phrases({
  'This part isn’t in the story any more': {
    ar: 'لم يعد هذا الجزء في القصة',
    es: 'Esta parte ya no está en la historia',
    id: 'Bagian ini sudah tidak ada di cerita',
    ja: 'この場面はもうストーリーにありません',
    ko: '이 부분은 더 이상 스토리에 없습니다',
    pt: 'Esta parte não está mais na história',
    zh: '這個段落已不在故事裡',
  },
  'Nobody of that name is in this story': {
    ar: 'لا يوجد أحد بهذا الاسم في هذه القصة',
    es: 'No hay nadie con ese nombre en esta historia',
    id: 'Tidak ada yang bernama itu di cerita ini',
    ja: 'その名前の人はこのストーリーにいません',
    ko: '이 스토리에는 그런 이름의 인물이 없습니다',
    pt: 'Não há ninguém com esse nome nesta história',
    zh: '這個故事裡沒有這個人',
  },
  'There is nothing to say aloud here': {
    ar: 'لا يوجد هنا ما يُقال بصوت عالٍ',
    es: 'Aquí no hay nada que decir en voz alta',
    id: 'Tidak ada yang bisa diucapkan di sini',
    ja: '声に出して読むものがありません',
    ko: '소리 내어 말할 내용이 없습니다',
    pt: 'Não há nada para dizer em voz alta aqui',
    zh: '這裡沒有可以念出來的內容',
  },
});
