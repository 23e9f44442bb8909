/*
 * Drives the shared `userInfoManager`, `userBalance` and `appConfig` through `Networking` calls
 * that a new `serviceForTests` answers in each test. Results are mostly read from these objects
 * rather than from the answers, since they learn by listening to whatever is answered. They
 * outlive a single test, so each one has to end signed out and with empty storage.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { CSpKeys, CSpUtil } from '#/device';
import { caller, Networking } from '#/net';
import { connectTo } from '#/net/connect';
import { serviceForTests } from '#service/phone';
import { appConfig, maySee, updateBalance, userBalance, userInfoManager } from '.';

/**
 * Real time, for requests and writes that nobody awaits here.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 120));

async function signIn() {
  userInfoManager.signIn((await Networking.freeLogin()).data);
  await settled();
}

beforeEach(() => connectTo(serviceForTests()));
// The order matters: storage is emptied after the sign-out has settled, or a late write could
// reach the next test.
afterEach(async () => {
  userInfoManager.signOut();
  await settled();
  localStorage.clear();
  vi.unstubAllGlobals();
});

it('knows everything about whoever signs in, and nothing after they left', async () => {
  await signIn();
  const { uid } = userInfoManager.userInfoModel;
  expect(uid).not.toBe('');
  expect(userBalance.balance).toBeGreaterThan(0);
  expect(userInfoManager.diamondBalance).toBe(String(userBalance.balance));
  expect(CSpKeys.uid).toBe(uid);
  // All of the storage is searched as one text, so the key would be found under whatever name it
  // lay there in the clear.
  expect(JSON.stringify({ ...localStorage })).not.toContain(await caller.key);

  // Asked while signed in, answered after the user has left: the caller still gets a success, but
  // `learnFromAnswers` drops it because its `uid` is no longer `CSpKeys.uid`.
  const late = Networking.getUserProfile();
  userInfoManager.signOut();
  expect((await late).success).toBe(true);
  expect(userInfoManager).toMatchObject({ isLogin: false, diamondBalance: '0', isContentRestricted: undefined });
  expect(CSpKeys.uid).toBe('');
  expect((await Networking.getUserProfile()).code).toBe(1002);
});

it.each(['getUserSetting', 'getUserProfile'] as const)(
  '%s signs out whoever the server no longer knows, and nobody for a broken network',
  async asked => {
    await signIn();
    vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')));
    await userInfoManager.refresh();
    // A request that never reached the server is no refusal, so the user stays and just the
    // balance reports the error.
    expect([userInfoManager.isLogin, userBalance.podState]).toEqual([true, 'error']);
    // The new service has never given out the key that the phone still holds. A refused profile
    // signs out directly, while refused settings lead to `refresh` first, hence the waiting below.
    connectTo(serviceForTests());
    await settled();
    await Networking[asked]();
    await vi.waitFor(() => expect(userInfoManager.isLogin).toBe(false));
  },
);

it('leaves alone whom another window has signed in', async () => {
  await signIn();
  const other = JSON.stringify(JSON.stringify({ uid: '7', alias: 'Nora' }));
  localStorage.setItem('melvo.userInfo', other);
  // Browsers tell other windows of a change in storage, not the one that made it, so the event is
  // sent by hand.
  dispatchEvent(new StorageEvent('storage', { key: 'melvo.userInfo' }));
  await userInfoManager.refresh();
  userInfoManager.signOut();
  expect([userInfoManager.isLogin, localStorage.getItem('melvo.userInfo')]).toEqual([false, other]);
  CSpUtil.remove('userInfo');
});

it('learns from answers, whoever asked', async () => {
  await signIn();
  await Networking.changeProfile({ alias: 'Robin', gender: '2', age: '18-25' });
  expect(userInfoManager.userInfoModel).toMatchObject({ alias: 'Robin', gender: '2', age: '18-25' });
  // The null must not wipe out the balance, while the number beside it is still taken over.
  updateBalance({ card_key_nums: 4, balance: null });
  expect(userBalance.balance).toBeGreaterThan(0);
  expect(userBalance.cardKeyNums).toBe(4);
});

it('never shows what is made for adults to someone under age, and asks whoever has not said', async () => {
  await signIn();
  const see = (age: string, isContentRestricted?: boolean) => {
    userInfoManager.learn({ age });
    userInfoManager.isContentRestricted = isContentRestricted;
    return maySee();
  };
  expect([see('14-17'), see('14-17', false)]).toEqual(['never', 'never']);
  // '0' is none of the known ages, so without a setting the user is asked; a lifted restriction
  // (false) counts as their word.
  expect([see('0'), see('0', true), see('0', false)]).toEqual(['ask', 'ask', 'yes']);
  // A grown-up who has set nothing isn't asked, but a restriction that is switched on outweighs
  // the age.
  expect([see('35+'), see('35+', true), see('35+', false)]).toEqual(['yes', 'ask', 'yes']);
});

it('takes over the configuration and keeps it for the next start', async () => {
  await appConfig.appConfigRequest();
  expect(appConfig.typeList.length).toBeGreaterThan(1);
  expect(CSpUtil.getObject('HomeTitlesCache')).toEqual(appConfig.typeList);
  expect(await appConfig.deepLinkFirst()).toBe(true);
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('offline')));
  await settled();
  expect((await appConfig.adAbTestRequest()).isShowInsertAds).toBe(true);
  expect(appConfig.noInterestAndLaunchAd).toBe(false);
});
