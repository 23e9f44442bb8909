/*
 * Draws what comes before the first message: either one block made from an opening image, or the
 * description with the opening message, suggested replies and a picture. Which parts appear
 * depends on the history: with no messages, a spinner holds the place while it loads, and
 * suggestions are for a talk that hasn't begun. The opening message speaks through the chat's
 * shared voice, and the last row tells how the loading of older messages stands.
 */
import { observer } from 'mobx-react-lite';
import { Button, longPress, Picture, Spinner, showImagePreview, Tap } from '#/kit';
import { ChatBubble, ChatText, VoiceChip } from '#/kit/lines';
import { userChatBubbleManager } from '../bubbles/UserChatBubbleManager';
import type { ChatModel } from '../ChatModel';
import './chat-intro.css';
import { S } from '../texts';
import { ChatAiReplyMine } from './ChatAiReplyMine';
import { ChatRoleDesView } from './ChatRoleDesView';
import { ChatRoleImageDesWidget } from './ChatRoleImageDesWidget';
import { openOpeningSheet } from './openMessageSheet';
import { ChatTextReportMsgView } from './Reported';

/** What stands above the oldest message: who the character is, and how they begin. */
export const ChatIntro = observer(({ chat }: { chat: ChatModel }) => {
  const { role, roleInfoStoryModel, history } = chat;
  const { openingImageConfig } = roleInfoStoryModel;
  // Somebody known is met where the talk ended: the beginning waits until it is clear which of the two this is.
  if (!history.chatList.length && history.isHistoryLoading)
    return (
      <div className="chat-awaited grid h-240 place-items-center">
        <Spinner className={chat.isFaceless ? '' : 'text-white'} />
      </div>
    );
  // An empty list that is still loading has returned above, so here empty means that nothing more
  // is being fetched; the role must be loaded as well. One message in the list is enough to take
  // the suggestions away, and with them the prompts of the opening image, which also need
  // `isFirstChat`.
  const isSilent = !history.chatList.length && !chat.isRoleInfoLoading;
  return (
    <div className="px-12">
      {openingImageConfig ? (
        <ChatRoleImageDesWidget
          config={openingImageConfig}
          onSendPrompt={isSilent && role.isFirstChat ? text => void chat.chatMsg(text) : undefined}
        />
      ) : (
        <>
          <ChatRoleDesView description={role.roleDesc} />
          <div className="px-4">
            {chat.showInitialMessage && <InitialMessage chat={chat} />}
            {isSilent && <ChatAiReplyMine chat={chat} replies={role.roleRecommendReply} />}
            {role.initialImage && (
              <Tap className="mt-12 block" onClick={() => showImagePreview([role.initialImage])}>
                <Picture src={role.initialImage} position="top" className="h-192 w-120 rounded-12" />
              </Tap>
            )}
          </div>
        </>
      )}
      <OlderMessages chat={chat} />
    </div>
  );
});

/**
 * The opening comes from the role and not from the list, so it has no item of its own: whether it
 * is reported, its voice and its sheet are all reached through the chat.
 */
const InitialMessage = observer(({ chat }: { chat: ChatModel }) => {
  const { role, voice, isOpeningReported } = chat;
  const { roleBubbleId } = userChatBubbleManager;
  // `isHideItem` works twice: it takes the voice away even where there is an address for it, and
  // it keeps the line breaks of the text.
  const hasVoice = role.initialMessageVoice !== '' && !role.isHideItem;
  // Shared by the bubble and the chip in it, so both turn the same voice on and off. The chip gets
  // the player only while 'opening' is what is being spoken; otherwise it would follow the sound
  // of another message.
  const say = () => voice.toggleOpening();
  return (
    <div className="mt-20">
      {isOpeningReported ? (
        <ChatTextReportMsgView />
      ) : (
        <ChatBubble
          bubbleId={roleBubbleId}
          className="min-w-130"
          onClick={hasVoice ? say : undefined}
          {...longPress(() => void openOpeningSheet(chat))}
        >
          {hasVoice && <VoiceChip onTap={say} player={voice.speaking === 'opening' ? voice.player : undefined} />}
          <ChatText text={role.initialMessage} keepBreaks={role.isHideItem} />
        </ChatBubble>
      )}
    </div>
  );
});

/** Tells that older messages are on their way, or offers to ask for them again. */
const OlderMessages = observer(({ chat }: { chat: ChatModel }) => {
  const { chatList, isHistoryLoading, historyLoadFailed, retry } = chat.history;
  // An empty list draws nothing here, as its waiting is shown by `ChatIntro` itself. With 20
  // messages, a running load gives the spinner and a failed one the button.
  if (!chatList.length || !(isHistoryLoading || historyLoadFailed)) return null;
  return (
    <div className="flex h-60 items-center justify-center text-white">
      {isHistoryLoading ? (
        <Spinner className="size-20" />
      ) : (
        <Button size="small" kind="quiet" onClick={retry}>
          {S.melvoRetry}
        </Button>
      )}
    </div>
  );
});
