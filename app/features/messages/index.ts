export { MessageTab } from './MessageTab';
export { unread } from './unread';
