/*
 * Shows its children as slides that Embla scrolls, with a row of dots for the current one. An
 * effect owns both the timer that advances the slides and the Embla listeners that stop it,
 * restart it and move the dot. With fewer than two slides there is no loop, drag, timer or dots.
 */
import useEmblaCarousel from 'embla-carousel-react';
import { observer } from 'mobx-react-lite';
import { Children, type ReactNode, useEffect, useState } from 'react';
import { texts } from '#/texts';

const STAY_MS = 3000;

interface CarouselProps {
  /** Each child is one picture wide. */
  children: ReactNode;
  className?: string;
}

/** Pictures side by side. From two on they move on by themselves, round and round. */
export const Carousel = observer(({ children, className = '' }: CarouselProps) => {
  const slides = Children.toArray(children);
  const several = slides.length > 1;
  const [frame, embla] = useEmblaCarousel({
    loop: several,
    watchDrag: several,
    direction: texts.code === 'ar' ? 'rtl' : 'ltr',
    duration: 25,
  });
  const [at, setAt] = useState(0);

  useEffect(() => {
    // `embla` is undefined until the frame is mounted; the effect runs again once it exists.
    if (!embla || !several) return;
    let timer = 0;
    const rest = () => clearInterval(timer);
    // Clears the old timer first, so repeated calls never leave two running. After a touch the
    // full 3000 ms start anew.
    const run = () => {
      rest();
      // In a hidden tab the timer goes on ticking but moves nothing.
      timer = window.setInterval(() => document.visibilityState === 'visible' && embla.scrollNext(), STAY_MS);
    };
    const mark = () => setAt(embla.selectedScrollSnap());
    embla.on('select', mark).on('reInit', mark).on('pointerDown', rest).on('pointerUp', run);
    run();
    // Must remove the same function objects that were added, or old listeners would pile up when
    // the effect runs again.
    return () => {
      rest();
      embla.off('select', mark).off('reInit', mark).off('pointerDown', rest).off('pointerUp', run);
    };
  }, [embla, several]);

  return (
    <div ref={frame} className={`relative overflow-hidden ${className}`}>
      <div className="flex h-full touch-pan-y">
        {slides.map((slide, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
          <div key={i} className="h-full min-w-0 flex-[0_0_100%]">
            {slide}
          </div>
        ))}
      </div>
      {several && (
        <div className="pointer-events-none absolute inset-x-0 bottom-10 flex justify-center gap-6">
          {slides.map((_, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            <i key={i} className={`size-6 rounded-3 bg-[#d8d8d8] transition-opacity ${i === at ? '' : 'opacity-50'}`} />
          ))}
        </div>
      )}
    </div>
  );
});
