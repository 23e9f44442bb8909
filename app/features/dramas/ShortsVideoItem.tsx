/*
 * Shows one episode, either as a film with subtitles and a seek bar or, while locked, as a dimmed
 * cover with its price. Whether a film runs is worked out from the model and carried over to the
 * video element by an effect; the element's events go back to the model, which reports the
 * watching and moves on at the end. Unlocking and retrying both reload the list in the model, and
 * the new episode data then decides what is drawn here.
 */
import { LockOpen, Pause, Play } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Button, Coin, IconButton, Picture, Spinner, TKLoadingFailScreen } from '#/kit';
import { MyAudioPlayerPlayStopEvent, SeekBar } from '#/media';
import { S as common } from '#/texts';
import type { ShortsEpisodeModel } from '#wire';
import type { ShortsDetailModel } from './ShortsDetailModel';
import { S } from './texts';
import { useSubtitles } from './useSubtitles';

interface ShortsVideoItemProps {
  model: ShortsDetailModel;
  episode: ShortsEpisodeModel;
  /**
   * False for the neighbours, which are mounted ahead of time but stay paused.
   */
  isCurrent: boolean;
}

/** An episode: its film, or what it costs. */
export const ShortsVideoItem = observer(({ model, episode, isCurrent }: ShortsVideoItemProps) =>
  episode.isUnlock ? (
    <Film key={episode.episodeUrl} model={model} episode={episode} isCurrent={isCurrent} />
  ) : (
    <Locked model={model} episode={episode} />
  ),
);

const Locked = ({ model, episode }: Omit<ShortsVideoItemProps, 'isCurrent'>) => (
  <div className="relative size-full">
    <Picture src={episode.episodeCover} className="size-full opacity-50" />
    <div className="absolute inset-0 grid place-items-center px-24">
      <Button className="w-full" icon={<LockOpen className="size-22" />} onClick={() => model.unlock(episode)}>
        {S.unlockToWatch}
        <Coin className="ms-10 me-4 inline-block size-18 align-[-0.2em]" />
        {episode.coins}
      </Button>
    </div>
  </div>
);

/**
 * The parent uses the address as key, so a new address from the service gives a new Film with
 * fresh state.
 */
const Film = observer(({ model, episode, isCurrent }: ShortsVideoItemProps) => {
  const video = useRef<HTMLVideoElement>(null);
  // Without an address there is nothing to play, so the retry screen shows from the start.
  const [state, setState] = useState<'waiting' | 'ready' | 'failed'>(episode.episodeUrl ? 'ready' : 'failed');
  const { line, track } = useSubtitles();
  // plays is shared by the films of the drama. It stays true when an episode ends and another
  // follows, so the next one starts by itself.
  const isRunning = isCurrent && model.plays && !model.isHeld;

  useEffect(() => {
    const film = video.current;
    if (!film) return;
    if (isRunning) {
      new MyAudioPlayerPlayStopEvent().fire();
      // Other rejections must leave plays alone. A swipe pauses the old film, which can break off
      // its pending play() with an AbortError; setting plays to false then would stop the new film
      // too.
      film.play().catch(({ name }: DOMException) => {
        // The browser wants a tap before it lets anything be heard.
        if (name === 'NotAllowedError') model.plays = false;
      });
    } else film.pause();
  }, [isRunning, model]);

  // Whoever comes back to an episode sees it from its beginning.
  useEffect(() => {
    if (!isCurrent && video.current) video.current.currentTime = 0;
  }, [isCurrent]);

  if (state === 'failed')
    return (
      <TKLoadingFailScreen
        onRetry={async () => {
          if (await model.loadEpisodes()) setState('ready');
        }}
      />
    );
  return (
    <div className="flex size-full flex-col">
      <div className="relative min-h-0 flex-1" onClick={model.playerOnTap}>
        <video
          ref={video}
          src={episode.episodeUrl}
          poster={episode.episodeCover}
          className="size-full object-contain"
          playsInline
          disablePictureInPicture
          preload="auto"
          onPlaying={() => {
            setState('ready');
            // This event comes again after each pause or wait; the model ignores it as long as the
            // episode is the one it already counts as watched.
            model.onPlaying(episode);
          }}
          onWaiting={() => setState('waiting')}
          onEnded={() => model.onEnded()}
          onError={() => setState('failed')}
        >
          <track ref={track} kind="subtitles" src={episode.subtitles || undefined} default />
        </video>
        {line && <p className="drama-subtitle text-center">{line}</p>}
        <div className="pointer-events-none absolute inset-0 grid place-items-center">
          {isCurrent && model.showsControls ? (
            <IconButton
              label={model.plays ? common.PauseSound : common.PlaySound}
              className="pointer-events-auto size-80 bg-black/40"
              rapid
              onClick={event => {
                // Otherwise the tap would also reach playerOnTap on the box around it, which would
                // put away the controls that playOrPause has just shown.
                event.stopPropagation();
                model.playOrPause();
              }}
            >
              {model.plays ? (
                <Pause className="size-36 fill-current" />
              ) : (
                <Play className="ms-6 size-36 fill-current" />
              )}
            </IconButton>
          ) : (
            state === 'waiting' && <Spinner className="size-36" />
          )}
        </div>
      </div>
      <footer className="safe-bottom flex shrink-0 items-center">
        <div className="min-w-0 flex-1">
          <SeekBar video={video} label={common.Position} />
        </div>
        <span className="pe-16 font-medium text-12">{S.auto}</span>
      </footer>
    </div>
  );
});
