/*
 * Lays the shown picture and its direct neighbours side by side in a strip, and lets
 * `previewGestures` steer it through callbacks. While a finger moves, these write styles straight
 * to the strip and the veil, without a render. Only a turn to another picture changes the state
 * `at`, from which the strip's place, the marked picture and the counter follow.
 */
import { useEffect, useRef, useState } from 'react';
import { Over } from '../dialogs/Over';
import { Picture } from './Picture';
import { previewGestures } from './previewGestures';
import './image-preview.css';
import './strip.css';

/** Pictures one by one on the whole screen. */
export function ImagePreview({
  pictures,
  first,
  close,
}: {
  pictures: readonly string[];
  first: number;
  close: () => void;
}) {
  const [at, setAt] = useState(first);
  const frame = useRef<HTMLDivElement>(null);
  // The callbacks in the effect outlive the render that made them and would keep its old `at`.
  // This ref gives them the present one without starting the gestures anew.
  const now = useRef(at);
  now.current = at;

  useEffect(() => {
    const box = frame.current!;
    // Counts on `Over` placing its veil right before the box.
    const veil = box.previousElementSibling as HTMLElement;
    const strip = box.firstElementChild as HTMLElement;
    const gestures = previewGestures(box, {
      // Looked up at each call, because the mark moves to another element after a turn.
      picture: () => strip.querySelector<HTMLElement>('[data-shown]')!,
      aside: by => {
        // The strip must follow a finger without delay; at 0 the stylesheet's own transition
        // applies again.
        strip.style.transition = by ? 'none' : '';
        strip.style.setProperty('--aside', `${by}px`);
      },
      turn: side => {
        // Sides are those of the screen: `right` leads to the next picture when reading left to
        // right, and to the one before in right-to-left, where true === false gives -1.
        const next = now.current + ((side === 'right') === (document.dir !== 'rtl') ? 1 : -1);
        // Past either end nothing is touched, and false tells the gestures that no turn took
        // place.
        if (!pictures[next]) return false;
        // Has to happen before `setAt`: until the next render the mark is still on the old
        // picture, whose transform is cleared here.
        const old = strip.querySelector<HTMLElement>('[data-shown]')!;
        old.style.transform = '';
        gestures.reset();
        strip.style.transition = '';
        strip.style.setProperty('--aside', '0px');
        setAt(next);
        return true;
      },
      fade: part => {
        // At 0 the inline value is removed rather than set to 1.
        veil.style.opacity = part ? String(1 - part) : '';
      },
      close,
    });
    return gestures.stop;
  }, [pictures, close]);

  const place = `${at + 1} / ${pictures.length}`;
  return (
    <Over dim={0.96} label={place} ref={frame} className="preview">
      <div className="strip" style={{ '--at': at }}>
        {pictures.map(
          (picture, i) =>
            Math.abs(i - at) < 2 && (
              <div key={picture} data-shown={i === at || undefined} style={{ insetInlineStart: `${i * 100}%` }}>
                <Picture src={picture} fit="contain" />
              </div>
            ),
        )}
      </div>
      {pictures.length > 1 && (
        <span
          dir="ltr"
          className="safe-bottom pointer-events-none absolute inset-x-0 bottom-24 text-center text-14 text-white/70"
        >
          {place}
        </span>
      )}
    </Over>
  );
}
