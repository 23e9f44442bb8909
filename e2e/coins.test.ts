/*
 * Leads one account from too few coins to a finished picture. The balance is lowered straight in
 * the service's database, and the missing coins are then earned on the tasks page. The way back
 * ends at the same picture button, which this time brings the picture.
 */
import { join } from 'node:path';
import Libsql from 'libsql';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startPhone } from './phone';

let phone: Awaited<ReturnType<typeof startPhone>>;
beforeAll(async () => {
  phone = await startPhone({ viewport: { width: 360, height: 640 } });
});
afterAll(() => phone.stop());

it('leads whoever has run out of coins to enough of them for a picture', async () => {
  const { page, data } = phone;
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await page.goto('/');
  await page.getByLabel('Close').tap();
  await page.getByText('Your gender identity').waitFor();
  await page.getByLabel('Close').tap();
  const file = new Libsql(join(data, 'melvo.sqlite'));
  // Only accounts holding exactly 500 are changed; with another starting balance this would match
  // nothing and the offer to earn coins might not come.
  file.exec('UPDATE accounts SET balance = 15 WHERE balance = 500');
  file.close();

  await page.getByText('Seven Soups').first().tap();
  await page.getByText('Click Anywhere To Continue').waitFor();
  const picture = page.getByRole('button', { name: /Generate an image/i });
  // Taps near the middle of the 360 by 640 screen until the button shows, 60 times at most, which
  // is about 13 seconds of pauses.
  for (let i = 0; i < 60 && !(await picture.isVisible()); i++) {
    await page.touchscreen.tap(180, 330);
    await page.waitForTimeout(220);
  }
  await picture.tap();
  await button('Earn coins').tap();

  await page.waitForURL('**/tasks');
  await button(/Check-in$/).tap();
  await button('Reward Claimed').tap();
  await page.getByText('Earn 20 coins').waitFor();
  await button('Close').tap();
  // Found by the words of its row, because its own label changes to Claim and then to Claimed.
  const share = page.getByRole('listitem').filter({ hasText: 'Tell a friend about Melvo' }).getByRole('button');
  await share.tap();
  await button('Copy').tap();
  await expect.poll(() => share.textContent()).toBe('Claim');
  await share.tap();
  await button('Successfully claimed').tap();
  await expect.poll(() => share.textContent()).toBe('Claimed');

  await button('Back').tap();
  await picture.tap();
  await picture.waitFor({ state: 'detached' });
  await button('Regenerate').waitFor({ timeout: 40_000 });
}, 90_000);
