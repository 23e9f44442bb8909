/*
 * Translations for the refusals of the avatar upload. The English sentence is itself the key, so
 * it has to match the one given to `say` letter for letter, down to the curly apostrophe.
 */
import { phrases } from '../../core/phrases';

export const say = phrases({
  'There is no picture': {
    ar: 'لا توجد صورة',
    es: 'No hay ninguna imagen',
    id: 'Tidak ada gambar',
    ja: '画像がありません',
    ko: '사진이 없습니다',
    pt: 'Não há nenhuma imagem',
    zh: '沒有圖片',
  },
  'This picture can’t be used. Please choose another': {
    ar: 'لا يمكن استخدام هذه الصورة. يرجى اختيار صورة أخرى',
    es: 'Esta imagen no se puede usar. Por favor, elige otra',
    id: 'Gambar ini tidak dapat digunakan. Silakan pilih yang lain',
    ja: 'この画像は使用できません。別の画像を選択してください',
    ko: '사용할 수 없는 사진입니다. 다른 사진을 선택해주세요',
    pt: 'Esta imagem não pode ser usada. Por favor, escolha outra',
    zh: '無法使用這張圖片，請選擇其他圖片',
  },
});
