import { type UIEvent, useState } from 'react';

/** Whether something was scrolled further than so many design points: `<main onScroll={watch}>`. */
export function useScrolledPast(points: number) {
  const [isPast, setPast] = useState(false);
  const watch = ({ currentTarget: { scrollTop, clientWidth } }: UIEvent<HTMLElement>) =>
    setPast(scrollTop >= (points * clientWidth) / 375);
  return [isPast, watch] as const;
}
