import { phrases } from '../../core/phrases';

export const say = phrases({
  'This name is too long': {
    ar: 'هذا الاسم طويل جدًا',
    es: 'Este nombre es demasiado largo',
    id: 'Nama ini terlalu panjang',
    ja: '名前が長すぎます',
    ko: '이름이 너무 깁니다',
    pt: 'Este nome é longo demais',
    zh: '名稱太長',
  },
  'This introduction is too long': {
    ar: 'هذه النبذة طويلة جدًا',
    es: 'Esta presentación es demasiado larga',
    id: 'Perkenalan ini terlalu panjang',
    ja: '自己紹介が長すぎます',
    ko: '소개가 너무 깁니다',
    pt: 'Esta apresentação é longa demais',
    zh: '簡介太長',
  },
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
