// The first visit of all, on a slow phone at the edge of its network.
import type { Browser } from 'playwright';
import { slowDown } from './measure';

/** 400 kbit a second. */
export const BYTES_A_SECOND = 50_000;
const LATENCY_MS = 150;

/** Runs inside the page: taps as soon as something answers, then waits for the pictures in view. */
function visit() {
  const seen = { tap: 0, pictures: 0 };
  const isInView = (element: Element) => {
    const { top, bottom, left, right } = element.getBoundingClientRect();
    return element.checkVisibility() && bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
  };
  const tap = () => {
    const way = document.querySelector<HTMLElement>('[aria-label="Close"]');
    const { x = 0, y = 0, width = 0, height = 0 } = way?.getBoundingClientRect() ?? {};
    if (!way?.contains(document.elementFromPoint(x + width / 2, y + height / 2))) return;
    seen.tap = performance.now();
    way.click();
  };
  const look = () => {
    const pictures = [...document.images].filter(image => image.src.includes('/media/') && isInView(image));
    const isAwaited = [...document.querySelectorAll('.shimmer')].some(isInView);
    if (pictures.length > 3 && !isAwaited && pictures.every(({ complete }) => complete))
      seen.pictures = performance.now();
  };
  const timer = setInterval(() => {
    if (!seen.tap) tap();
    else if (!seen.pictures) look();
    else clearInterval(timer);
  }, 20);
  Object.assign(globalThis, { seen });
}

/** Milliseconds until the first tap and until all pictures, and how many bytes came until then. */
export async function firstVisit(browser: Browser, address: string) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
    serviceWorkers: 'block',
  });
  await context.addInitScript(`globalThis.__name = made => made; (${visit})()`);
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Network.enable');
  await cdp.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: LATENCY_MS,
    downloadThroughput: BYTES_A_SECOND,
    uploadThroughput: BYTES_A_SECOND,
  });
  await slowDown(cdp);
  let weight = 0;
  cdp.on('Network.loadingFinished', ({ encodedDataLength }) => {
    weight += encodedDataLength;
  });
  await page.goto(address, { waitUntil: 'commit' });
  const seen = await page.waitForFunction('seen.pictures && seen', undefined, { polling: 100, timeout: 60_000 });
  const { tap, pictures } = (await seen.jsonValue()) as { tap: number; pictures: number };
  await context.close();
  return { tap, pictures, weight };
}
