// What the user left behind is there again: without network, after a new start, and in another window.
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

/**
 * The default is read at each call, so `page` may be assigned later, in `beforeAll`.
 */
const button = (name: string, on = page) => on.getByRole('button', { name, exact: true });
const text = (words: string, on = page) => on.getByText(words, { exact: true });
const tab = (name: string, on = page) => on.locator('nav').getByRole('button', { name: new RegExp(`^${name}\\b`) });
const bubbles = () => page.locator('.chat-group .chat-bubble').allInnerTexts();

async function say(words: string) {
  await page.getByRole('textbox').fill(words);
  // A second tap within a second counts as a slip of the finger.
  await expect
    .poll(() =>
      button('Send')
        .tap()
        .then(() => page.getByRole('textbox').inputValue()),
    )
    .toBe('');
}

async function signIn(name: string, on = page) {
  // Listening starts before the tap; a window that opened sooner would be missed, and the wait
  // would run out.
  const opening = phone.context.waitForEvent('page');
  await button('Sign in with Google', on).tap();
  await (await opening).getByText(name).tap();
}

it('reads its last chat without network; what is said there waits in its place', async () => {
  await page.goto('/');
  await signIn('Theo Okafor');
  await button('Confirm').waitFor();
  await button('Close').tap();
  await page.getByText('Maren Holt').first().tap();
  await say('Hello there');
  await button('Regenerate').waitFor();
  const before = await bubbles();
  await page.goBack();
  const row = page.getByRole('button', { name: /^Maren Holt .*\d/ });
  await tab('Message').tap();
  await row.waitFor();
  // Without an active service worker, the load of '/' below would find nothing to answer it once
  // the network is off.
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));

  await phone.context.setOffline(true);
  await page.goto('/');
  await tab('Message').tap();
  await row.tap();
  await expect.poll(bubbles).toEqual(before);
  await say('Can you hear me?');
  await button('Try Again').waitFor();
  await say('Hello?');
  // Each unsent message keeps a button of its own, so the second doesn't replace the first.
  await expect.poll(() => button('Try Again').count()).toBe(2);
  await page.reload();
  // The reload happens offline too, so both waiting messages must have been kept on the device, in
  // the order they were said.
  await expect.poll(bubbles).toEqual([...before, 'Can you hear me?', 'Hello?']);

  await phone.context.setOffline(false);
  await text('Hello?').tap();
  await button('Delete').tap();
  await button('Confirm').tap();
  // Deleting 'Hello?' leaves a single Try Again. The tap needs that, since a locator that matches
  // two elements throws.
  await button('Try Again').tap();
  // The message that was sent again and its answer make two more; the deleted one doesn't count.
  // From 2 bubbles it goes to 4.
  await expect.poll(async () => (await bubbles()).length, { timeout: 15_000 }).toBe(before.length + 2);
  await button('Regenerate').waitFor();
});

it('follows who signs in or out in another window', async () => {
  // A page of the same context shares cookies and storage with the first, as a second window of
  // one browser does.
  const other = await phone.context.newPage();
  await other.goto('/');
  await tab('Me', other).tap();
  await button('Settings', other).tap();
  await button('Log Out', other).tap();
  await other.getByRole('dialog').getByRole('button', { name: 'Log Out' }).tap();
  // Nobody touched the first window: it has to notice the logout by itself.
  await button('Sign in with Google').waitFor();

  await signIn('Nora Lindgren', other);
  await button('Confirm').waitFor();
  await page.goBack();
  await tab('Me').tap();
  await text('Nora Lindgren').waitFor();
});
