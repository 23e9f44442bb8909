/*
 * Holds the phrases of signing in, keyed by their English wording, with seven translations each.
 * The callers pass these keys letter by letter, curly apostrophes included. 'New friend' is stored
 * as the alias of a new account, so changing it doesn't rename existing ones.
 */
import { phrases } from '../../core/phrases';

export const say = phrases({
  'New friend': {
    ar: 'صديق جديد',
    es: 'Nueva amistad',
    id: 'Teman baru',
    ja: '新しい友達',
    ko: '새 친구',
    pt: 'Nova amizade',
    zh: '新朋友',
  },
  'This way of signing in isn’t available': {
    ar: 'طريقة تسجيل الدخول هذه غير متاحة',
    es: 'Esta forma de iniciar sesión no está disponible',
    id: 'Cara masuk ini tidak tersedia',
    ja: 'このログイン方法は利用できません',
    ko: '사용할 수 없는 로그인 방법입니다',
    pt: 'Esta forma de login não está disponível',
    zh: '無法使用這種登入方式',
  },
  'This account can’t be chosen': {
    ar: 'لا يمكن اختيار هذا الحساب',
    es: 'No se puede elegir esta cuenta',
    id: 'Akun ini tidak dapat dipilih',
    ja: 'このアカウントは選択できません',
    ko: '선택할 수 없는 계정입니다',
    pt: 'Esta conta não pode ser escolhida',
    zh: '無法選擇這個帳號',
  },
});
