/*
 * Holds wording for the follow page, by text and then by language.
 */
import { textsOf } from '#/texts';

/**
 * The zh texts use traditional characters; new ones should match.
 */
export const S = textsOf({
  melvoCharacters: {
    en: 'Characters',
    ar: 'الشخصيات',
    es: 'Personajes',
    id: 'Karakter',
    ja: 'キャラクター',
    ko: '캐릭터',
    pt: 'Personagens',
    zh: '角色',
  },
  melvoCreators: {
    en: 'Creators',
    ar: 'المبدعون',
    es: 'Creadores',
    id: 'Kreator',
    ja: 'クリエイター',
    ko: '크리에이터',
    pt: 'Criadores',
    zh: '創作者',
  },
  melvoFollowers: {
    en: 'Followers',
    ar: 'المتابعون',
    es: 'Seguidores',
    id: 'Pengikut',
    ja: 'フォロワー',
    ko: '팔로워',
    pt: 'Seguidores',
    zh: '關注者',
  },
});
