/** What people like to read and chat about: tags of the characters, interests of the users, tabs of the home page. */
export const interests = [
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
].map((name, i) => ({ id: i + 2, name }));

/** The first tab shows everybody. */
export const FOR_YOU = 1;
