import { observer } from 'mobx-react-lite';
import { part } from '#/nav';
import { ChatItemLoadingWidget } from '../bubbles/ChatItemLoadingWidget';
import { ChatText } from '../text/ChatText';
import type { ChatItemProps } from './ChatItemWidget';

const Markdown = part(() => import('../text/Markdown'));

/** A line so long that it fills the bubble. Saying so spares the browser half of its work while the reply grows. */
const FULL = /[^\n*]{90}/;

/** What stands in a character's bubble. It draws itself again with each piece of the reply; the bubble doesn't. */
export const ReplyWords = observer(({ chat, item }: ChatItemProps) => {
  const { content, isLoading, isFinished, displayType } = item;
  if (isLoading && !content) return <ChatItemLoadingWidget />;
  const keepBreaks = displayType !== 'client' || chat.isHideItem;
  const text = <ChatText text={content} keepBreaks={keepBreaks} growing={!isFinished} />;
  return (
    <div className={FULL.test(content) ? 'w-310 max-w-full' : ''}>
      {displayType === 'markdown' ? <Markdown text={content} instead={text} /> : text}
    </div>
  );
});
