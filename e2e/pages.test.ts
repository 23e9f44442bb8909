/*
 * Drives the app in one phone-sized page that the first two tests share, so history and storage
 * left by one are there for the next. The first test counts the layered page elements while the
 * stack grows, shrinks and reloads. The second loads small pages from a local HTTP server through
 * /web, and the third opens a desktop-sized page in the same browser.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startPhone } from './phone';

let phone: Awaited<ReturnType<typeof startPhone>>;
beforeAll(async () => {
  phone = await startPhone();
});
afterAll(() => phone.stop());

it('opens and closes pages as a phone does', async () => {
  const { page } = phone;
  const pages = () => page.locator('.layer-page').count();
  // Resolves once no layer has a stage other than "on". A count taken earlier could still include
  // a layer on its way out.
  const settled = () => page.locator('.layer-page:not([data-stage="on"])').waitFor({ state: 'detached' });

  await page.goto('/showcase');
  await settled();
  expect(await pages()).toBe(2);

  await page.getByText('Another page').last().tap();
  await settled();
  expect(await pages()).toBe(3);

  await page.goBack();
  await settled();
  expect(await pages()).toBe(2);

  await page.goForward(); // a closed page does not come back
  // Nothing is expected to change here, so there is no event to wait for; a short pause gives a
  // wrongly returning page time to show.
  await page.waitForTimeout(200);
  expect(await pages()).toBe(2);

  await page.reload(); // the page with an address opens again, on the first page
  await settled();
  expect(await pages()).toBe(2);
  expect(new URL(page.url()).pathname).toBe('/showcase');

  await page.getByLabel('Back').last().tap();
  await settled();
  expect(await pages()).toBe(1);
  expect(new URL(page.url()).pathname).toBe('/');
});

it('shows web pages inside the app, and leaves them by one tap from wherever they led', async () => {
  const { page } = phone;
  const web = createServer(({ url }, response) => {
    if (url === '/alone') response.setHeader('X-Frame-Options', 'DENY');
    response.setHeader('Content-Type', 'text/html').end('<a href="/further">Further</a>');
  });
  // Port 0 lets the system choose a free port, which `open` can read only once the server listens.
  await new Promise<void>(resolve => web.listen(0, '127.0.0.1', resolve));
  const open = (path: string) =>
    page.goto(`/web?url=${encodeURIComponent(`http://127.0.0.1:${(web.address() as AddressInfo).port}${path}`)}`);
  const close = page.getByRole('button', { name: 'Close', exact: true });
  const frame = page.locator('iframe[title]');

  await page.goto('/');
  await close.tap();
  await page.getByText('Maren Holt').first().waitFor();
  await open('/');
  await frame.contentFrame().getByText('Further').tap();
  await expect.poll(() => page.frames().some(inner => inner.url().endsWith('/further'))).toBe(true);
  await close.tap();
  // The link inside the frame led one step further, yet a single tap must end at the page from
  // before /web.
  await expect.poll(() => new URL(page.url()).pathname).toBe('/');

  await open('/alone');
  await page.getByText('can’t be shown inside Melvo').waitFor();
  web.close();
});

it('lies phone-sized in the middle of a computer', async () => {
  const screen = await phone.context.browser()!.newPage({ viewport: { width: 1280, height: 800 } });
  // A page made directly from the browser has a context of its own without the phone's baseURL, so
  // the full address is needed.
  await screen.goto(phone.melvo.address);
  const frame = await screen.locator('.frame').boundingBox();
  expect(frame!.width).toBeLessThan(400);
  // The middle of the frame must lie within half a pixel of 640, which is half of the 1280 wide
  // viewport.
  expect(frame!.x + frame!.width / 2).toBeCloseTo(640, 0);
});
