import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import { wantsCalm } from '#/device';
import { draggable } from '#/nav';
import '../pictures/strip.css';

const STAY_MS = 3000;

interface CarouselProps {
  /** Each child is one picture wide. */
  children: ReactNode;
  className?: string;
  /** Show which picture it is. */
  dots?: boolean;
}

/** Pictures side by side. From two on they move on by themselves, round and round. */
export function Carousel({ children, className = '', dots = true }: CarouselProps) {
  const slides = Children.toArray(children);
  const count = slides.length;
  /** Counts on for ever. `from` is where the strip comes from, or is dragged to: what lies between is in place. */
  const [{ at, from }, move] = useState({ at: 0, from: 0 });
  const [held, setHeld] = useState(false);
  const strip = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (count < 2 || held || wantsCalm()) return;
    const timer = setInterval(() => isSeen(strip.current!) && move(now => ({ at: now.at + 1, from: now.at })), STAY_MS);
    return () => clearInterval(timer);
  }, [count, held]);

  const [drag] = useState(() =>
    draggable(frame => {
      const aside = (by: number, transition = '') => {
        const strip = frame.firstElementChild as HTMLElement;
        strip.style.transition = transition;
        strip.style.setProperty('--aside', `${by}px`);
      };
      /** The next picture comes from the end, which is left in Arabic. */
      const step = (x: number) => (x < 0 === (document.dir !== 'rtl') ? 1 : -1);
      return {
        takes: ({ x, y }) => Math.abs(x) > Math.abs(y),
        move: ({ x }) => {
          setHeld(true);
          move(now => (now.from === now.at + step(x) ? now : { ...now, from: now.at + step(x) }));
          aside(x, 'none');
        },
        end: ({ x }, speed) => {
          setHeld(false);
          aside(0);
          const far = Math.abs(x) > frame.clientWidth / 3 || (speed.x * x > 0 && Math.abs(speed.x) > 0.3);
          if (far) move(now => ({ at: now.at + step(x), from: now.at }));
        },
      };
    }),
  );

  const shown = ((at % count) + count) % count;
  const place = (slide: number) => slide + count * Math.round(((at + from) / 2 - slide) / count);
  return (
    <div ref={count > 1 ? drag : undefined} className={`relative touch-pan-y overflow-clip ${className}`}>
      <div ref={strip} className="strip" style={{ '--at': at }}>
        {slides.map((slide, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
          <div key={i} inert={i !== shown} style={{ insetInlineStart: `${place(i) * 100}%` }}>
            {slide}
          </div>
        ))}
      </div>
      {dots && count > 1 && (
        <div className="pointer-events-none absolute inset-x-0 bottom-10 flex justify-center gap-3">
          {slides.map((_, i) => (
            <i
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={i}
              className={`size-6 rounded-3 bg-[#d8d8d8] transition-opacity ${i === shown ? '' : 'opacity-50'}`}
            />
          ))}
        </div>
      )}
    </div>
  );
}

/** Nothing moves for nobody. */
function isSeen(strip: HTMLElement) {
  const { top, bottom } = strip.getBoundingClientRect();
  return !document.hidden && bottom >= 0 && top <= innerHeight;
}
