/*
 * Declares the search click report; openFound passes its values in this order.
 */
import { reportsOf, row } from '#/reports';

export const SensorsUtil = reportsOf({
  reportSearchClick: row('SearchClick', 'content_name', 'content_type', 'page_status'),
});
