// What only a real browser shows: the secure store, uploads and answers that are broken off.
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startMelvo } from '#service/server';

/** The app's own modules, as the page holds them for the test. */
declare const rooms: typeof import('../app/net') & typeof import('../app/session');

let melvo: Awaited<ReturnType<typeof startMelvo>>;
let browser: Browser;
let page: Page;

beforeAll(async () => {
  // Served from its sources, so that the test can call the app's own modules.
  melvo = await startMelvo({ port: 0, data: mkdtempSync(join(tmpdir(), 'melvo-')) });
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  page = await browser.newPage();
  await open();
});
/**
 * Loads the app afresh and hangs its modules on `globalThis.rooms`. Every navigation wipes that
 * global, so a test that reloads must come through here before it uses `rooms` again.
 */
async function open() {
  await page.goto(melvo.address);
  // Gives one import for each module: `room0` from '/net/index.ts' and `room1` from
  // '/session/index.ts', merged into one object below.
  const content = ['net', 'session'].map((room, i) => `import * as room${i} from '/${room}/index.ts';`).join('');
  await page.addScriptTag({ type: 'module', content: `${content} globalThis.rooms = { ...room0, ...room1 };` });
  // A module script loads its imports asynchronously, so the global may not be there yet when the
  // tag has been added.
  await page.waitForFunction(() => 'rooms' in globalThis);
}
afterAll(async () => {
  await browser.close();
  await melvo.stop();
});

it('stays signed in after a restart, with the key out of sight', async () => {
  const uid = await page.evaluate(async () => {
    const { Networking, userInfoManager } = rooms;
    userInfoManager.signIn((await Networking.freeLogin()).data);
    return userInfoManager.userInfoModel.uid;
  });
  // Leaves a moment between signing in and the reload for work that nothing here can await.
  await page.waitForTimeout(300);
  await open();
  const back = await page.evaluate(async () => {
    const { caller, Networking, userInfoManager } = rooms;
    const { success } = await Networking.getUserProfile();
    // Searches all of localStorage, names and values, for the key that the caller holds after the
    // reload.
    const shown = JSON.stringify(localStorage).includes(await caller.key);
    return { uid: userInfoManager.userInfoModel.uid, success, shown };
  });
  expect(back).toEqual({ uid, success: true, shown: false });
});

it('uploads files, tells how far it is and stops when nobody waits', async () => {
  const told = await page.evaluate(async () => {
    const { uploadFile } = rooms;
    const shares: number[] = [];
    const file = new File([new Uint8Array(5 * 1024 * 1024)], 'large.wav');
    const large = await uploadFile(file, '', { onProgress: share => shares.push(share) });
    const small = await uploadFile(new File(['RIFF'], 'small.wav'), 'voice');
    // Fetches both files back from the addresses that the uploads returned and compares their
    // sizes: 5,242,880 bytes for the large one and 4 for "RIFF".
    const sizes = await Promise.all([large, small].map(async ({ data }) => (await (await fetch(data)).blob()).size));
    const leaving = new AbortController();
    // Aborts from within the first progress report, so the upload is surely under way by then. The
    // result is an ordinary failed answer with an empty message, not an exception.
    const left = await uploadFile(file, '', { signal: leaving.signal, onProgress: () => leaving.abort() });
    const refused = await uploadFile(new File(['<script>'], 'page.html'));
    return { sizes, last: shares.at(-1), steps: shares.length, left, refused };
  });
  expect(told).toMatchObject({
    sizes: [5 * 1024 * 1024, 4],
    last: 1,
    left: { success: false, msg: '' },
    refused: { success: false, code: 1106, msg: expect.stringMatching(/\w/) },
  });
  // A single report of 1 at the end would satisfy `last`, so this asks for at least one more on
  // the way.
  expect(told.steps).toBeGreaterThan(1);
});

it('keeps nothing of an account that is gone', async () => {
  const traces = await page.evaluate(async () => {
    const { forgetUser, getChatSessionIdNew, MessageDB, Networking, setAIChatModel, userInfoManager } = rooms;
    userInfoManager.signIn((await Networking.freeLogin()).data);
    // The uid is taken before signing out, as it is needed afterwards to forget the account and to
    // search for what is left.
    const { uid } = userInfoManager.userInfoModel;
    getChatSessionIdNew('1001');
    setAIChatModel('1001', '2', 'Scene');
    await MessageDB.messages.putItem('1001', { messageId: 1, actId: '' });
    await Networking.getUserSetting();
    await new Promise(resolve => setTimeout(resolve, 300));
    // Collects localStorage names and values, addresses of cached answers, database names and
    // cookies, and keeps those containing the uid. A database name may be undefined, hence the
    // optional call.
    const find = async () => {
      const answers = await (await caches.open('melvo-answers')).keys();
      const databases = (await indexedDB.databases()).map(({ name }) => name);
      const kept = [
        ...Object.entries(localStorage).flat(),
        ...answers.map(({ url }) => url),
        ...databases,
        document.cookie,
      ];
      return kept.filter(trace => trace?.includes(uid));
    };
    // Proves that the search finds something while the account exists; without it, an empty result
    // afterwards would say nothing.
    const before = await find();
    userInfoManager.signOut();
    await forgetUser(uid);
    await new Promise(resolve => setTimeout(resolve, 300));
    return { before: before.length, after: await find() };
  });
  // At least five traces must be there beforehand, so that several kinds of storage are put to the
  // test.
  expect(traces.before).toBeGreaterThan(4);
  expect(traces.after).toEqual([]);
});
