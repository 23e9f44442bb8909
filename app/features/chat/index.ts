export { openChat } from './openChat';
export { StoryTalk } from './story/StoryTalkPart';
export { openChatPreview } from './try-out/openChatPreview';
export { StyleChoice } from './try-out/StyleChoice';
