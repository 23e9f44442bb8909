import { observer } from 'mobx-react-lite';
import { part } from '#/nav';
import { ChatItemLoadingWidget } from '../bubbles/ChatItemLoadingWidget';
import { ChatText } from '../text/ChatText';
import { GrowingText } from '../text/GrowingText';
import { fillsBubble } from '../text/segments';
import type { ChatItemProps } from './ChatItemWidget';

const Markdown = part(() => import('../text/Markdown'));

/** What stands in a character's bubble. */
export const ReplyWords = observer(({ chat, item }: ChatItemProps) => {
  const { isThinking, isFinished, displayType } = item;
  if (isThinking) return <ChatItemLoadingWidget />;
  const keepBreaks = displayType !== 'client' || chat.isHideItem;
  const isMarkdown = displayType === 'markdown';
  if (!isFinished && !isMarkdown) return <GrowingText item={item} keepBreaks={keepBreaks} />;
  const { content } = item;
  const text = <ChatText text={content} keepBreaks={keepBreaks} growing={!isFinished} />;
  return (
    <div className={fillsBubble(content) ? 'w-310 max-w-full' : ''}>
      {isMarkdown ? <Markdown text={content} instead={text} /> : text}
    </div>
  );
});
