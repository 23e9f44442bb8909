/*
 * Plays one video over the whole page, with a sign to pause or resume it and a bar to seek. The
 * element leads: taps only command it, and its playing, waiting, pause and error events set the
 * state that decides between sign, spinner and fail screen.
 */
import { Pause, Play } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { BackButton, IconButton, Spinner, TKLoadingFailScreen } from '#/kit';
import type { PageProps } from '#/nav';
import { SensorsUtil } from '#/reports';
import { S } from '#/texts';
import { MyAudioPlayerPlayStopEvent } from './MyAudioPlayer';
import type { VideoToPlay } from './openCommonVideoPlayer';
import { SeekBar } from './SeekBar';

const SIGN_MS = 2000;

/** One video on a page of its own: a tap shows the sign that pauses it. */
export default function CommonVideoPlayer({ param: { cover, video: src, source } }: PageProps<VideoToPlay>) {
  const video = useRef<HTMLVideoElement>(null);
  const [state, setState] = useState<'loading' | 'playing' | 'paused' | 'failed'>('loading');
  const [signShown, showSign] = useState(false);

  // Silences the app's shared audio, which would otherwise sound along with the video.
  useEffect(() => {
    new MyAudioPlayerPlayStopEvent().fire();
    SensorsUtil.reportEvent('ChatCharacterVideoPlayPageShow', { source });
  }, [source]);

  // The sign goes after two seconds, but stays while paused, since it is then the way to resume. A
  // change of state starts the wait anew.
  useEffect(() => {
    if (!signShown || state === 'paused') return;
    const timer = setTimeout(() => showSign(false), SIGN_MS);
    return () => clearTimeout(timer);
  }, [signShown, state]);

  // Asks the element, not the state: a video waiting for data is 'loading' here yet not paused, so
  // the tap must pause it.
  const toggle = () => {
    const element = video.current!;
    if (!element.paused) element.pause();
    // Refused without a tap, or stopped on the way: the sign stays.
    else element.play().catch(() => {});
  };
  // Setting the state lifts the fail screen at once; `load` resets the element with its error, and
  // autoplay starts it again.
  const retry = () => {
    setState('loading');
    video.current!.load();
  };

  return (
    <div className="safe-top safe-bottom relative flex h-full flex-col bg-black text-white">
      <div className="relative min-h-0 flex-1" onClick={() => showSign(!signShown)}>
        <video
          ref={video}
          src={src}
          poster={cover}
          className="size-full object-contain"
          playsInline
          autoPlay
          onPlaying={() => {
            setState('playing');
            showSign(false);
          }}
          onWaiting={() => setState('loading')}
          onPause={() => {
            // Also comes when the video reaches its end, so the sign is there to play it again.
            setState('paused');
            showSign(true);
          }}
          onError={() => setState('failed')}
        />
        <div className="pointer-events-none absolute inset-0 grid place-items-center">
          {signShown ? (
            <IconButton
              label={state === 'playing' ? S.PauseSound : S.PlaySound}
              className="pointer-events-auto size-80 bg-[#0006]"
              rapid
              onClick={event => {
                // Otherwise the tap would also reach the area behind the sign and hide it.
                event.stopPropagation();
                toggle();
              }}
            >
              {state === 'playing' ? (
                <Pause className="size-36 fill-current" />
              ) : (
                <Play className="ms-6 size-36 fill-current" />
              )}
            </IconButton>
          ) : (
            state === 'loading' && <Spinner className="size-36 text-main" />
          )}
        </div>
      </div>
      <SeekBar video={video} label={S.Position} />
      {state === 'failed' && (
        <div className="absolute inset-0 bg-black" data-theme="dark">
          <TKLoadingFailScreen onRetry={retry} />
        </div>
      )}
      <div className="safe-top absolute start-6 top-2">
        <BackButton />
      </div>
    </div>
  );
}
