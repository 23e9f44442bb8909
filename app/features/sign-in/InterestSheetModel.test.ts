/*
 * Runs the sheet's model against the test service, from choosing to saving, and checks what
 * reaches the session, the notices and the event bus. Each test starts signed in, with a listener
 * that gathers the recommended ids in `recommended`; the teardown empties that list, signs out and
 * lifts the stubbed globals, so no test sees what another one gathered.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { EventBusUtils, InterestSheetRecommendCharacterEvent } from '#/events';
import { notices } from '#/kit/notices/notices';
import { Networking } from '#/net';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { InterestSheetModel } from './InterestSheetModel';

const recommended: string[] = [];
let stop: () => void;
beforeEach(async () => {
  connectTo(serviceForTests());
  userInfoManager.signIn((await Networking.freeLogin()).data);
  stop = EventBusUtils.on(InterestSheetRecommendCharacterEvent, ({ who }) => recommended.push(who.id));
});
afterEach(() => {
  stop();
  recommended.length = 0;
  userInfoManager.signOut();
  vi.unstubAllGlobals();
});

it('saves what was chosen, and leads to somebody who fits when interests were named', async () => {
  const model = new InterestSheetModel();
  const confirm = async () => (await model.save())?.();
  // With nothing chosen, `save` answers an empty step before it asks the service for anything.
  await confirm();
  model.choose({ selectedGender: '2' });
  await confirm();
  expect(userInfoManager.userInfoModel.gender).toBe('2');
  expect(recommended).toEqual([]);
  // The gender from above is still in the model, so this save sends both. '4' comes first and
  // becomes the pending tag.
  model.choose({ selectedTags: ['4', '12'] });
  await confirm();
  expect(recommended).toHaveLength(1);
  expect(userInfoManager.pendingInterestTagId).toBe('4');
});

it('keeps the choices and says why when they could not be saved', async () => {
  const model = new InterestSheetModel();
  model.choose({ selectedAge: '18-25', selectedTags: ['4'] });
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')));
  // Emptied so that the count below is that of this failed save alone.
  notices.shown = [];
  expect(await model.save()).toBeUndefined();
  expect(notices.shown).toHaveLength(1);
  expect(model).toMatchObject({ selectedAge: '18-25', selectedTags: ['4'] });
  expect(recommended).toEqual([]);
});
