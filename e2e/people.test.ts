/*
 * Walks one visitor from a chat to a character, its maker and the comments, using a small phone
 * screen. Steps build on each other: the follow and the two comments made on the way are looked up
 * again at the end, after full page loads in another language.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startPhone } from './phone';

let phone: Awaited<ReturnType<typeof startPhone>>;
beforeAll(async () => {
  phone = await startPhone({ viewport: { width: 360, height: 640 } });
});
afterAll(() => phone.stop());

it('leads from a chat to the character and their maker, and to what others say; what one said is there the next day', async () => {
  const { page, context } = phone;
  // Takes the last match, because layers further down stay in the document and can hold a button
  // of the same name.
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const field = page.locator('.layer-page').last().getByRole('textbox');
  await page.goto('/');
  await page.getByLabel('Close').tap();
  await page.getByText('Your gender identity').waitFor();
  await page.getByLabel('Close').tap();
  await page.goto('/chat/1039');

  await page.getByRole('button', { name: 'Amos Whitlock' }).tap();
  await button('Wren Adeyemi').tap();
  await button('Kofi Grey').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Wren Adeyemi' }).tap();
  await page.waitForURL('**/user/501');
  await button('+ Follow').tap();
  await button('Unfollow').waitFor();
  await button('Back').tap();
  await page.waitForURL('**/character/1039');
  await button('Back').tap();

  await button(/^Comments 12/).tap();
  await page.getByText('Comments 12').waitFor();
  // Being offline makes the first Send fail. The text must then outlive leaving the comments and
  // coming back, and the count rises from 12 to 13 only with the second Send.
  await context.setOffline(true);
  await field.fill('I heard it too');
  await button('Send').tap();
  await page.getByText('Network connection failure').waitFor();
  await context.setOffline(false);
  await button('Back').tap();
  await page.waitForURL('**/chat/1039');
  await button(/^Comments 12/).tap();
  await page.waitForURL('**/comments/1039');
  expect(await field.inputValue()).toBe('I heard it too');
  await button('Send').tap();
  await page.getByText('Comments 13').waitFor();
  await page.getByRole('button', { name: 'Reply' }).first().tap();
  // Types at the cursor without clearing the field, as `fill` would; the finished comment is
  // expected to begin with the name of the person answered.
  await field.pressSequentially('Leave it as it is');
  await button('Send').tap();
  await page.getByText('Comments 14').waitFor();

  // The stored value is JSON, hence the inner quotes. It is written past the running app, and the
  // page load that follows picks it up.
  await page.evaluate(() => localStorage.setItem('melvo.language_setting', '"ar"'));
  await page.goto('/comments/1039');
  for (const words of ['I heard it too', '@Wes Harrigan Leave it as it is']) await page.getByText(words).waitFor();
  await page.goto('/user/501');
  await button('إلغاء المتابعة').waitFor();
}, 60_000);
