// @vitest-environment node
import { expect, test } from 'vitest';
import { novels } from '#world';
import { serviceForTests, signedIn } from '../../phone';

/**
 * Shared by the tests, and asked directly for chapters, since the links that a phone gets have to
 * be opened by the service that issued them.
 */
const service = serviceForTests();
const { id: indexId, chapters } = novels()[0]!;

test('a novel is read on where one stopped, and its locked chapters are unlocked once and for all', async () => {
  const phone = await signedIn(service);
  const read = async (page?: number) => (await phone.ask('postNovelRead', { indexId, page })).data;
  const fetched = async (link: string) => (await service.fetch(new Request(link))).status;

  const first = await read();
  expect(first).toMatchObject({ page: 1, isAvailable: true, paragraph: 0 });
  // One <p> for each paragraph of the text, and no asterisk left over from the emphasis.
  const html = await (await service.fetch(new Request(first.link))).text();
  expect(html.match(/<p>/g)).toHaveLength(chapters[0]!.text.split('\n\n').length);
  expect(html).not.toContain('*');

  // Without a page, reading goes on at the saved one, and at its paragraph.
  await phone.ask('postNovelPlace', { indexId, page: 2, paragraph: 7, isEnd: false });
  expect(await read()).toMatchObject({ page: 2, paragraph: 7 });
  expect((await phone.ask('storyHistoryList', {})).data.list).toMatchObject([{ storyIndexId: indexId, isLongText: 2 }]);

  // The first two chapters are free, so the third is the first locked one.
  expect(await read(3)).toMatchObject({ isAvailable: false, link: '' });
  // A pass opens what it was given for, and nothing else.
  expect(await fetched(first.link)).toBe(200);
  // Page 3 with the pass for page 1: the chapter exists, but the pass doesn't fit it.
  expect(await fetched(first.link.replace('/1?', '/3?'))).toBe(404);

  const { data } = await phone.ask('postBookUnlockTypes', { indexId });
  const [{ unlockType, coins }] = data.popData as [(typeof data.popData)[number]];
  const balances = [];
  // Unlocking twice costs once: from 500 coins, both answers show the same balance.
  for (let i = 0; i < 2; i++) balances.push((await phone.ask('postUnlockBook', { indexId, unlockType })).data.balance);
  expect(balances).toEqual([500 - coins, 500 - coins]);
  expect(await fetched((await read(3)).link)).toBe(200);
  expect((await phone.ask('postNovelRead', { indexId, page: 99 })).code).not.toBe(0);

  // Only isEnd brings the progress to 100; without it the last page stops at 99.
  await phone.ask('postNovelPlace', { indexId, page: chapters.length, paragraph: 1, isEnd: true });
  expect((await phone.ask('storyHistoryList', {})).data.list[0]!.process).toBe(100);
});

test('every shelf shows its novels, and all of them on a page of its own', async () => {
  const phone = await signedIn(service);
  const { topData } = (await phone.ask('getNovelHome', {})).data;
  expect(topData.length).toBeGreaterThan(3);
  // The first shelf holds every novel, so its list can be compared with the whole world's. Page 2
  // is empty as long as they all fit on one page.
  const [{ categoryId }] = topData as [(typeof topData)[number]];
  const { list } = (await phone.ask('postNovelListOfCategory', { categoryId, page: 1 })).data;
  expect(list).toHaveLength(novels().length);
  expect((await phone.ask('postNovelListOfCategory', { categoryId, page: 2 })).data.list).toEqual([]);
});
