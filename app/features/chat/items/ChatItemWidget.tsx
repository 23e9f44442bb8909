import type { ComponentType } from 'react';
import type { ChatItemModel, ChatItemType } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { ChatItemImageWidget } from './ChatItemImageWidget';
import { ChatItemMyTextWidget } from './ChatItemMyTextWidget';
import { ChatItemTextWidget } from './ChatItemTextWidget';
import { ChatItemVideoWidget } from './ChatItemVideoWidget';
import { CallStatus, ChangeModel, DiaryNotice, InnerThoughts, Narration, OpenVideo } from './strips';

export interface ChatItemProps {
  chat: ChatModel;
  item: ChatItemModel;
}

/** Each draws itself again when its own message changes. What isn't named here draws nothing. */
const views: Partial<Record<ChatItemType, ComponentType<ChatItemProps>>> = {
  text: ChatItemTextWidget,
  callAIText: ChatItemTextWidget,
  myText: ChatItemMyTextWidget,
  callMyText: ChatItemMyTextWidget,
  recommendReply: ChatItemMyTextWidget,
  image: ChatItemImageWidget,
  video: ChatItemVideoWidget,
  narration: Narration,
  openVideo: OpenVideo,
  diary: DiaryNotice,
  innerThoughts: InnerThoughts,
  changeAIModel: ChangeModel,
  callStatus: CallStatus,
};

/** One message of the chat. */
export function ChatItemWidget({ chat, item }: ChatItemProps) {
  const View = views[item.messageType];
  return (
    View && (
      <div className="px-16 pt-20">
        <View chat={chat} item={item} />
      </div>
    )
  );
}
