/*
 * Translations for the refusal to pin a missing chat, found by their English sentence.
 */
import { phrases } from '../../core/phrases';

export const say = phrases({
  'This chat isn’t here any more': {
    ar: 'هذه الدردشة لم تعد موجودة',
    es: 'Este chat ya no existe',
    id: 'Obrolan ini sudah tidak ada',
    ja: 'このチャットはもうありません',
    ko: '이 채팅은 더 이상 없습니다',
    pt: 'Este chat não existe mais',
    zh: '這個聊天已不存在',
  },
});
