/*
 * Asks for the pages of creators and characters as a signed-in phone does, and compares them with
 * the sample world. What the user does in between, following or blocking, has to show when the
 * same page is asked for again.
 */
import { expect, test } from 'vitest';
import { people, stories } from '#world';
import { serviceForTests, signedIn } from '../../phone';

const service = serviceForTests();

test('a creator’s page shows all that they made, and counts that follow what people do', async () => {
  const phone = await signedIn(service);
  const card = async () => (await phone.ask('postCreatorSheetInfo', { targetUid: '502' })).data;
  const before = await card();
  expect(before.userInfo).toMatchObject({ name: 'Tomas Lind', isFollowed: false, userState: 1 });
  await phone.ask('postFollowSomeOne', { targetId: '502', targetType: 0 });
  const after = await card();
  expect(after.userInfo!.isFollowed).toBe(true);
  // Compared with the count from before, so the test doesn't depend on how many fans the sample
  // world starts with. Number() can read the count only while it is plain digits.
  expect(Number(after.userInfo!.fansCount)).toBe(Number(before.userInfo!.fansCount) + 1);

  const works = async (workType: number, page = 1) =>
    (await phone.ask('postCreatorWorkList', { targetUid: '502', workType, page })).data.workData;
  const by502 = <T extends { creator: string; id: string }>(all: readonly T[]) =>
    all.filter(({ creator }) => creator === '502').map(({ id }) => id);
  // Only the answer is sorted, and as text. The sample world must therefore list the works of 502
  // by ascending id.
  expect((await works(1)).map(({ objectId }) => objectId).toSorted()).toEqual(by502(people));
  expect((await works(2)).map(({ objectId }) => objectId).toSorted()).toEqual(by502(stories()));
  expect(await works(1, 2)).toEqual([]);
});

test('a character’s page has the stories in which they are; whom the user blocked has no page', async () => {
  const phone = await signedIn(service);
  // The guest needs another creator than the story: blocking the story's creator then takes the
  // story away but leaves the guest's page.
  const { cast, id, creator } = stories()[0]!;
  // One of somebody else's.
  const guest = cast.find(one => one.creator !== creator && people.includes(one))!;
  const page = () => phone.ask('getRoleInfoPage', { roleId: guest.id });
  const { roleInfo, storyList } = (await page()).data;
  expect(roleInfo).toMatchObject({ name: guest.name });
  expect(storyList.map(story => story.id)).toContain(id);
  await phone.ask('postBlockUser', { targetId: creator, targetType: 0 });
  expect((await phone.ask('postCreatorSheetInfo', { targetUid: creator })).code).not.toBe(0);
  expect((await page()).data.storyList.map(story => story.id)).not.toContain(id);
});
