// How a line of a talk is drawn, wherever people talk: in chats, stories, posts, comments and diaries.
export { ChatBubble, type ChatBubbleProps } from './ChatBubble';
export { ChatItemLoadingWidget } from './ChatItemLoadingWidget';
export { ChatText, type ChatTextProps } from './ChatText';
export { GrowingText } from './GrowingText';
export { inParagraphs } from './inParagraphs';
export { VoiceChip, type VoiceChipProps } from './VoiceChip';
