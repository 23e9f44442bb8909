import { reportsOf } from '#/reports';

export const SensorsUtil = reportsOf({
  /** `from` is where it was shared: a chat ("role"), a "story" or a "task". */
  reportShareSuccess: (from: string, name: string, kind: 'link' | 'img', content = '') => ({
    event: 'ShareSuccess',
    properties: {
      share_number: 1,
      share_name: name,
      share_file_type: kind === 'img' ? '图片' : '链接',
      share_destination: 'System',
      is_screen_shot: 'no',
      share_from: from,
      share_content: content,
    },
  }),
});
