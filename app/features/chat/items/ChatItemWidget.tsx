/*
 * Picks how a message is drawn by its type and wraps the result in an article with the speaker's
 * name. The table holds plain functions that return elements; the widgets behind them watch the
 * message themselves. A new type needs an entry in the table before it shows.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { userInfoManager } from '#/session';
import type { ChatItemModel, ChatItemType } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { ChatItemImageWidget } from './ChatItemImageWidget';
import { ChatItemMyTextWidget } from './ChatItemMyTextWidget';
import { ChatItemVideoWidget } from './ChatItemVideoWidget';
import { ReplyRow } from './ReplyRow';
import { CallStatus, ChangeModel, DiaryNotice, InnerThoughts, Narration, OpenVideo } from './strips';

/**
 * Called as a function inside `ChatItemWidget`, not mounted as a component, so a view must not use
 * hooks: the type of a message, and with it the view, may differ between draws.
 */
type View = (item: ChatItemModel, chat: ChatModel) => ReactNode;

const said: View = (item, chat) => <ReplyRow item={item} chat={chat} />;
const mine: View = (item, chat) => <ChatItemMyTextWidget chat={chat} item={item} />;

/** Each draws itself again when its own message changes. What isn't named here draws nothing. */
const views: Partial<Record<ChatItemType, View>> = {
  text: said,
  callAIText: said,
  myText: mine,
  callMyText: mine,
  recommendReply: mine,
  image: item => <ChatItemImageWidget item={item} />,
  video: (item, chat) => <ChatItemVideoWidget item={item} chat={chat} />,
  narration: item => <Narration item={item} />,
  openVideo: (item, chat) => <OpenVideo item={item} onTap={() => void chat.sendVideoMessageItemRequest(item)} />,
  diary: item => <DiaryNotice item={item} />,
  innerThoughts: (item, { partner }) => <InnerThoughts who={partner} item={item} />,
  // Without a style this gives nothing, and then the article around it is left out too. The style
  // is read during the draw of `ChatItemWidget`, which therefore follows it.
  changeAIModel: (_, { partner }) => partner.style && <ChangeModel style={partner.style} />,
  callStatus: item => <CallStatus item={item} />,
};

/** One message of the chat, named after who says it. */
export const ChatItemWidget = observer(({ chat, item }: { chat: ChatModel; item: ChatItemModel }) => {
  // A type missing from the table gives undefined, so neither an empty article nor its padding is
  // left in the list.
  const view = views[item.messageType]?.(item, chat);
  const who = item.isMine ? userInfoManager.userInfoModel.alias : chat.partner.name;
  return (
    view && (
      <article aria-label={who} className="px-14 pt-20">
        {view}
      </article>
    )
  );
});
