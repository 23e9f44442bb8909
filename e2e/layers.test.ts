/*
 * Tries the ways of closing what lies on top: Back, Escape and a moving finger. Each test starts
 * from a freshly loaded showcase with its dialogs tab open, so nothing a former test left open
 * gets in the way. Swipes go in as raw touch events, which lets the browser's own gestures and
 * scrolling compete with the app's.
 */
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { startPhone } from './phone';

let phone: Awaited<ReturnType<typeof startPhone>>;
beforeAll(async () => {
  phone = await startPhone();
});
afterAll(() => phone.stop());

const open = (name: string) => phone.page.locator('main').getByRole('button', { name }).tap();
const layer = () => phone.page.getByRole('dialog');
const gone = () => layer().waitFor({ state: 'detached' });
const focused = () => phone.page.evaluate(() => document.activeElement?.textContent);

/** A finger that moves evenly, a step a frame, and is lifted at the end. */
async function swipe(from: [number, number], to: [number, number]) {
  const finger = await phone.context.newCDPSession(phone.page);
  // A touch that ends has no points left, so its list must be empty.
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] });
  await send('touchStart', ...from);
  for (let step = 1; step <= 8; step++) {
    // Goes an eighth of the way each time: from [8, 300] to [300, 310], step 4 is at [154, 305].
    await send('touchMove', from[0] + ((to[0] - from[0]) * step) / 8, from[1] + ((to[1] - from[1]) * step) / 8);
    await phone.page.waitForTimeout(16);
  }
  await send('touchEnd');
}

beforeEach(async () => {
  await phone.page.goto('/showcase');
  await phone.page.getByRole('tab', { name: 'Dialogs' }).tap();
});

it('Back and Escape close what lies on top, and the focus returns to what opened it', async () => {
  const { page } = phone;
  await open('showCommonSimpleDialog');
  await layer().waitFor();
  await page.goBack();
  await gone();
  // Back closed the dialog alone; the page under it stayed.
  expect(new URL(page.url()).pathname).toBe('/showcase');
  await open('openMenu');
  await layer().waitFor();
  await page.keyboard.press('Escape');
  await gone();
  await expect.poll(focused).toContain('openMenu');
});

it('a swipe from the edge closes one page, although the browser knows that gesture too', async () => {
  const { page } = phone;
  // Browsers pass over what lies below a page that nobody has touched yet.
  await page.goto('/showcase');
  await expect.poll(() => page.locator('.layer-page[data-stage="on"]').count()).toBe(2);
  // Each loaded document gets a new time origin, so an equal value afterwards means the browser
  // itself didn't navigate.
  const begun = () => page.evaluate('performance.timeOrigin');
  const before = await begun();
  await swipe([8, 300], [300, 310]);
  await expect.poll(() => page.locator('.layer-page').count()).toBe(1);
  expect(await begun()).toBe(before);
});

it('a sheet follows the finger out, but scrolls first', async () => {
  const { page } = phone;
  await open('openSheet Follows');
  await page.locator('.layer-over[data-stage="on"]').waitFor();
  // 400 pixels up scroll the content; the next 100 down only scroll part of that back, so the
  // sheet has to stay.
  await swipe([180, 600], [180, 200]);
  await swipe([180, 300], [180, 400]);
  expect(await layer().count()).toBe(1);
  // At the top nothing is left to scroll downwards, so the next swipe moves the sheet itself.
  await layer().getByText('Line 1', { exact: true }).scrollIntoViewIfNeeded();
  await swipe([180, 300], [180, 700]);
  await gone();
});
