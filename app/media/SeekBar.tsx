/*
 * Shows how far a video has played and loaded, and lets the user drag it elsewhere. The video
 * element holds the truth: its events copy the times into the state, and the bar writes only to
 * the element.
 */
import { type RefObject, useEffect, useState } from 'react';
import './seek-bar.css';

/**
 * Rounds before splitting, so 59.6 gives 1:00 and not 0:60; anything below zero shows as 0:00.
 */
const clock = (seconds: number) => {
  const whole = Math.max(0, Math.round(seconds));
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
};

const events = ['timeupdate', 'durationchange', 'progress', 'seeking'];

/** Where a video is, and a bar that takes it elsewhere. */
export function SeekBar({ video, label }: { video: RefObject<HTMLVideoElement | null>; label: string }) {
  const [{ position, duration, loaded }, setTimes] = useState({ position: 0, duration: 0, loaded: 0 });

  useEffect(() => {
    const element = video.current!;
    const read = () => {
      const { buffered, currentTime, duration } = element;
      setTimes({
        position: currentTime,
        duration: Number.isFinite(duration) ? duration : 0,
        loaded: buffered.length ? buffered.end(buffered.length - 1) : 0,
      });
    };
    // The video may have loaded its times before these listeners were added.
    read();
    for (const event of events) element.addEventListener(event, read);
    return () => {
      for (const event of events) element.removeEventListener(event, read);
    };
  }, [video]);

  // Without a known duration the division would give no usable width, so it is 0%; 30 of 120
  // seconds gives 25%.
  const part = (seconds: number) => `${duration ? (100 * seconds) / duration : 0}%`;
  return (
    <div className="flex h-48 items-center gap-12 px-16 text-12 text-white tabular-nums" dir="ltr">
      <span>{clock(position)}</span>
      <input
        type="range"
        aria-label={label}
        aria-valuetext={clock(position)}
        className="seek-bar"
        style={{ '--played': part(position), '--loaded': part(loaded) }}
        max={duration || 1}
        step="any"
        value={position}
        onChange={event => {
          // The state is not set here; the element's seeking event brings the new position back.
          video.current!.currentTime = event.target.valueAsNumber;
        }}
      />
      <span>-{clock(duration - position)}</span>
    </div>
  );
}
