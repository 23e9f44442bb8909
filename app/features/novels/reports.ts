/*
 * Maps report methods to event names and properties; a row takes its values by position, in the
 * order of the names listed.
 */
import { type Properties, type Report, reportsOf, row } from '#/reports';

export const SensorsUtil = reportsOf({
  reportNovelClick: row('NovelClick', 'book_name', 'book_id'),
  reportNovelRead: row('NovelRead', 'book_name', 'book_id', 'chapter'),
  reportNovelChatClick: row('NovelChatClick', 'book_id', 'book_name'),
  reportBookReadTime: row('NovelReadTime', 'readTime', 'book_name', 'book_id'),
  // Page 'Book_Read_Page' gives the event 'Book_Read_Page_Click'.
  reportBookClick: (page: string, button: string, more?: Properties): Report => ({
    event: `${page}_Click`,
    properties: { btn_name: button, ...more },
  }),
});
