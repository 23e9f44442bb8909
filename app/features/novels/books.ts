/*
 * Reports novel cards that were seen or tapped, and opens the tapped one after its reports have
 * been started.
 */
import { cardSeen, cardTapped } from '#/session';
import type { BookModel } from '#wire';
import { openNovel } from './openNovel';
import { SensorsUtil } from './reports';

const STORY = 0;
/**
 * The card events go by storyId, while the click reports and the opened page go by indexId.
 */
const eventOf = ({ storyId: objectId }: BookModel) => ({ type: STORY, objectId });

/** A novel was wholly in sight. */
export const seen = (book: BookModel) => void cardSeen(eventOf(book));

/** Opens what was tapped; `page` is where. */
export function openBook(page: string, book: BookModel) {
  const { indexId: id, title: name, cover: picture } = book;
  SensorsUtil.reportBookClick(page, 'book_click', { book_id: id, book_name: name });
  SensorsUtil.reportNovelClick(name, id);
  cardTapped(eventOf(book));
  return openNovel({ id, name, picture });
}
