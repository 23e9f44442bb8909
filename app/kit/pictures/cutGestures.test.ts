/*
 * Drives `cutGestures` with made-up pointer events and reads the outcome from the image's
 * transform.
 */
import { expect, it } from 'vitest';
import { cutGestures } from './cutGestures';

const boxOf = (offsetWidth: number, offsetHeight: number) => {
  const box = document.createElement('div');
  // Replaced because a real one throws for a pointer that isn't active, as with events made here.
  box.setPointerCapture = () => {};
  return Object.defineProperties(box, {
    offsetWidth: { value: offsetWidth },
    offsetHeight: { value: offsetHeight },
  });
};

it('moves and zooms a picture, and never leaves a part of the frame empty', () => {
  const [stage, image] = [boxOf(375, 600), boxOf(500, 300)];
  const stop = cutGestures(stage, boxOf(300, 300), image);
  const finger = (type: string, pointerId: number, clientX: number, clientY: number) =>
    stage.dispatchEvent(new PointerEvent(type, { pointerId, clientX, clientY }));

  finger('pointerdown', 1, 0, 0);
  finger('pointermove', 1, -40, 30);
  // The picture is 200 px wider than the frame and just as high, so it may go 100 px either way
  // and not down at all.
  expect(image.style.transform).toBe('translate(-40px, 0px) scale(1)');
  finger('pointermove', 1, -400, 0);
  expect(image.style.transform).toBe('translate(-100px, 0px) scale(1)');

  // The second finger moves away from the first: twice as near, and the spot below the first stays.
  finger('pointermove', 1, 0, 0);
  finger('pointerdown', 2, 100, 0);
  finger('pointermove', 2, 200, 0);
  expect(image.style.transform).toBe('translate(0px, 0px) scale(2)');
  finger('pointermove', 2, 20, 0);
  // A fifth of the starting spread asks for scale 0.2, which is held at 1.
  expect(image.style.transform).toMatch(/scale\(1\)$/);
  stop();
});
