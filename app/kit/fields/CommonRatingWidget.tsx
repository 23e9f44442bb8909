/*
 * Turns taps, drags and the up and down arrow keys into a rating from 1 to 5. The stars are drawn
 * from `shown`, which starts at `rating` and does not follow later changes of that prop.
 */
import { Star } from 'lucide-react';
import { type PointerEvent, useRef, useState } from 'react';
import { S } from '#/texts';

const steps: Record<string, number> = { ArrowUp: 0.5, ArrowDown: -0.5 };
/**
 * A finger beyond either edge still gives 1 or 5.
 */
const between = (value: number) => Math.min(5, Math.max(1, value));

/** Five stars, halves too, at least one. A tap rates at once, a drag when it ends. */
export function CommonRatingWidget({ rating, onRate }: { rating: number; onRate: (rating: number) => void }) {
  const [shown, setShown] = useState(rating);
  const finger = useRef<{ x: number; moved: boolean } | undefined>(undefined);

  /** How many stars the finger has passed. */
  const along = (event: PointerEvent<HTMLElement>) => {
    const box = event.currentTarget.getBoundingClientRect();
    // Measures from the side where the first star stands, which is the right one in right-to-left
    // pages.
    const way = document.dir === 'rtl' ? box.right - event.clientX : event.clientX - box.left;
    return (way / box.width) * 5;
  };
  const rate = (value: number) => {
    setShown(value);
    onRate(value);
  };

  return (
    <div
      role="slider"
      tabIndex={0}
      aria-label={S.GiveUsAGoodRating}
      aria-valuemin={1}
      aria-valuemax={5}
      aria-valuenow={shown}
      className="flex w-fit touch-pan-y text-main"
      onKeyDown={({ key }) => key in steps && rate(between(shown + steps[key]))}
      onPointerDown={event => {
        // Keeps the moves coming when the finger leaves the stars.
        event.currentTarget.setPointerCapture(event.pointerId);
        finger.current = { x: event.clientX, moved: false };
        // Rounds up to the next half: 2.1 stars along gives ceil(4.2) / 2 = 2.5.
        rate(between(Math.ceil(along(event) * 2) / 2));
      }}
      onPointerMove={event => {
        const { current } = finger;
        // Under 4 pixels it is still a tap. Once `moved` is set, coming back near the start stays
        // a drag.
        if (!current || (!current.moved && Math.abs(event.clientX - current.x) < 4)) return;
        current.moved = true;
        setShown(between(along(event)));
      }}
      onPointerUp={() => {
        // A tap was already reported when the finger came down, so only a drag reports here.
        if (finger.current?.moved) onRate(shown);
        finger.current = undefined;
      }}
    >
      {[0, 1, 2, 3, 4].map(star => (
        <span key={star} className="relative grid h-40 w-48 place-items-center">
          <Star className="size-32 fill-current text-tab-idle" strokeWidth={0} />
          <span
            className="absolute start-8 top-4 h-32 overflow-clip"
            style={{ width: `calc(32 * var(--pt) * ${Math.min(1, Math.max(0, shown - star))})` }}
          >
            <Star className="size-32 max-w-none fill-current" strokeWidth={0} />
          </span>
        </span>
      ))}
    </div>
  );
}
