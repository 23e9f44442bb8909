/*
 * Describes the report of a theme change: new theme, old theme, page.
 */
import { reportsOf, row } from '#/reports';

export const SensorsUtil = reportsOf({
  reportChangeTheme: row('ChangeAppTheme', 'changeToThemeColor', 'currentThemeColor', 'page'),
});
