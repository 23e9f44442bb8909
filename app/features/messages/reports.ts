/*
 * Defines the report on a deleted conversation, which takes the character's id first and then the
 * name.
 */
import { reportsOf, row } from '#/reports';

export const SensorsUtil = reportsOf({
  reportDeleteChatList: row('DeleteChatList', 'characterId', 'characterName'),
});
