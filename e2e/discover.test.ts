/*
 * Follows one visitor from Discover into a chat, through a search that loses its network, and on
 * to the rankings. The steps build on each other: the search leads to the character whose chat
 * `say` expects, and that character's count is read before and after one more message. Pages lie
 * on top of each other, so the helpers take the last match, which belongs to the topmost.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startPhone } from './phone';

let phone: Awaited<ReturnType<typeof startPhone>>;
beforeAll(async () => {
  phone = await startPhone({ viewport: { width: 360, height: 640 } });
});
afterAll(() => phone.stop());

it('leads from Discover to somebody, finds others by half a word and on bad roads, and ranks whom one talks with', async () => {
  const { page, context } = phone;
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const say = async (words: string) => {
    await page.waitForURL('**/chat/1001');
    await page.locator('.layer-page').last().getByRole('textbox').fill(words);
    // Awaited from before the tap so that a quick response isn't missed. `finished` then holds on
    // until the whole body has arrived, not just its headers.
    const answered = page.waitForResponse(/AiChat\/chat\?/);
    await button('Send').tap();
    await (await answered).finished();
  };
  await page.goto('/');
  await page.getByLabel('Close').tap();
  await page.getByText('Your gender identity').waitFor();
  await page.getByLabel('Close').tap();

  await page.locator('nav').getByRole('button', { name: 'Discover' }).tap();
  await page
    .getByRole('button', { name: /Chat with/ })
    .first()
    .tap();
  await page.waitForURL(/\/chat\/\d+$/);
  await page.goBack();
  await page.locator('nav').getByRole('button', { name: 'Home' }).tap();

  await button('Search character').tap();
  await page.getByText('In good company').waitFor();
  await context.setOffline(true);
  await page.getByRole('textbox').fill('ghthouse');
  await button('Retry').waitFor();
  await context.setOffline(false);
  // The words aren't typed again: Retry has to repeat the search that failed.
  await button('Retry').tap();
  await button(/^Maren Holt/).tap();
  await say('Is the light still on?');
  await page.goBack();
  await button('Back').tap();
  await button('Search character').tap();
  // The earlier search is offered again as a button with the same words.
  await button('ghthouse').waitFor();

  const place = page.locator('.rankings').getByRole('button', { name: 'Maren Holt' });
  // Takes the digits at the end of the entry: a text ending in 'Holt 12' gives 12. Without a
  // number there it throws.
  const count = async () => Number(/\d+$/.exec((await place.textContent())!)![0]);
  await page.goto('/creator_ranking');
  const before = await count();
  await place.tap();
  await say('And now?');
  await page.goto('/creator_ranking');
  await expect.poll(count).toBe(before + 1);
}, 60_000);
