/*
 * Records the user's voice from the microphone for a fixed time and hands the sound back through
 * the sheet's `close`. Opening the sheet makes a Recording, which starts by itself; its countdown
 * `left` drives the ring and the number on screen. At zero the recorder stops, its data arrives
 * and the sheet closes with it. A failure on the way closes the sheet with nothing.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { CircularProgressBar, toast } from '#/kit';
import { type Close, PageModel, useModel } from '#/nav';
import { S } from '../texts';

const SECONDS = 10;

/** Runs its whole time. Closed before, it never was. */
class Recording extends PageModel {
  @observable accessor left = SECONDS;

  constructor(private done: Close<Blob>) {
    super();
    void this.start();
  }

  private async start() {
    try {
      const microphone = await navigator.mediaDevices.getUserMedia({
        audio: { autoGainControl: false, echoCancellation: false, noiseSuppression: false },
      });
      this.own(() => {
        for (const track of microphone.getTracks()) track.stop();
      });
      if (this.closed) return;
      const recorder = new MediaRecorder(microphone);
      // Started without a time slice, the recorder delivers its data in one piece after `stop()`.
      recorder.ondataavailable = ({ data }) => !this.closed && this.done(data);
      recorder.start();
      this.every(1000, () => {
        this.left--;
        // Zero is met once, though the timer may tick on below it; the view clamps the number for
        // that reason.
        if (!this.left) recorder.stop();
      });
    } catch {
      toast(S.AudioUploadFailed);
      this.done();
    }
  }
}

export const RecordSheet = observer(({ close }: { close: Close<Blob> }) => {
  const recording = useModel(() => new Recording(close));
  return (
    <div className="flex flex-col items-center gap-20 px-20 pt-8 pb-32 text-center">
      <CircularProgressBar progress={1 - recording.left / SECONDS} className="size-100">
        <span className="font-semibold text-28 text-ink" dir="ltr">
          {Math.max(0, recording.left)}s
        </span>
      </CircularProgressBar>
      <p className="text-14 text-ink-soft">{S.SaySomething}</p>
    </div>
  );
});
