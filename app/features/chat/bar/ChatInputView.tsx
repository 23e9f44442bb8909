import { Asterisk, CirclePlus, Keyboard, Mic, SendHorizontal, Sparkles } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { isOnScreen, speechService } from '#/device';
import { IconButton } from '#/kit';
import { useModel } from '#/nav';
import type { ChatModel } from '../ChatModel';
import { insertAsterisks } from './asterisks';
import { ChatAiReplyBottom } from './ChatAiReplyBottom';
import { ChatInputViewModel, type PanelType } from './ChatInputViewModel';
import './chat-bar.css';
import { S } from '../texts';
import { MessageField } from './MessageField';
import { VoiceInputButton } from './VoiceInputButton';

type Field = RefObject<HTMLTextAreaElement | null>;

interface ChatInputProps {
  chat: ChatModel;
  /** What the plus opens. Without it the bar has a field and the button that sends, no more. */
  tools?: ReactNode;
  /** Something was said, which the list may want to show. */
  onSent: () => void;
}

/** Where the user writes or speaks. */
export const ChatInputView = observer(({ chat, tools, onSent }: ChatInputProps) => {
  const bar = useModel(() => new ChatInputViewModel(chat, onSent));
  const field = useRef<HTMLTextAreaElement>(null);
  // Whoever has keys begins to type. A phone's keyboard would hide who is there.
  useEffect(() => (isOnScreen() ? undefined : field.current?.focus({ preventScroll: true })), []);
  return (
    <div
      className="chat-bar safe-bottom"
      data-open={bar.panelType !== 'none' || undefined}
      // A tap on a button leaves the keyboard up.
      onMouseDown={event => event.target !== field.current && event.preventDefault()}
    >
      {chat.partner.isForbidden ? (
        <p className="grid h-44 place-items-center text-12 text-white/40">{S.melvoTheCurrentChatIsNotAvailable}</p>
      ) : (
        <>
          <div className="chat-bar-box">
            {tools ? <LeftButton bar={bar} field={field} /> : <span className="w-16" />}
            {bar.isTextInput ? (
              <MessageField bar={bar} field={field} />
            ) : (
              <VoiceInputButton onVoiceResult={words => bar.hear(words)} />
            )}
            <Actions bar={bar} hasTools={!!tools} />
          </div>
          <Panel bar={bar} type="tool">
            {tools}
          </Panel>
          <Panel bar={bar} type="aiResponse">
            <ChatAiReplyBottom
              bar={bar}
              onEdit={reply => {
                flushSync(() => bar.edit(reply));
                field.current?.focus();
              }}
            />
          </Panel>
        </>
      )}
    </div>
  );
});

/**
 * Asterisks while the keyboard is up, else the change between writing and speaking where the browser can listen. On a
 * computer one is always ready to type: there the first words make the difference.
 */
const LeftButton = observer(({ bar, field }: { bar: ChatInputViewModel; field: Field }) => {
  const isWriting = bar.isTyping && (isOnScreen() || bar.hasWords);
  if (isWriting || !speechService.speechAvailable)
    return (
      <IconButton rapid label={S.Asterisks} className="h-50 w-46" onClick={() => insertAsterisks(field.current!)}>
        <Asterisk className="chat-bar-sign" />
      </IconButton>
    );
  if (bar.isTextInput)
    return (
      <IconButton label={S.LongPressToTalk} className="h-50 w-46" onClick={() => bar.toVoice()}>
        <Mic className="chat-bar-sign" />
      </IconButton>
    );
  const write = () => {
    // The keyboard comes only within the tap, so the field has to be there already.
    flushSync(() => bar.toText());
    field.current?.focus();
  };
  return (
    <IconButton label={S.melvoEnterAMessage} className="h-50 w-46" onClick={write}>
      <Keyboard className="chat-bar-sign" />
    </IconButton>
  );
});

/** The last button sends or opens the tools. It stays one and the same: two quick taps on Send don't open the tools. */
const Actions = observer(({ bar, hasTools }: { bar: ChatInputViewModel; hasTools: boolean }) => {
  const { chat, panelType } = bar;
  return (
    <div className="chat-bar-actions">
      {chat.partner.suggest && (
        <IconButton
          label={S.InspirationReply}
          className={`h-50 w-42 ${chat.isSending ? 'opacity-30' : ''}`}
          aria-expanded={panelType === 'aiResponse'}
          onClick={() => void bar.toggleSuggestions()}
        >
          <Sparkles className="chat-bar-sign" />
        </IconButton>
      )}
      {bar.hasWords || !hasTools ? (
        <IconButton
          key="last"
          label={S.Send}
          className={`h-50 w-42 ${chat.canSend && bar.hasWords ? '' : 'opacity-50'}`}
          onClick={() => bar.send()}
        >
          <SendHorizontal className="chat-bar-sign rtl:-scale-x-100" />
        </IconButton>
      ) : (
        <IconButton
          key="last"
          label={S.melvomore}
          className="h-50 w-42"
          aria-expanded={panelType === 'tool'}
          onClick={() => bar.toggleTools()}
        >
          <CirclePlus className={`chat-bar-sign transition-[rotate] ${panelType === 'tool' ? 'rotate-45' : ''}`} />
        </IconButton>
      )}
    </div>
  );
});

/** Drawn only while it is seen: what waits and shimmers in it would keep the phone busy. */
const Panel = observer(({ bar, type, children }: { bar: ChatInputViewModel; type: PanelType; children: ReactNode }) => {
  const isOpen = bar.panelType === type;
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen !== isDrawn && (isOpen || bar.isSwap)) setDrawn(isOpen);
  return (
    <div
      className="chat-bar-panel"
      data-open={isOpen || undefined}
      data-swap={bar.isSwap || undefined}
      inert={!isOpen}
      onTransitionEnd={({ target, currentTarget }) => target === currentTarget && setDrawn(isOpen)}
    >
      <div>{isDrawn && <div style={{ '--least': `${bar.panelHeight}px` }}>{children}</div>}</div>
    </div>
  );
});
