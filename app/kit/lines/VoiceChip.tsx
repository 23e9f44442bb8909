/*
 * Draws the button that plays a message, together with its length. It keeps no state: as an
 * observer it follows the player, and loading wins over playing when both hold.
 */
import { Volume2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Spinner, Tap } from '#/kit';
import { S } from '#/texts';
import './voice-chip.css';

/**
 * Each number reaches the style sheet as --i, which lets it tell the bars apart.
 */
const BARS = [0, 1, 2, 3, 4, 5, 6];

export interface VoiceChipProps {
  onTap: () => void;
  /** While it speaks, or did last. */
  player?: { readonly state: string; readonly duration: number };
  isLoading?: boolean;
}

/** Lies over the corner of a bubble and has it spoken. */
export const VoiceChip = observer(({ onTap, player, isLoading }: VoiceChipProps) => {
  const isPlaying = player?.state === 'playing';
  // Without a player, or below half a second, this is 0 and no length is shown.
  const seconds = Math.round(player?.duration ?? 0);
  return (
    <Tap
      aria-label={isPlaying ? S.PauseSound : S.PlaySound}
      className="voice-chip"
      onClick={event => {
        // Keeps the tap from also reaching whatever the chip lies in.
        event.stopPropagation();
        onTap();
      }}
    >
      {isLoading || player?.state === 'loading' ? (
        <Spinner className="size-14" />
      ) : isPlaying ? (
        <span className="voice-bars">
          {BARS.map(i => (
            <i key={i} style={{ '--i': i }} />
          ))}
        </span>
      ) : (
        <Volume2 className="size-16" />
      )}
      {seconds > 0 && <span dir="ltr">{seconds}‘’</span>}
    </Tap>
  );
});
