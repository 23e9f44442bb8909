/*
 * Defines the usage reports sent while a character is made; the keys of ways are the accepted
 * arguments, and their texts go out as the type property.
 */
import { type Report, reportsOf, row } from '#/reports';

/** The two ways to make somebody. */
const ways = { form: '专业创建', fast: '快速创建' };
export type Way = keyof typeof ways;

export const SensorsUtil = reportsOf({
  reportNewCreateUV: (way: Way): Report => ({ event: 'NewCreateUV', properties: { type: ways[way] } }),
  reportNewCreateSuccess: (way: Way): Report => ({ event: 'NewCreateSuccess', properties: { type: ways[way] } }),
  reportCreateCharacterBtnClick: row('createCharacterBtnClick', 'btn_name'),
  reportCustomContentEntry: row('CustomContentEntry', 'field_name'),
});
