import { textsOf } from '#/texts';

export const S = textsOf({
  candyRush: {
    en: 'Candy Rush',
    ar: 'سباق الحلوى',
    es: 'Fiebre dulce',
    id: 'Candy Rush',
    ja: 'キャンディラッシュ',
    ko: '캔디 러시',
    pt: 'Corrida Doce',
    zh: '糖果大作戰',
  },
  characterVideoTag: {
    en: 'Real',
    ar: 'حيّ',
    es: 'Real',
    id: 'Nyata',
    ja: 'リアル',
    ko: '리얼',
    pt: 'Real',
    zh: '真實',
  },
  melvoPlay: {
    en: 'Play',
    ar: 'العب',
    es: 'Jugar',
    id: 'Main',
    ja: 'プレイ',
    ko: '플레이',
    pt: 'Jogar',
    zh: '遊玩',
  },
});
