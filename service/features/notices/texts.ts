/*
 * Translations for pop-up titles and descriptions, found by their English text, which has to be
 * the same where `say` is called.
 */
import { phrases } from '../../core/phrases';

/**
 * {coins} has to stay as it is in each translation, and stand there once: the pop-up puts the
 * reward in its place with a `replace` that changes only the first.
 */
export const say = phrases({
  'Come aboard!': {
    ar: 'اصعد على متنها!',
    es: '¡Sube a bordo!',
    id: 'Ayo naik!',
    ja: 'さあ、乗って！',
    ko: '어서 타세요!',
    pt: 'Suba a bordo!',
    zh: '上船吧！',
  },
  'A story for whoever can find a ladder.': {
    ar: 'قصة لمن يستطيع العثور على سلّم.',
    es: 'Una historia para quien encuentre una escalera.',
    id: 'Cerita untuk siapa pun yang bisa menemukan tangga.',
    ja: 'はしごを見つけられる人のためのストーリー。',
    ko: '사다리를 찾을 수 있는 분을 위한 이야기.',
    pt: 'Uma história para quem encontrar uma escada.',
    zh: '一個獻給找得到梯子的人的故事。',
  },
  'Bring a friend': {
    ar: 'أحضر صديقًا',
    es: 'Trae a un amigo',
    id: 'Ajak teman',
    ja: '友だちを誘おう',
    ko: '친구를 초대하세요',
    pt: 'Traga um amigo',
    zh: '帶朋友來',
  },
  'With your code there are {coins} coins for each of you.': {
    ar: 'برمزك يحصل كل منكما على {coins} عملة.',
    es: 'Con tu código hay {coins} monedas para cada uno.',
    id: 'Dengan kode Anda, masing-masing mendapat {coins} koin.',
    ja: 'あなたのコードで、二人とも{coins}コインもらえます。',
    ko: '내 코드로 두 사람 모두 {coins}코인을 받습니다.',
    pt: 'Com seu código, há {coins} moedas para cada um.',
    zh: '使用您的邀請碼，兩人各得 {coins} 枚金幣。',
  },
});
