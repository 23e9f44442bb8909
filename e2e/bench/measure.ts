import type { CDPSession, Locator, Page } from 'playwright';

/** A phone is about four times slower than the machine that builds for it. */
export const slowDown = (cdp: CDPSession, rate = 4) => cdp.send('Emulation.setCPUThrottlingRate', { rate });

/** Milliseconds of script, style and layout since the page began. */
export async function work(cdp: CDPSession) {
  const { metrics } = await cdp.send('Performance.getMetrics');
  const of = (name: string) => metrics.find(metric => metric.name === name)!.value * 1000;
  return of('ScriptDuration') + of('LayoutDuration') + of('RecalcStyleDuration');
}

/** Waits until a second goes by with next to nothing done. */
export async function untilIdle(cdp: CDPSession) {
  for (let before = Number.NEGATIVE_INFINITY, now = 0; now - before > 10; ) {
    before = await work(cdp);
    await new Promise(resolve => setTimeout(resolve, 1000));
    now = await work(cdp);
  }
}

/** Milliseconds from a tap until something of that kind has been painted. */
export async function untilPainted(page: Page, selector: string, tap: () => Promise<void>) {
  await page.bringToFront();
  await page.evaluate(selector => {
    const wait = ({ timeStamp }: Event) => {
      const look = () => {
        if (!document.querySelector(selector)) requestAnimationFrame(look);
        else setTimeout(() => Object.assign(globalThis, { painted: performance.now() - timeStamp }));
      };
      requestAnimationFrame(look);
    };
    Object.assign(globalThis, { painted: 0 });
    addEventListener('click', wait, { capture: true, once: true });
  }, selector);
  await tap();
  const painted = await page.waitForFunction(() => (globalThis as unknown as { painted: number }).painted, undefined, {
    polling: 50,
  });
  return painted.jsonValue();
}

/** Milliseconds from the last key until what it finds has been painted. */
export async function untilFound(page: Page, field: Locator, typed: string, found: string) {
  await page.evaluate(found => {
    const wait = ({ timeStamp }: Event) => {
      const look = () => {
        if (![...document.querySelectorAll('h3')].some(title => title.textContent === found))
          requestAnimationFrame(look);
        else setTimeout(() => Object.assign(globalThis, { painted: performance.now() - timeStamp }));
      };
      requestAnimationFrame(look);
    };
    Object.assign(globalThis, { painted: 0 });
    addEventListener('input', wait, { capture: true, once: true });
  }, found);
  await field.press(typed);
  const painted = await page.waitForFunction(() => (globalThis as unknown as { painted: number }).painted, undefined, {
    polling: 50,
  });
  return painted.jsonValue();
}

/** Flings upwards for two seconds: how many frames came late, and how often a row jumped. */
export async function fling(page: Page, cdp: CDPSession, scroller: string) {
  await page.bringToFront();
  await page.evaluate(scroller => {
    const box = document.querySelector(scroller)!;
    const seen = { late: 0, jumps: 0, way: 0, on: true };
    Object.assign(globalThis, { seen });
    let last = performance.now();
    let row: Element | null = null;
    let place = 0;
    const frame = (now: number) => {
      if (now - last > 20) seen.late++;
      last = now;
      // A row moves with the scroller and not by itself.
      const expected = place - box.scrollTop;
      if (row?.isConnected && Math.abs(row.getBoundingClientRect().top - expected) > 2) seen.jumps++;
      row = document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest('p, .chat-group > div') ?? null;
      place = (row?.getBoundingClientRect().top ?? 0) + box.scrollTop;
      seen.way = -box.scrollTop;
      if (seen.on) requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
  }, scroller);
  for (let i = 0; i < 4; i++) {
    await cdp.send('Input.synthesizeScrollGesture', {
      x: 180,
      y: 250,
      yDistance: 400,
      speed: 3000,
      gestureSourceType: 'touch',
      preventFling: false,
    });
    await page.waitForTimeout(350);
  }
  return page.evaluate(() => {
    const { seen } = globalThis as unknown as { seen: { late: number; jumps: number; way: number; on: boolean } };
    seen.on = false;
    return seen;
  });
}
