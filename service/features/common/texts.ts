/*
 * Holds the refusals about names, introductions and content for adults, each in seven languages
 * besides English. The English sentence is the key that callers pass to say, so rewording one
 * means changing its callers too.
 */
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
  'This is for adults only': {
    ar: 'هذا للبالغين فقط',
    es: 'Esto es solo para adultos',
    id: 'Ini khusus untuk orang dewasa',
    ja: '成人向けの内容です',
    ko: '성인 전용입니다',
    pt: 'Isto é só para adultos',
    zh: '僅限成年人',
  },
});
