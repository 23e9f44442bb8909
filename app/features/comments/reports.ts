/*
 * Lists what is reported from a character's comments: the page by the character's id, the taps on
 * reply, pin, unpin and report by the comment's.
 */
import { reportsOf, row } from '#/reports';

export const SensorsUtil = reportsOf({
  reportCharacterCommentPageShow: row('characterCommentPageShow', 'characterId'),
  reportCharacterCommentClickReply: row('characterCommentClickReply', 'commentId'),
  reportCharacterCommentClickPin: row('characterCommentClickPin', 'commentId'),
  reportCharacterCommentClickCancelPin: row('characterCommentClickCancelPin', 'commentId'),
  reportCharacterCommentClickReport: row('characterCommentClickReport', 'commentId'),
});
