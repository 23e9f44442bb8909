import { say } from './texts';

/** The tabs of the home page. All but the first are also interests of users and tags of characters. */
export const tabs = (
  [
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
  ] as const
).map((name, i) => ({ id: i + 1, title: say(name) }));

export const [forYou, ...interests] = tabs;
