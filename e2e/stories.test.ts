import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startPhone } from './phone';

let phone: Awaited<ReturnType<typeof startPhone>>;
let page: Page;
beforeAll(async () => {
  phone = await startPhone();
  page = phone.page;
});
afterAll(() => phone.stop());

const button = (name: string) => page.getByRole('button', { name, exact: true });
const lines = () => page.locator('.story-row').allInnerTexts();
/** What the reader can say now. */
const own = () => page.locator('.story-new > button, .story-nudged > button');

/** Reads on, and answers whatever is asked. */
async function readUntil(isThere: () => Promise<boolean>, goOn: () => Promise<void>) {
  for (let i = 0; i < 400 && !(await isThere()); i++) {
    // An answer may have moved on just before the tap.
    if (await own().count())
      await own()
        .first()
        .tap({ timeout: 2000 })
        .catch(() => {});
    else await goOn();
  }
  expect(await isThere()).toBe(true);
}
async function tap() {
  // Beside the lines, where no name and no voice is.
  await page.touchscreen.tap(352, 600);
  // A second tap so soon would be the same one.
  await page.waitForTimeout(220);
}
/** Nobody taps: the story goes on by itself. */
const wait = () => page.clock.runFor(2500);

it('reads a story to its end, talks with two of its people on the way, and comes back to the same line', async () => {
  await page.goto('/');
  await button('Close').tap();
  await button('Confirm').waitFor();
  await button('Close').tap();
  await page.getByText('Seven Soups').first().tap();
  await page.getByText('Click Anywhere To Continue').waitFor();
  await readUntil(async () => (await lines()).length > 14, tap);

  await button('Type your words').tap();
  const talk = page.locator('.chat-group .chat-bubble');
  for (const question of ['What just happened?', 'And what do you make of it?']) {
    await page.getByRole('textbox').fill(question);
    await button('Send').tap();
    await button('Regenerate').or(talk.nth(1)).first().waitFor();
    await expect.poll(() => talk.allInnerTexts()).toContain(question);
    await page.locator('.story-people button[aria-pressed=false]').first().tap();
  }
  await button('Continue To Read').tap();

  const read = (await lines()).slice(0, -1);
  await page.clock.install();
  await page.reload();
  await expect.poll(async () => (await lines()).slice(0, read.length), { timeout: 15_000 }).toEqual(read);
  await readUntil(() => page.getByText('The End').isVisible(), wait);
  await button('Next Story').waitFor();
}, 120_000);
