/** What scrolls around an element. */
export function scrollerOf(element: Element) {
  let around = element.parentElement;
  while (around && !/auto|scroll/.test(getComputedStyle(around).overflowY)) around = around.parentElement;
  return around;
}
