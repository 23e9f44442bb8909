/**
 * Keeps what is being read where it is while messages below it grow. Most browsers do so by themselves; for the others
 * the row under the reader's eye is remembered and put back. Answers what to call after each change of size.
 */
export function holdPlace(box: HTMLElement): () => void {
  if (CSS.supports('overflow-anchor', 'auto')) return () => {};
  let row: Element | null = null;
  let place = 0;
  const remember = () => {
    const { left, top, width, height } = box.getBoundingClientRect();
    row = box.scrollTop < -1 ? document.elementFromPoint(left + width / 2, top + height / 3) : null;
    place = row?.getBoundingClientRect().top ?? 0;
  };
  box.addEventListener('scroll', remember, { passive: true });
  return () => {
    if (row?.isConnected) box.scrollTop += row.getBoundingClientRect().top - place;
  };
}
