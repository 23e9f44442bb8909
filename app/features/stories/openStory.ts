import { page } from '#/nav';
import type { Somebody } from '#wire';

export interface StoryParam extends Somebody {
  /** Where the reader came from, for the reports. */
  source?: string;
}

/** Opens a story where its reader left it. What the caller knows of it, such as its cover, shows at once. */
export const openStory = page<StoryParam>(
  () => import('./WechatRoundPage'),
  ({ id }) => `/story/${id}`,
);
