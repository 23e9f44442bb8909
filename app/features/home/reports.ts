/*
 * Defines the analytics events that taps on the home feed send.
 */
import { type Properties, type Report, reportsOf } from '#/reports';

export const SensorsUtil = reportsOf({
  homeTaleClick: (properties: Properties): Report => ({ event: 'HomeTale', properties }),
  reportHomeFeedOperationClick: (type: number): Report => {
    // A type without a name here, such as 0 or 6, is reported as '其他'.
    const names: Record<number, string> = { 1: '内链', 2: '外链', 3: '角色', 4: '故事', 5: '角色创建', 8: '盲盒' };
    return {
      event: 'HomeFeedOperationClick',
      properties: { btn_name: 'itemClick', type, typeName: names[type] ?? '其他' },
    };
  },
});
