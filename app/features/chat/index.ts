export type { ChatPageParam } from './ChatPageParam';
export { openChat } from './openChat';
