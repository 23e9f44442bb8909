/*
 * Tries out sound and video with media generated on the spot. Every Tune owns a player and draws
 * its state, while the mute and stop buttons hold no player and speak through fired events. The
 * two clips are recorded after mounting, so the video widget appears later than the rest. Paths
 * without a file behind them show how a failed sound or video looks.
 */
import { Pause, Play, Repeat, Volume2, VolumeX } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Button, IconButton, Spinner } from '#/kit';
import {
  ChatBackgroundVideoWidget,
  MyAudioPlayer,
  MyAudioPlayerPlayStopEvent,
  MyAudioPlayerToggleMuteEvent,
  openCommonVideoPlayer,
} from '#/media';
import { Entry } from './Entry';
import { sampleClip, sampleTune } from './sampleMedia';
import { sampleScene } from './samples';

/**
 * Made once when the module loads, so redrawing doesn't synthesise them again. At 0.45 seconds a
 * note, the first lasts 1.8 seconds and the second 2.25.
 */
const tunes = [sampleTune([262, 330, 392, 523]), sampleTune([392, 370, 330, 294, 330])];

export function Sound() {
  const [muted, setMuted] = useState(false);
  const [speaking, setSpeaking] = useState(false);
  // Undefined while the clips are being recorded; until then the widget isn't drawn and a tap on
  // "Video page" does nothing.
  const [clips, setClips] = useState<{ silence: string; speaking: string }>();
  useEffect(() => {
    // Recording runs in real time, about two seconds a clip. Started together, both are ready
    // after about two seconds instead of four. Promise.all keeps the order of its input, so scene
    // 0 is the silent clip whichever finishes first.
    void Promise.all([sampleClip(0), sampleClip(3)]).then(([silence, speaking]) => setClips({ silence, speaking }));
  }, []);

  return (
    <>
      <Entry name="MyAudioPlayer" note="One sounds at a time" className="flex flex-col gap-10">
        <Tune url={tunes[0]} />
        <Tune url={tunes[1]} />
        <Tune url={tunes[0]} loop />
        <Tune url="/no-such-sound.mp3" />
        <div className="flex gap-12">
          <Button
            size="small"
            kind="quiet"
            icon={muted ? <VolumeX className="size-14" /> : <Volume2 className="size-14" />}
            onClick={() => {
              // The setter doesn't change `muted` within this render, so `!muted` on the next line
              // is still the new value: from false, both the state and the event get true.
              setMuted(!muted);
              new MyAudioPlayerToggleMuteEvent(!muted).fire();
            }}
          >
            {muted ? 'Muted' : 'Heard'}
          </Button>
          <Button size="small" kind="quiet" onClick={() => new MyAudioPlayerPlayStopEvent().fire()}>
            Stop all
          </Button>
        </div>
      </Entry>
      <Entry name="ChatBackgroundVideoWidget, openCommonVideoPlayer" className="flex items-end gap-12">
        <div className="w-180 overflow-hidden rounded-16 bg-surface">
          {clips && (
            <ChatBackgroundVideoWidget
              silenceVideoUrl={clips.silence}
              speakingVideoUrl={clips.speaking}
              backgroundImageUrl={sampleScene(1)}
              speaking={speaking}
            />
          )}
        </div>
        <div className="flex flex-col gap-12">
          <Button size="small" kind="quiet" onClick={() => setSpeaking(!speaking)}>
            {speaking ? 'Speaking' : 'Silent'}
          </Button>
          <Button
            size="small"
            onClick={() =>
              clips && openCommonVideoPlayer({ cover: sampleScene(1), video: clips.speaking, source: 'showcase' })
            }
          >
            Video page
          </Button>
          <Button
            size="small"
            kind="quiet"
            onClick={() => openCommonVideoPlayer({ cover: '', video: '/no-such-video.mp4', source: 'showcase' })}
          >
            Broken video
          </Button>
        </div>
      </Entry>
    </>
  );
}

/**
 * One row with its own player. Being an observer, it follows the player's state and position
 * without copying them into React state.
 */
const Tune = observer(({ url, loop }: { url: string; loop?: boolean }) => {
  // The function form builds the player on the first render only; `useState(new MyAudioPlayer())`
  // would construct another on each render and throw it away.
  const [player] = useState(() => new MyAudioPlayer());
  // The effect does nothing but return its cleanup, so the sound stops when the row goes, for
  // instance on a change of tab.
  useEffect(() => () => player.stop(), [player]);
  // Read during rendering on purpose: MobX tracks what is read here, and reads inside the click
  // handler wouldn't cause a redraw.
  const { state, position, duration } = player;
  // Loading counts as sounding, so a tap during a slow load cancels it instead of starting it
  // again.
  const sounds = state === 'playing' || state === 'loading';
  // `duration &&` guards the division: with a duration of 0 the bar is 0% wide rather than NaN%. A
  // quarter of the way through, say 0.45 of 1.8, it is 25%.
  return (
    <div className="flex items-center gap-12 rounded-12 bg-surface px-8 py-4 text-12 text-ink-soft">
      <IconButton
        label={sounds ? 'Stop' : 'Play'}
        rapid
        className="size-36 text-main"
        onClick={() => (sounds ? player.stop() : player.playUrl(url, { loop }))}
      >
        {state === 'loading' ? (
          <Spinner className="size-18" />
        ) : sounds ? (
          <Pause className="size-18 fill-current" />
        ) : (
          <Play className="size-18 fill-current" />
        )}
      </IconButton>
      <span className="w-72">{state}</span>
      <span className="h-4 min-w-0 flex-1 overflow-hidden rounded-4 bg-fill">
        <span className="block h-full bg-main" style={{ width: `${duration && (100 * position) / duration}%` }} />
      </span>
      {loop && <Repeat className="size-14" />}
    </div>
  );
});
