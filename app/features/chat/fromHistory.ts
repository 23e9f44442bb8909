/*
 * Turns a record from the service into a `ChatItemModel` that counts as finished from the start.
 */
import type { ChatHistoryItem } from '#wire';
import { ChatItemModel, type ChatItemType, displayTypes } from './ChatItemModel';

const kinds: Record<number, ChatItemType> = {
  2: 'image',
  3: 'video',
  4: 'openVideo',
  5: 'diary',
  6: 'innerThoughts',
  7: 'changeAIModel',
};

/** A message as the service remembers it. */
export function fromHistory(record: ChatHistoryItem) {
  const text = record.multiReturnType === 'narration' ? 'narration' : record.isBot ? 'text' : 'myText';
  // The number decides first, the text kinds only where the table has no entry: 2 gives 'image'
  // whoever sent it, while 1 with `isBot` false gives 'myText'.
  const messageType = kinds[record.messageType] ?? text;
  // Only a 'text' keeps its own display type; other kinds look up 0.
  return new ChatItemModel({
    messageType,
    messageId: record.id,
    actId: record.actId,
    content: record.message,
    audioUrl: record.audio,
    isMultiText: record.multiReturnType !== '',
    isReport: record.isReport,
    imageUrl: messageType === 'image' ? record.message : '',
    coverImage: record.coverImage,
    videoUrl: record.videoUrl,
    leftIcon: record.leftIcon,
    displayType: displayTypes[messageType === 'text' ? record.displayType : 0] ?? 'client',
    isFinished: true,
  });
}
