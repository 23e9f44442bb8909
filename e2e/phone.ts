// A phone with Melvo on it: a real browser, touch, and a service of its own.
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, type BrowserContextOptions, chromium } from 'playwright';
import { startMelvo } from '#service/server';
import { build, SITE } from './build';

export async function startPhone(options: BrowserContextOptions = {}) {
  build();
  const data = mkdtempSync(join(tmpdir(), 'melvo-'));
  let melvo = await startMelvo({ port: 0, data, site: SITE });
  const browser: Browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
  });
  const context = await browser.newContext({
    baseURL: melvo.address,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
    ...options,
  });
  context.setDefaultTimeout(15_000);
  const page = await context.newPage();
  return {
    page,
    context,
    melvo,
    data,
    /** The service falls silent, whatever is on its way, until `restart`. */
    breakOff: () => melvo.stop(),
    async restart() {
      melvo = await startMelvo({ port: Number(new URL(melvo.address).port), data, site: SITE });
    },
    async stop() {
      await browser.close();
      await melvo.stop();
    },
  };
}
