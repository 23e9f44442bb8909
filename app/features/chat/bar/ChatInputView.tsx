import { Asterisk, CirclePlus, Keyboard, Mic, SendHorizontal, Sparkles } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type ReactNode, type RefObject, useRef } from 'react';
import { flushSync } from 'react-dom';
import { speechService } from '#/device';
import { IconButton } from '#/kit';
import { useModel } from '#/nav';
import { S } from '#/texts';
import type { ChatModel } from '../ChatModel';
import { insertAsterisks } from './asterisks';
import { ChatAiReplyBottom } from './ChatAiReplyBottom';
import { ChatInputViewModel } from './ChatInputViewModel';
import { ChatTool } from './ChatTool';
import './chat-bar.css';
import { MessageField } from './MessageField';
import { VoiceInputButton } from './VoiceInputButton';

type Field = RefObject<HTMLTextAreaElement | null>;

/** Where the user writes or speaks to the character. `onSent`: something was said, which the list may want to show. */
export const ChatInputView = observer(({ chat, onSent }: { chat: ChatModel; onSent: () => void }) => {
  const bar = useModel(() => new ChatInputViewModel(chat, onSent));
  const field = useRef<HTMLTextAreaElement>(null);
  return (
    <div
      className={`chat-bar ${bar.isTyping ? '' : 'safe-bottom'}`}
      // A tap on a button leaves the keyboard up.
      onMouseDown={event => event.target !== field.current && event.preventDefault()}
    >
      {chat.role.isForbidden ? (
        <p className="grid h-44 place-items-center text-12 text-ink-soft">{S.melvoTheCurrentChatIsNotAvailable}</p>
      ) : (
        <>
          <div className="chat-bar-box">
            <LeftButton bar={bar} field={field} />
            {bar.isTextInput ? (
              <MessageField bar={bar} field={field} />
            ) : (
              <VoiceInputButton onVoiceResult={words => bar.say(words)} />
            )}
            <Actions bar={bar} />
          </div>
          <Panel isOpen={bar.panelType === 'tool'} isSwap={bar.isSwap}>
            <ChatTool chat={chat} />
          </Panel>
          <Panel isOpen={bar.panelType === 'aiResponse'} isSwap={bar.isSwap}>
            <ChatAiReplyBottom
              bar={bar}
              onEdit={reply => {
                bar.edit(reply);
                field.current?.focus();
              }}
            />
          </Panel>
        </>
      )}
    </div>
  );
});

/** Asterisks while the keyboard is up, else the change between writing and speaking. */
const LeftButton = observer(({ bar, field }: { bar: ChatInputViewModel; field: Field }) => {
  if (bar.isTyping)
    return (
      <IconButton rapid label={S.Asterisks} className="size-50" onClick={() => insertAsterisks(field.current!)}>
        <Asterisk className="chat-bar-sign" />
      </IconButton>
    );
  if (!speechService.speechAvailable) return null;
  if (bar.isTextInput)
    return (
      <IconButton label={S.LongPressToTalk} className="size-50" onClick={() => bar.toVoice()}>
        <Mic className="chat-bar-sign" />
      </IconButton>
    );
  const write = () => {
    // The keyboard comes only within the tap, so the field has to be there already.
    flushSync(() => bar.toText());
    field.current?.focus();
  };
  return (
    <IconButton label={S.melvoEnterAMessage} className="size-50" onClick={write}>
      <Keyboard className="chat-bar-sign" />
    </IconButton>
  );
});

const Actions = observer(({ bar }: { bar: ChatInputViewModel }) => {
  const { chat, panelType } = bar;
  return (
    <div className="chat-bar-actions">
      <IconButton
        label={S.InspirationReply}
        className={`size-40 ${chat.isSending ? 'opacity-30' : ''}`}
        aria-expanded={panelType === 'aiResponse'}
        onClick={() => bar.toggleSuggestions()}
      >
        <Sparkles className="chat-bar-sign" />
      </IconButton>
      {bar.text.trim() ? (
        <IconButton
          rapid
          label={S.Send}
          className={`size-40 ${chat.canSend ? '' : 'opacity-50'}`}
          onClick={() => bar.send()}
        >
          <SendHorizontal className="chat-bar-sign rtl:-scale-x-100" />
        </IconButton>
      ) : (
        <IconButton
          label={S.melvoMore}
          className="size-40"
          aria-expanded={panelType === 'tool'}
          onClick={() => bar.toggleTools()}
        >
          <CirclePlus className={`chat-bar-sign transition-[rotate] ${panelType === 'tool' ? 'rotate-45' : ''}`} />
        </IconButton>
      )}
    </div>
  );
});

function Panel({ isOpen, isSwap, children }: { isOpen: boolean; isSwap: boolean; children: ReactNode }) {
  return (
    <div className="chat-bar-panel" data-open={isOpen || undefined} data-swap={isSwap || undefined} inert={!isOpen}>
      <div>{children}</div>
    </div>
  );
}
