import { flag, int, list, named, or, type Read, record, text, words } from '../fields';

/** A novel on a card. */
export const BookModel = record({
  storyId: text,
  indexId: text,
  cover: text,
  title: words,
  /** How often it was read, ready to show. */
  views: or(text, '0'),
});
export type BookModel = Read<typeof BookModel>;

/** A shelf, with the first of its novels. */
export const BookCategoryModel = record({ categoryId: int, categoryName: words, storyList: list(BookModel) });
export type BookCategoryModel = Read<typeof BookCategoryModel>;

export const BookDetailModel = record({
  indexId: text,
  cover: text,
  title: words,
  authorName: words,
  abstract: words,
  chapters: int,
  readingTime: words,
  views: or(text, '0'),
  storyId: text,
});
export type BookDetailModel = Read<typeof BookDetailModel>;

/** Somebody in a novel or a drama with whom one can chat. */
export const PersonToChatWith = record({
  id: named('role_id', text),
  name: named('role_name', words),
  picture: named('avatar', text),
});

/** Another page to go on with. */
const BookChapterOptionModel = record({ page: int, pageTitle: words });
export type BookChapterOptionModel = Read<typeof BookChapterOptionModel>;

/** A page of a novel, which is one of its chapters; what it says is a document of its own. */
export const BookChapterModel = record({
  page: int,
  pageTitle: words,
  /** Else it must be unlocked first. */
  isAvailable: or(flag, true),
  link: text,
  characters: named('chat_option', list(PersonToChatWith)),
  options: named('page_option', list(BookChapterOptionModel)),
  /** 1 is a page with a film on it. */
  contentType: int,
  /** Where the reader stopped in it. */
  paragraph: int,
});
export type BookChapterModel = Read<typeof BookChapterModel>;

/** A way to unlock the rest of a novel: 0 by an advertisement, 2 for coins. */
export const BookUnlockModel = record({ unlockType: int, unlockDesc: words, coins: int });
export type BookUnlockModel = Read<typeof BookUnlockModel>;
