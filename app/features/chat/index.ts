export { openChat } from './openChat';
export { openChatPreview } from './try-out/openChatPreview';
