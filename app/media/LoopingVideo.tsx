import { useEffect, useRef, useState } from 'react';

interface LoopingVideoProps {
  src: string;
  /** Out of sight, it waits where it is. */
  hidden?: boolean;
  /** The first picture moves. */
  onPlaying?: () => void;
  className?: string;
}

/** A silent clip without end. It runs only while it is seen: not on a covered page, in another tab or scrolled away. */
export function LoopingVideo({ src, hidden = false, onPlaying, className = '' }: LoopingVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [seen, setSeen] = useState(false);

  useEffect(() => {
    const watch = new IntersectionObserver(
      changes => {
        const part = changes.at(-1)!.intersectionRatio;
        if (part === 0) setSeen(false);
        // Boxes that end between two pixels are never seen wholly.
        else if (part > 0.98) setSeen(true);
      },
      { threshold: [0, 0.99] },
    );
    watch.observe(video.current!);
    return () => watch.disconnect();
  }, []);

  useEffect(() => {
    // A clip that can't play leaves the picture behind it.
    if (seen && !hidden) video.current!.play().catch(() => {});
    else video.current!.pause();
  }, [seen, hidden]);

  return (
    <video
      ref={video}
      src={src}
      className={`object-cover ${hidden ? 'invisible' : ''} ${className}`}
      muted
      loop
      playsInline
      disablePictureInPicture
      preload="auto"
      onPlaying={onPlaying}
    />
  );
}
