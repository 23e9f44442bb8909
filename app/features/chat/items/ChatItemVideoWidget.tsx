/*
 * Draws a clip as a tile with its cover and a play sign. A tap opens the player, a long press the
 * sheet for the message, and a reported clip leaves only a notice.
 */
import { CirclePlay } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { longPress, Picture, Tap } from '#/kit';
import { openCommonVideoPlayer } from '#/media';
import type { ChatItemModel } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { openMessageSheet } from './openMessageSheet';
import { ChatImageReportMsgView } from './Reported';

/** A clip from the character. */
export const ChatItemVideoWidget = observer(({ chat, item }: { chat: ChatModel; item: ChatItemModel }) => {
  if (item.isReport) return <ChatImageReportMsgView text={S.ThisVideoHasBeenReported} />;
  const { coverImage: cover, videoUrl: video } = item;
  // The tap is reported before it is known whether there is something to play. The player needs
  // both addresses: with a cover but an empty video address, the tap is counted and nothing opens.
  const play = () => {
    SensorsUtil.reportChatCharacterVideoItemClick(chat.partner.id, String(item.messageId));
    if (cover && video) void openCommonVideoPlayer({ cover, video, source: 'chat_video_item' });
  };
  // The whole tile is one button, so the play sign is only a picture and has no handler of its
  // own.
  return (
    <Tap
      className="flex h-192 w-129 flex-col rounded-8 bg-[#1a1a1acc] p-4 text-12 font-medium text-white"
      onClick={play}
      {...longPress(() => openMessageSheet(chat, item))}
    >
      <span className="relative block h-148 w-full overflow-clip rounded-4">
        <Picture src={cover} />
        <CirclePlay className="absolute inset-0 m-auto size-38 drop-shadow-md" strokeWidth={1.5} />
      </span>
      <span className="m-auto">{S.RoleVideo}</span>
    </Tap>
  );
});
