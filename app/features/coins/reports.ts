/*
 * Defines the feature's usage events, each as a function from its arguments to a name and
 * properties.
 */
import { reportsOf } from '#/reports';

export const SensorsUtil = reportsOf({
  reportTaskUv: () => ({ event: 'TaskUv', properties: { page_name: 'task' } }),
  // These values are data, not interface text, so they aren't translated.
  reportTaskSingleClick: (type: '每日' | '签到' | '补签', name: string) => ({
    event: 'TaskClick',
    properties: { task_type: type, task_name: name },
  }),
  reportTaskInClick: () => ({
    event: 'TaskAccessPath',
    properties: { page_name: '首页', entry_name: '任务icon' },
  }),
  reportInviteCodeEnterClick: (source: 'mine') => ({ event: 'InvitationPage_Enter_Click', properties: { source } }),
});
