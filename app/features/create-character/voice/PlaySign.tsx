import { Pause, Play } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Spinner } from '#/kit';
import type { MyAudioPlayer } from '#/media';

/** Whether something is heard. Without a player it isn't. */
export const PlaySign = observer(({ player }: { player?: MyAudioPlayer }) => (
  <span className="grid size-32 shrink-0 place-items-center rounded-16 bg-main text-on-main *:size-14">
    {player?.state === 'loading' ? (
      <Spinner />
    ) : player?.state === 'playing' ? (
      <Pause fill="currentColor" />
    ) : (
      <Play fill="currentColor" />
    )}
  </span>
));
