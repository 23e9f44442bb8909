/*
 * Turns a held press into words. Pressing starts a timer, the timer starts the listening, and
 * letting go either stops the timer, ends the listening or cancels it. The button passes its
 * pointer events to the model; while the model listens, an overlay is drawn whose cancel mark is
 * measured anew on each move. Words leave through the one callback, and only if the model is still
 * open and the finger wasn't on the mark.
 */
import { Mic, X } from 'lucide-react';
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type PointerEvent, type RefObject, useRef } from 'react';
import { speechService } from '#/device';
import { toast } from '#/kit';
import { PageModel, useModel } from '#/nav';
import './voice-input.css';
import { SensorsUtil } from '../reports';
import { S } from '../texts';

/** Shorter is a tap. */
const HOLD_MS = 250;

/**
 * Functions, so that a text is looked up when it is shown and not when the module loads. An error
 * without an entry is told as a recording that was too short.
 */
const reasons: Record<string, () => string> = {
  'not-allowed': () => S.NoSpeechPermission,
  'service-not-allowed': () => S.NoSpeechPermission,
  'audio-capture': () => S.MicrophoneSilent,
  network: () => S.NetworkConnectionFailure,
};

/** One hold after the other: what is said meanwhile becomes text. */
class VoiceInput extends PageModel {
  @observable accessor isListening = false;
  /** The finger is where letting go discards what was said. */
  @observable accessor isCancelArea = false;
  /**
   * Set only between the press and the end of the 250 ms, which is how release tells a tap from a
   * hold.
   */
  private stopWaiting?: () => void;

  constructor(private onVoiceResult: (words: string) => void) {
    super();
    this.own(() => speechService.cancelListening());
  }

  press() {
    // What was said last may still be on its way.
    if (this.isListening || this.stopWaiting) return;
    this.stopWaiting = this.later(HOLD_MS, () => {
      this.stopWaiting = undefined;
      void this.listen();
    });
  }

  /**
   * Let go after 100 ms, the timer is still set: it is stopped, and nothing was ever listened to.
   * Let go after 400 ms, it is gone, and the place of the finger decides between discarding and
   * finishing.
   */
  release() {
    if (this.stopWaiting) {
      this.stopWaiting();
      this.stopWaiting = undefined;
      toast(S.RecordingTooShort);
    } else if (this.isCancelArea) speechService.cancelListening();
    else speechService.stopListening();
  }

  private async listen() {
    SensorsUtil.reportChatBt('chat_bottom_long_voice');
    this.isListening = true;
    const { words, error = '' } = await speechService.startListening();
    // Must be read before the next line clears the flag, or a discarded hold would still deliver
    // its words.
    const isCancelled = this.closed || this.isCancelArea;
    this.isListening = this.isCancelArea = false;
    if (isCancelled) return;
    if (words) this.onVoiceResult(words);
    else toast(reasons[error]?.() ?? S.RecordingTooShort);
  }
}

/** Speaks in place of writing: hold, speak, let go. */
export const VoiceInputButton = observer(({ onVoiceResult }: { onVoiceResult: (words: string) => void }) => {
  const input = useModel(() => new VoiceInput(onVoiceResult));
  const cancel = useRef<HTMLSpanElement>(null);
  const onMove = ({ clientX: x, clientY: y }: PointerEvent) => {
    const area = cancel.current?.getBoundingClientRect();
    // Until the overlay is drawn there is no mark to measure, and the flag stays as it is. The
    // edges themselves don't count as inside.
    if (area) input.isCancelArea = x > area.left && x < area.right && y > area.top && y < area.bottom;
  };
  return (
    <>
      <button
        type="button"
        className="h-50 min-w-0 flex-1 touch-none truncate text-start text-16 opacity-80"
        onPointerDown={event => {
          // Keeps the moves and the release coming to the button after the finger has left it for
          // the cancel mark.
          event.currentTarget.setPointerCapture(event.pointerId);
          input.press();
        }}
        onPointerMove={onMove}
        onPointerUp={() => input.release()}
        onPointerCancel={() => input.release()}
        onContextMenu={event => event.preventDefault()}
      >
        {S.LongPressToTalk}
      </button>
      {input.isListening && <Recording isCancelArea={input.isCancelArea} cancel={cancel} />}
    </>
  );
});

/**
 * Each bar gets its index, 0 to 22, as --i for the stylesheet.
 */
const levels = Array.from({ length: 23 }, (_, i) => i);

function Recording({ isCancelArea, cancel }: { isCancelArea: boolean; cancel: RefObject<HTMLSpanElement | null> }) {
  return (
    <div className="recording" data-cancel={isCancelArea || undefined}>
      <div className="recording-level" aria-hidden>
        {levels.map(i => (
          <i key={i} style={{ '--i': i }} />
        ))}
      </div>
      <p className="recording-hint">{isCancelArea ? S.ReleaseToCancel : S.ReleaseToSend}</p>
      <span ref={cancel} className="recording-cancel">
        <X className="size-28" />
      </span>
      <div className="recording-dome">
        <Mic className="size-32" />
      </div>
    </div>
  );
}
