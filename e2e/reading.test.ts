/*
 * Reads a novel and watches a drama in one shared phone page, each up to the point where going on
 * costs something, and then past it. Helpers run inside the page and report the paragraph or
 * episode that is current, and the tests poll them. The setup must close the two opening dialogs
 * first.
 */
import type { Page } from 'playwright';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startPhone } from './phone';

let phone: Awaited<ReturnType<typeof startPhone>>;
let page: Page;
beforeAll(async () => {
  phone = await startPhone();
  page = phone.page;
  await page.goto('/');
  await button('Close').tap();
  await button('Confirm').waitFor();
  await button('Close').tap();
  await page.getByText('Seven Soups').first().waitFor();
});
afterAll(() => phone.stop());

const button = (name: string) => page.getByRole('button', { name, exact: true });

/** The paragraph at the top of the page. */
const atTop = () =>
  page.evaluate(() => {
    // The last `main` belongs to the page on top; those before it are still in the document.
    const box = [...document.querySelectorAll('main')].at(-1)!;
    // The line lies 24 pixels below the upper edge, and the first paragraph that ends beneath it
    // counts. With the edge at 50, one ending at 70 is passed over and one ending at 90 is taken.
    const line = box.getBoundingClientRect().top + 24;
    const paragraphs = [...box.querySelectorAll('.novel-text > p')];
    return paragraphs.find(paragraph => paragraph.getBoundingClientRect().bottom > line)?.textContent;
  });
const readOn = () => page.evaluate(() => [...document.querySelectorAll('main')].at(-1)!.scrollBy(0, 700));

it('reads a novel from the shelf, unlocks its end, and comes back to the same paragraph', async () => {
  await page.goto('/books');
  await button('Ting').first().tap();
  await page.getByText('Greta Tack has one note to play tonight').waitFor();
  const unlock = button('Read on for 30 coins');
  // Scrolls 700 pixels at a time until the button shows, at most 60 times, so a missing button
  // fails at the tap and not in an endless loop.
  for (let i = 0; i < 60 && !(await unlock.isVisible()); i++) {
    await readOn();
    await page.waitForTimeout(50);
  }
  await unlock.tap();
  await page.getByText('His name is Ezra Monday').waitFor();
  for (let i = 0; i < 3; i++) await readOn();
  // The place is noted once the reader has come to rest.
  await page.waitForTimeout(1500);
  const left = await atTop();
  await page.reload();
  await expect.poll(atTop).toBe(left);
});

/** The episode that plays, and how far it is. */
const playing = () =>
  page.evaluate(() => {
    const film = [...document.querySelectorAll('video')].find(({ paused }) => !paused);
    // A film counts only once its time has moved past zero. The digit before ".mp4" names the
    // episode, so a source ending in "3.mp4" gives "3".
    return film && film.currentTime > 0 ? /(\d)\.mp4/.exec(film.src)![1] : undefined;
  });
const skipToEnd = () =>
  page.evaluate(() => {
    const film = [...document.querySelectorAll('video')].find(({ paused }) => !paused)!;
    // Stops 0.3 seconds short, so that the film reaches its end by playing and the app moves on by
    // itself.
    film.currentTime = film.duration - 0.3;
  });

it('watches a drama on and on, up to an episode that costs something', async () => {
  await page.goto('/drama/4001');
  await button('Got It').tap();
  await button('Play').tap();
  for (const episode of ['1', '2', '3', '4']) {
    await expect.poll(playing).toBe(episode);
    await skipToEnd();
  }
  await expect.poll(playing).toBeUndefined();
  await page.getByRole('button', { name: 'Unlock to watch' }).first().tap();
  await expect.poll(playing).toBe('5');
});
