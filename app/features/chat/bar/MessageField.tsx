import { observer } from 'mobx-react-lite';
import type { KeyboardEvent, RefObject } from 'react';
import { isOnScreen } from '#/device';
import { pasteWhole } from '#/kit';
import { S } from '../texts';
import type { ChatInputViewModel } from './ChatInputViewModel';

const LONGEST = 5000;

/** Enter sends where the keys are real; on a phone it breaks the line. */
const sends = ({ key, keyCode, shiftKey, nativeEvent }: KeyboardEvent) =>
  // 229: the Enter that only ends the writing of a Japanese or Chinese word.
  key === 'Enter' && !shiftKey && !nativeEvent.isComposing && keyCode !== 229 && !isOnScreen();

/** Grows with the text, from one line to eight. */
export const MessageField = observer(
  ({ bar, field }: { bar: ChatInputViewModel; field: RefObject<HTMLTextAreaElement | null> }) => (
    <div
      className="grows my-15 min-w-0 flex-1 text-14 leading-20"
      data-text={bar.text || S.melvoEnterAMessage}
      style={{ '--least': 1, '--most': 8 }}
    >
      <textarea
        ref={field}
        rows={1}
        maxLength={LONGEST}
        aria-label={S.melvoEnterAMessage}
        placeholder={S.melvoEnterAMessage}
        value={bar.text}
        onPaste={pasteWhole}
        onChange={event => {
          bar.text = event.target.value;
        }}
        onMouseDown={event => {
          // Who comes to write while the character answers is asked to wait; who writes already may go on.
          if (!bar.isTyping && !bar.isMyTurn()) event.preventDefault();
        }}
        onFocus={() => bar.setTyping(true)}
        onBlur={() => bar.setTyping(false)}
        onKeyDown={event => {
          if (!sends(event)) return;
          event.preventDefault();
          bar.send();
        }}
      />
    </div>
  ),
);
