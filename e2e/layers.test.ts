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

/** A finger that moves evenly and is lifted at the end. */
async function swipe(from: [number, number], to: [number, number]) {
  const finger = await phone.context.newCDPSession(phone.page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] });
  await send('touchStart', ...from);
  for (let step = 1; step <= 8; step++)
    await send('touchMove', from[0] + ((to[0] - from[0]) * step) / 8, from[1] + ((to[1] - from[1]) * step) / 8);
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
  expect(new URL(page.url()).pathname).toBe('/showcase');
  await open('openMenu');
  await layer().waitFor();
  await page.keyboard.press('Escape');
  await gone();
  await expect.poll(focused).toContain('openMenu');
});

it('a sheet follows the finger out, but scrolls first', async () => {
  const { page } = phone;
  await open('openSheet Follows');
  await page.locator('.layer-over[data-stage="on"]').waitFor();
  await swipe([180, 600], [180, 200]);
  await swipe([180, 300], [180, 400]);
  expect(await layer().count()).toBe(1);
  await layer().getByText('Line 1', { exact: true }).scrollIntoViewIfNeeded();
  await swipe([180, 300], [180, 700]);
  await gone();
});
