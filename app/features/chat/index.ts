export { openChat } from './openChat';
