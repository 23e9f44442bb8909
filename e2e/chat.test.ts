/*
 * Carries one conversation through two tests on the same page; the second goes on in the chat that
 * the first one opened, so their order matters. A question is sent, its bubble awaited, and the
 * newest bubble is then read at several stages of the reply. Comparing these readings shows
 * whether a reply grew, was replaced or came back after the connection broke.
 */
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
const bubbles = () => page.locator('.chat-group .chat-bubble').allInnerTexts();
const newest = async () => (await bubbles()).at(-1);
/** Words of an answer stand there, not only the sign that somebody thinks. */
const begins = async (question: string) => {
  // The order counts: right after the question the sign of thinking may not stand there yet, and
  // waiting for its absence alone would pass at once.
  await expect.poll(newest).not.toBe(question);
  await page.locator('.chat-loading').waitFor({ state: 'detached' });
};
/** The reply is complete when it can be written again. */
const answered = () => button('Regenerate').waitFor();

async function say(text: string) {
  await page.getByRole('textbox').fill(text);
  await button('Send').tap();
  // Until the new bubble stands there, the newest one may still be the previous answer, and
  // `begins` would take that for the reply.
  await expect.poll(bubbles).toContain(text);
}
async function choose(message: string, action: string) {
  await page.getByText(message, { exact: true }).click({ button: 'right' });
  await button(action).tap();
  await button('Confirm').tap();
}

it('says something, and someone answers', async () => {
  await page.goto('/');
  await button('Close').tap();
  await button('Confirm').waitFor();
  await button('Close').tap();
  await page.getByText('Maren Holt').first().tap();

  await say('Hello there');
  await begins('Hello there');
  const begun = await newest();
  await answered();
  const first = await newest();
  expect(first).not.toBe(begun);

  await button('Regenerate').tap();
  await expect.poll(newest).not.toBe(first);
  await answered();
  // The second answer took the place of the first: one question and one answer make two bubbles.
  expect(await bubbles()).toHaveLength(2);

  await say('And now?');
  await answered();
  await choose('Hello there', 'Delete');
  await page.getByText('Hello there', { exact: true }).waitFor({ state: 'detached' });
  await choose('And now?', 'Rewind');
  await expect.poll(newest).toBe('And now?');
});

it('gets an answer back whose connection broke off', async () => {
  await say('Tell me a long story');
  await begins('Tell me a long story');
  await phone.breakOff();
  await page.getByText('Network connection failure').first().waitFor();
  const broken = await newest();
  await phone.restart();
  await expect.poll(async () => (await newest())!.length, { timeout: 15_000 }).toBeGreaterThan(broken!.length);
  const whole = await newest();

  await button('Regenerate').tap();
  await expect.poll(newest).not.toBe(whole);
  await page.locator('.chat-loading').waitFor({ state: 'detached' });
  await phone.breakOff();
  // A rewrite that breaks off gives way to the old answer; after the restart the new one arrives
  // without another tap.
  await expect.poll(newest).toBe(whole);
  await phone.restart();
  await expect.poll(newest, { timeout: 15_000 }).not.toBe(whole);
  const rewritten = await newest();

  await page.reload();
  await expect.poll(newest).toBe(rewritten);
});
