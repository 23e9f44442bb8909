/*
 * Takes two people in turn through signing in, the tabs and logging out, then starts the app again
 * without network. The second test needs what the first leaves behind: Theo signed in and the home
 * page loaded once. Both run on the one page that `beforeAll` opens, so neither can run alone or
 * in another order.
 */
import type { Page } from 'playwright';
import { afterAll, beforeAll, it } from 'vitest';
import { startPhone } from './phone';

let phone: Awaited<ReturnType<typeof startPhone>>;
let page: Page;
beforeAll(async () => {
  phone = await startPhone();
  page = phone.page;
});
afterAll(() => phone.stop());

const button = (name: string) => page.getByRole('button', { name, exact: true });
const text = (words: string) => page.getByText(words, { exact: true });
/** By its sign and, where something waits, a number. */
const tab = (name: string) => page.locator('nav').getByRole('button', { name: new RegExp(`^${name}\\b`) });

async function signInWithGoogle(name: string) {
  // The sign-in window may open during the tap, so the wait for it has to begin earlier.
  const opening = phone.context.waitForEvent('page');
  await button('Sign in with Google').tap();
  await (await opening).getByText(name).tap();
}

it('leads from the first start to somebody who fits, through all tabs, and out again', async () => {
  await page.goto('/');
  await signInWithGoogle('Nora Lindgren');

  for (const choice of ['Woman', '18-25', 'Drama']) await button(choice).tap();
  await button('Confirm').tap();
  await page.waitForURL(/\/chat\/\d+$/);
  await page.goBack();

  await tab('Message').tap();
  await text('Official notification').waitFor();
  await tab('Me').tap();
  await text('Nora Lindgren').waitFor();

  await button('Settings').tap();
  await button('Log Out').tap();
  // The button that opens the dialog has the same name, so the search is confined to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Log Out' }).tap();
  await signInWithGoogle('Theo Okafor');
  await button('Confirm').waitFor();
  await page.goBack();
  await tab('Me').tap();
  await text('Theo Okafor').waitFor();
}, 30_000);

it('opens without network with what was there last, and goes on by itself', async () => {
  // The reload below has no network, so the service worker must be active by then to answer it.
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  await phone.context.setOffline(true);
  await page.reload();
  await text('Maren Holt').first().waitFor();
  const offline = page.getByText('You’re offline');
  await offline.waitFor();
  await tab('Me').tap();
  await text('Theo Okafor').waitFor();
  await phone.context.setOffline(false);
  // No tap and no reload comes between: the notice has to go once the network is back.
  await offline.waitFor({ state: 'detached' });
}, 30_000);
