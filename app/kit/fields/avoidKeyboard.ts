import { gliding } from '#/device';

const isField = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement && (element.matches('input, textarea') || element.isContentEditable);

/**
 * Ends the app above the keyboard on phones that lay it over the page, and keeps the field one types in in sight on
 * all. How much room stays below a field is its `scroll-mb-*`.
 */
export function avoidKeyboard() {
  const view = window.visualViewport;
  view?.addEventListener('resize', () => {
    // Somebody magnifies the page.
    if (view.scale !== 1) return;
    const { style } = document.documentElement;
    if (view.height < document.documentElement.clientHeight - 1) {
      style.setProperty('--window-height', `${view.height}px`);
      scrollTo(0, 0);
    } else style.removeProperty('--window-height');
    const field = document.activeElement;
    if (isField(field)) requestAnimationFrame(() => field.scrollIntoView({ block: 'nearest', behavior: gliding() }));
  });
}
