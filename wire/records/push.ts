import { type Read, record, text } from '../fields';

/** What the service tells an app that didn't ask: each `push` event of GET /push holds one. */
export const PushMessage = record({
  title: text,
  body: text,
  image: text,
  /** What a tap opens. */
  data: record({ type: text, sourceId: text, actionType: text, userCategory: text }),
  /** For the badge of the messages tab. */
  totalUnreadCount: text,
});
export type PushMessage = Read<typeof PushMessage>;
