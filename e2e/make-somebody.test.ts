/*
 * Makes a character from the first field to the finished chat, then edits it and finds it by
 * search. The same few texts are typed at the start, asked about in the chat and read back in the
 * editor, so a loss on the way shows up. In between the screen shrinks, the tab closes and the
 * network goes, and the steps after each have to go on from what was already entered.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startPhone } from './phone';

let phone: Awaited<ReturnType<typeof startPhone>>;
beforeAll(async () => {
  phone = await startPhone({ viewport: { width: 360, height: 640 } });
});
afterAll(() => phone.stop());

/**
 * Stands in for the keyboard by taking 280 of the 640 pixels of height; the width stays.
 */
const keyboardUp = { width: 360, height: 360 };
const keyboardDown = { width: 360, height: 640 };

/**
 * The keys are the labels of the fields, so one loop can fill them and another compare them later.
 */
const told = {
  Introduction: 'Keeps the last lighthouse that nobody needs.',
  Description:
    'Ondine is a lighthouse keeper of 52. She loves fog and strong tea, and is afraid of silence. She has a goat called Admiral. She talks in short sentences. You are the new postman.',
  'Initial message': '*wipes the lamp* You’re wet. Sit down before the goat takes the chair.',
};

it('leads a stranger to somebody of their own, who stays as they were told whatever happens on the way', async () => {
  const { context } = phone;
  // Replaced when the tab is closed. `button` and `field` read it at each call, so they go on with
  // the new page.
  let { page } = phone;
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const field = (name: string) => page.getByLabel(name, { exact: true }).last();
  await page.goto('/');
  await page.getByLabel('Close').tap();
  await page.getByText('Your gender identity').waitFor();
  await page.getByLabel('Close').tap();

  // With the keyboard up there is room for what one types.
  await button('Create').tap();
  await page.setViewportSize(keyboardUp);
  await field('Name').fill('Ondine Marr');
  for (const [name, words] of Object.entries(told)) {
    await field(name).tap();
    await field(name).fill(words);
    expect((await field(name).boundingBox())!.height).toBeGreaterThan(50);
  }
  expect(await button('Preview').isVisible()).toBe(false);
  await page.setViewportSize(keyboardDown);

  // The tab is closed, and the network is gone for a while.
  await page.close();
  // The same context keeps its storage, while the memory of the closed page is gone; the name can
  // only come back from what was saved.
  page = await context.newPage();
  await page.goto('/');
  await button('Create').tap();
  expect(await field('Name').inputValue()).toBe('Ondine Marr');
  await button('Click to Set Character Avatar').tap();
  await page.getByText('Detailed Settings').waitFor();
  await button('Female').tap();
  await field('Description').fill('a lighthouse keeper in a yellow coat');
  await context.setOffline(true);
  await button('Generate Image').tap();
  await page.getByText('Network connection failure').waitFor();
  await context.setOffline(false);
  // The first notice must be gone before the next try. The description isn't typed again, so the
  // failed attempt has to leave it in place.
  await page.getByText('Network connection failure').waitFor({ state: 'hidden' });
  await button('Generate Image').tap();
  await page.getByText("It's done!").waitFor();
  await button("Character's image").tap();
  await button('Select').tap();

  // Without a voice this only brings up the request for one; the same button works after the
  // choice.
  await button('Create Character').tap();
  await page.getByText("Please set your character's voice.").waitFor();
  await button('Add Voice').tap();
  await button(/^Alma/).tap();
  await button('Confirm').tap();
  await button('Create Character').tap();
  await page.waitForURL(/\/chat\/\d+$/);

  // They know who they are.
  const message = page.getByRole('textbox').last();
  // The answers can only come from the description above, for instance 'keeper of 52'. None of the
  // questions contains the words looked for, so a question can't pass for its own answer.
  for (const [question, answer] of [
    ['Who are you?', /keeper of 52/],
    ['What are you afraid of?', /silence/],
    ['What do you love?', /fog/],
  ] as const) {
    await message.fill(question);
    // Whoever still speaks isn't interrupted.
    while (await message.inputValue()) await button('Send').tap();
    await page.getByText(answer).last().waitFor();
  }

  await page.goto('/');
  await button('Me').tap();
  await button('Edit Ondine Marr').tap();
  // Compared in full: neither the picture, the voice nor the chat may have changed a word.
  for (const [name, words] of Object.entries(told)) expect(await field(name).inputValue()).toBe(words);
  await field('Name').fill('Ondine Marsh');
  await button('Save').tap();
  await button('Edit Ondine Marsh').waitFor();

  await button('Home').tap();
  await button(/^Search character/).tap();
  // Takes the search field under either role, textbox or searchbox. The first is looked for only
  // in the topmost page, where an input of a page below can't be caught.
  await page.locator('.layer-page').last().getByRole('textbox').or(page.getByRole('searchbox')).last().fill('Ondine');
  await page.keyboard.press('Enter');
  // Only the new name counts here, so the search must know of the change and not just of the
  // character.
  await page.getByText('Ondine Marsh').last().waitFor();
}, 120_000);
