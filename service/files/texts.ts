/*
 * Holds what the file storage says when it refuses something, in the languages of the app.
 */
import { phrases } from '../core/phrases';

/**
 * The English sentence is both the key and the English wording. Callers such as bucket.ts must
 * repeat it letter for letter, with the curly ’, so a changed sentence has to change there too.
 * `onError` in bucket.ts picks the translation by the user's language only when the answer goes
 * out.
 */
export const say = phrases({
  'This file can’t be kept here': {
    ar: 'لا يمكن حفظ هذا الملف هنا',
    es: 'Este archivo no se puede guardar aquí',
    id: 'File ini tidak dapat disimpan di sini',
    ja: 'このファイルはここに保存できません',
    ko: '이 파일은 여기에 저장할 수 없습니다',
    pt: 'Este arquivo não pode ser guardado aqui',
    zh: '無法將這個檔案存放在這裡',
  },
  'You have uploaded so much that there is no room for more': {
    ar: 'لقد رفعت الكثير من الملفات ولم يعد هناك مكان للمزيد',
    es: 'Has subido tanto que ya no queda sitio para más',
    id: 'Kamu sudah mengunggah begitu banyak sehingga tidak ada ruang lagi',
    ja: 'アップロードが多すぎて、これ以上の空きがありません',
    ko: '업로드한 파일이 너무 많아 더 이상 공간이 없습니다',
    pt: 'Você já enviou tanta coisa que não há espaço para mais',
    zh: '你上傳的檔案太多，已經沒有空間了',
  },
  'This file is too large or of a kind that can’t be used': {
    ar: 'هذا الملف كبير جدًا أو من نوع لا يمكن استخدامه',
    es: 'Este archivo es demasiado grande o de un tipo que no se puede usar',
    id: 'File ini terlalu besar atau jenisnya tidak dapat digunakan',
    ja: 'ファイルが大きすぎるか、使用できない形式です',
    ko: '파일이 너무 크거나 사용할 수 없는 형식입니다',
    pt: 'Este arquivo é grande demais ou de um tipo que não pode ser usado',
    zh: '檔案太大，或是無法使用的格式',
  },
});
