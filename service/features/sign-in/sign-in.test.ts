/*
 * Tests how accounts are opened, joined and left, with phones that talk to one service shared by
 * all tests. Identities come from the service's own account page, which `choose` fills in as a
 * visitor would, so the tokens in these tests are really signed. Several tests use a second phone
 * with the same installation to see which account the service still knows for it.
 */
import { expect, test, vi } from 'vitest';
import { Phone, serviceForTests, signedIn } from '../../phone';

const service = serviceForTests();

/** Goes through the account page as its visitor does. */
async function choose(name: string, email: string) {
  const page = 'http://localhost/account/choose?redirect=/sign-in';
  const body = new URLSearchParams({ name, email });
  // The page answers with a redirect whose fields stand in the fragment; slice(1) drops the "#" so
  // that they can be read like a query.
  const answer = await service.fetch(new Request(page, { method: 'POST', body }));
  return Object.fromEntries(new URLSearchParams(new URL(answer.headers.get('location')!).hash.slice(1)));
}
const google = async (name: string, email = `${name}@example.com`) =>
  ({ loginType: 'google', idToken: (await choose(name, email)).idToken }) as const;

const chat = { roleId: '1005', page: 1 };
/**
 * Writes to the same character whose history `chat` asks for.
 */
const say = (phone: Phone) =>
  phone.ask('aiChat', { characterId: '1005', sessionId: 's', modelId: '', message: 'Hello' });

test('an installation finds its account again, and another one gets another', async () => {
  const phone = new Phone(service);
  const first = await phone.signIn();
  expect(first).toMatchObject({ registerType: 'free', gender: '0', diamondsBalance: 500 });
  // A new Phone with the old installation has no key yet, so only the installation can lead it to
  // the account.
  expect((await new Phone(service, phone.installation).signIn()).uid).toBe(first.uid);
  expect((await new Phone(service).signIn()).uid).not.toBe(first.uid);
});

test('Google opens an account by the signed token only', async () => {
  const phone = new Phone(service);
  const { idToken } = await google('Ada Wilhelmina of Lovelace and Elsewhere', 'Ada@example.com');
  // The email beside the token is spelled with a small "a" on purpose: the account must take the
  // one inside the token, with its capital.
  const login = (idToken: string) => phone.ask('login', { loginType: 'google', email: 'ada@example.com', idToken });
  const { data } = await login(idToken!);
  // As long as a name may be here.
  expect(data).toMatchObject({ alias: 'Ada Wilhelmina of Lovelac', email: 'Ada@example.com' });
  expect((await login(idToken!)).data.uid).toBe(data.uid);

  const [head, , signature] = idToken!.split('.');
  // The claims are swapped while head and signature stay real, so the token looks complete and
  // only checking the signature can tell. The padding goes because the parts of such a token have
  // none.
  const forged = btoa(JSON.stringify({ iss: 'melvo-accounts', aud: 'melvo-app', sub: '1' })).replace(/=+$/, '');
  for (const bad of ['', 'a.b.c', `${head}.${forged}.${signature}`]) expect((await login(bad)).code).not.toBe(0);
  // Eleven minutes later the token must have run out. Only Date is faked, so timers that the
  // service waits for still run.
  vi.useFakeTimers({ now: Date.now() + 11 * 60_000, toFake: ['Date'] });
  expect((await login(idToken!)).code).not.toBe(0);
  vi.useRealTimers();
});

test('the account page sends nobody away from Melvo', async () => {
  const body = new URLSearchParams({ name: 'Ada', email: 'ada@example.com' });
  // The second address starts with a slash like a path on this host, but a browser reads it as
  // another host.
  for (const redirect of ['https://elsewhere.example/', '//elsewhere.example/']) {
    const page = `http://localhost/account/choose?${new URLSearchParams({ redirect })}`;
    expect((await service.fetch(new Request(page, { method: 'POST', body }))).status).toBe(400);
  }
});

// The name ends up in a script of the page, where a closing tag would end the script early.
// Without a redirect the page hands the token over by postMessage instead of by a location.
test('a name can’t leave its place in the account page', async () => {
  const body = new URLSearchParams({ name: '</script><b>', email: 'x@example.com' });
  const answer = await service.fetch(new Request('http://localhost/account/choose', { method: 'POST', body }));
  const page = await answer.text();
  expect(page).toContain('postMessage({"type":"google","idToken":"');
  expect(page).not.toContain('</script><b>');
});

test('binding keeps the chosen account with its chats and deletes the other', async () => {
  const phone = new Phone(service);
  const device = await phone.signIn();
  await say(phone);
  const identity = await google('Bo');
  // Nobody has this identity yet, so there is no other account to choose.
  expect((await phone.ask('freeLoginValid', identity)).data.info).toBeUndefined();
  const bound = await phone.ask('freeLoginBindAndLogin', { ...identity, finalUid: device.uid });
  expect(bound.data).toMatchObject({ uid: device.uid, isBindSuccess: true });
  // Binding opens a new session, and the phone goes on with its key.
  phone.key = bound.data.apikey;
  // Two messages: the 'Hello' and its answer.
  expect((await phone.ask('getAiChatHistoryList', chat)).data.messageList).toHaveLength(2);

  const other = new Phone(service);
  const { uid } = await other.signIn();
  expect((await other.ask('freeLoginValid', identity)).data.info?.uid).toBe(device.uid);
  // 501 is neither the account in use nor the identity's, so it can't be the one to keep.
  expect((await other.ask('freeLoginBindAndLogin', { ...identity, finalUid: '501' })).code).not.toBe(0);
  // The first answer may have been lost.
  for (const _ of ['once', 'again'])
    expect((await other.ask('freeLoginBindAndLogin', { ...identity, finalUid: device.uid })).data.uid).toBe(device.uid);
  expect((await other.ask('getUserProfile', {})).code).toBe(1002);
  // The installation went with the deleted account, so the phone gets a new one.
  expect((await new Phone(service, other.installation).signIn()).uid).not.toBe(uid);
});

test('after signing out or deleting the account its key opens nothing', async () => {
  // The old key must get the same code, 1002, after either way of leaving.
  for (const leave of ['logout', 'deleteAccount'] as const) {
    const phone = await signedIn(service);
    expect((await phone.ask(leave, {})).code).toBe(0);
    expect((await phone.ask('getUserProfile', {})).code).toBe(1002);
  }
});
