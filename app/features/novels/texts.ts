/*
 * Holds wording for the novel screens, one entry per text with one string per language code;
 * textsOf turns the table into S, whose members are read as plain properties, as in
 * S.bookChapters.
 */
import { textsOf } from '#/texts';

/**
 * Each entry carries the same eight language codes, so a new text needs all eight to match.
 */
export const S = textsOf({
  bookChapters: {
    en: 'Chapters',
    ar: 'الفصول',
    es: 'Capítulos',
    id: 'Bab',
    ja: '目次',
    ko: '목차',
    pt: 'Capítulos',
    zh: '章節',
  },
  bookSeeAll: {
    en: 'see all',
    ar: 'عرض الكل',
    es: 'ver todo',
    id: 'lihat semua',
    ja: 'すべて見る',
    ko: '전체 보기',
    pt: 'ver tudo',
    zh: '查看全部',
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
  ChatWith: {
    en: 'Chat With',
    ar: 'دردش مع',
    es: 'Chatea con',
    id: 'Ngobrol dengan',
    ja: '話してみる',
    ko: '대화해 보기',
    pt: 'Converse com',
    zh: '和他們聊聊',
  },
});
