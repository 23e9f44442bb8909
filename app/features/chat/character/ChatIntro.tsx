/*
 * Picks one of two openings for the top of the chat. With an `openingImageConfig` the picture
 * widget stands alone; otherwise description, greeting, suggested replies and the first picture
 * follow each other, each left out when its data is missing. What the user taps to say goes
 * through `chat.chatMsg` in both.
 */
import { observer } from 'mobx-react-lite';
import { Picture, showImagePreview, Tap } from '#/kit';
import { ChatAiReplyMine } from '../items/ChatAiReplyMine';
import { ChatItemTextWidget } from '../items/ChatItemTextWidget';
import { openMessageSheet } from '../items/openMessageSheet';
import type { CharacterChat } from './CharacterChat';
import { ChatRoleDesView } from './ChatRoleDesView';
import { ChatRoleImageDesWidget } from './ChatRoleImageDesWidget';

/** What stands above the oldest message: who the character is, and how they begin. */
export const ChatIntro = observer(({ chat }: { chat: CharacterChat }) => {
  const { partner, history, voice } = chat;
  const { role, roleInfoStoryModel, initialMessage } = partner;
  const { openingImageConfig } = roleInfoStoryModel;
  // An empty list means silence only once the role info is in; before that it may just not be
  // known yet. When messages exist, these starters go and `suggestWords` in `CharacterChat` hangs
  // the same replies on the newest text, until the user has spoken.
  const isSilent = !history.chatList.length && !partner.isRoleInfoLoading;
  const say = (text: string) => void chat.chatMsg(text);
  if (openingImageConfig)
    return (
      <div className="px-14">
        <ChatRoleImageDesWidget
          config={openingImageConfig}
          onSendPrompt={isSilent && role.isFirstChat ? say : undefined}
        />
      </div>
    );
  return (
    <div className="px-14">
      <ChatRoleDesView description={role.roleDesc} />
      {role.sendGreet && initialMessage.content && (
        <div className="mt-20">
          <ChatItemTextWidget
            item={initialMessage}
            voice={partner.voiceOf && voice}
            onHold={() => openMessageSheet(chat, initialMessage, ['copy', 'report'])}
          />
        </div>
      )}
      {isSilent && <ChatAiReplyMine replies={role.roleRecommendReply} onSay={say} />}
      {role.initialImage && (
        <Tap className="mt-12 block" onClick={() => showImagePreview([role.initialImage])}>
          <Picture src={role.initialImage} position="top" className="h-192 w-120 rounded-12" />
        </Tap>
      )}
    </div>
  );
});
