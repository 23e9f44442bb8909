import { type ReactNode, useEffect, useRef } from 'react';

interface ExposureDetectorProps {
  /** Called when enough of it is seen for the first time. */
  onExposed: () => void;
  /** Also when it comes back into sight. */
  eachTime?: boolean;
  /** How much of it must be in sight, 0 to 1. */
  fraction?: number;
  className?: string;
  children: ReactNode;
}

/** Tells when its content has been seen. Another `key` makes it tell again. */
export function ExposureDetector({
  onExposed,
  eachTime = false,
  fraction = 0.6,
  className,
  children,
}: ExposureDetectorProps) {
  const box = useRef<HTMLDivElement>(null);
  const tell = useRef(onExposed);
  tell.current = onExposed;

  useEffect(() => {
    // Boxes that end between two pixels never count as wholly seen.
    const enough = Math.min(fraction, 0.99);
    const watch = new IntersectionObserver(
      seen => {
        if (!seen.some(({ intersectionRatio }) => intersectionRatio >= enough)) return;
        if (!eachTime) watch.disconnect();
        tell.current();
      },
      { threshold: enough },
    );
    watch.observe(box.current!);
    return () => watch.disconnect();
  }, [fraction, eachTime]);

  return (
    <div ref={box} className={className}>
      {children}
    </div>
  );
}
