/*
 * Holds the home feature's words in eight languages and makes them available as `S`.
 */
import { textsOf } from '#/texts';

/**
 * Each entry carries the same eight language keys, and a new one should too. The tests in
 * cards.test.tsx expect the English 'Real' and 'Play' on drawn cards.
 */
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
  homeHeaderSearch: {
    en: 'Search character, story, or creator',
    ar: 'ابحث عن شخصية أو قصة أو مبدع',
    es: 'Busca personaje, historia o creador',
    id: 'Cari karakter, cerita, atau kreator',
    ja: 'キャラ、ストーリー、作成者を検索',
    ko: '캐릭터, 스토리, 크리에이터 검색',
    pt: 'Busque personagem, história ou criador',
    zh: '搜尋角色、故事或創作者',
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
