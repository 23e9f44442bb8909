import { translated } from '../texts';

/** The tabs of the home page. All but the first are also interests of users and tags of characters. */
export const tabs = [
  'For You',
  'Romance',
  'Fantasy',
  'Mystery',
  'Comedy',
  'Adventure',
  'Friendship',
  'Slice of life',
  'Supernatural',
  'Drama',
  'Science fiction',
  'Music',
].map((name, i) => ({ id: i + 1, name, title: (language: string) => translated(name, language) }));

export const [forYou, ...interests] = tabs;
