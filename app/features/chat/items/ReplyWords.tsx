/*
 * Picks how a reply is drawn: a loading sign while it is awaited, growing plain text, or ChatText
 * for markdown and finished replies.
 */
import { observer } from 'mobx-react-lite';
import { ChatItemLoadingWidget, ChatText, GrowingText } from '#/kit/lines';
import type { ChatItemProps } from './ChatItemWidget';

/** What stands in a character's bubble. */
export const ReplyWords = observer(({ chat, item }: ChatItemProps) => {
  const { isThinking, isFinished, displayType } = item;
  if (isThinking) return <ChatItemLoadingWidget />;
  // Breaks are given up only for 'client' texts in a chat whose isHideItem is false.
  const keepBreaks = displayType !== 'client' || chat.isHideItem;
  const isMarkdown = displayType === 'markdown';
  if (!isFinished && !isMarkdown) return <GrowingText line={item} keepBreaks={keepBreaks} />;
  return <ChatText text={item.content} keepBreaks={keepBreaks} isMarkdown={isMarkdown} growing={!isFinished} />;
});
