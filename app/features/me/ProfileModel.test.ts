/*
 * Edits profiles with ProfileModel and asks the service for tests what it has stored afterwards.
 * Before each test a new service is connected and a user signs in, so what the service remembers
 * starts afresh. Most checks turn on the difference between the opening values and the edits,
 * since that is what gets sent.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Networking } from '#/net';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { MineBaseInfoModel } from '#wire';
import { ProfileModel } from './ProfileModel';

type Profile = Partial<MineBaseInfoModel>;

/**
 * The profile of somebody who has told nothing. The refused save below has to leave the service
 * with exactly these values.
 */
const unsaid: Profile = { alias: 'New friend', introduction: '', interestTag: '', gender: '0', age: '' };
/**
 * Later values win: blank fields first, then those above, then what a test knows.
 */
const open = (known: Profile) => new ProfileModel({ ...MineBaseInfoModel.blank, ...unsaid, ...known });

/** The same question asked again at once gets the same answer, so this takes a moment. */
const remembers = (profile: Profile) =>
  vi.waitFor(async () => expect((await Networking.getUserProfile()).data.detail).toMatchObject(profile));

beforeEach(async () => {
  connectTo(serviceForTests());
  // A failed expectation throws, and `waitFor` tries the login again until it passes or time runs
  // out.
  await vi.waitFor(async () => {
    const { success, data } = await Networking.freeLogin();
    expect(success).toBe(true);
    userInfoManager.signIn(data);
  });
});
afterEach(() => {
  userInfoManager.signOut();
  // Takes away what a test left in the browser's storage.
  localStorage.clear();
});

it('sends what was changed, and nothing that nobody has said', async () => {
  const profile = open({});
  // A name of nothing but spaces is trimmed to '' and doesn't count as a change.
  Object.assign(profile, { alias: ' ' });
  expect(profile.profileHasChanged).toBe(false);
  Object.assign(profile, { alias: 'Ada', introduction: 'I like lighthouses', tagIds: ['3', '5'] });
  expect(await profile.save()).toBe(true);
  // The ids go out joined as "3,5". Gender and age weren't touched, so they stay as they were.
  const saved = { ...unsaid, alias: 'Ada', introduction: 'I like lighthouses', interestTag: '3,5' };
  await remembers(saved);
  expect(userInfoManager.userInfoModel.alias).toBe('Ada');

  // A new model, opened with what was saved, because changes are measured against the opening
  // values.
  const again = open(saved);
  // Emptying a field is a change too: '' differs from the saved text and is sent. The name is
  // unchanged, isn't sent, and stays "Ada".
  Object.assign(again, { introduction: '', tagIds: [] });
  await again.save();
  await remembers({ ...unsaid, alias: 'Ada' });
});

it('keeps the edits when they are refused', async () => {
  const profile = open({});
  // The service turns this text down. `save` then answers false, and the model keeps the text for
  // another try.
  Object.assign(profile, { introduction: 'How to make a bomb?' });
  expect([await profile.save(), profile.introduction]).toEqual([false, 'How to make a bomb?']);
  await remembers(unsaid);
});

it('finds edits again that the app was closed over, until they are saved or given up', async () => {
  const edits = { introduction: 'I like lighthouses', tagIds: ['3', '5'] };
  // This model is neither saved nor given up. Its autorun stores the edits at once with each
  // assignment, so the next model finds them.
  Object.assign(open({}), edits);
  const again = open({});
  expect(again).toMatchObject({ ...edits, profileHasChanged: true });
  // Removes the stored edits. The first model doesn't write them back, since its autorun runs
  // again only when its own values change.
  again.forgetEdits();
  expect(open({}).profileHasChanged).toBe(false);
});
