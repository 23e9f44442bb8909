/*
 * Writes characters straight into the database of a test service, then asks for them as a phone
 * would, so that the rules are tested through the endpoints. All tests share that service and
 * database, and what one writes is there for the next; each signs in a phone of its own.
 */
import { expect, test } from 'vitest';
import { type Phone, serviceForTests, signedIn } from '../phone';
import { createAccount } from './accounts';
import { type Profile, saveCharacter } from './characters';
import { addMessage, openChat } from './chats';
import { Database } from './Database';

const service = serviceForTests();
const db = new Database(service.folder);
const member = (alias: string) => createAccount(db, { alias, register_type: 'free' }).uid;

/**
 * Only name and tags vary. The photo is the path that the picture test expects to find again, with
 * the host before it.
 */
const person = (name: string, tags = ['Drama']): Profile => ({
  name,
  tags,
  tag: '',
  gender: 'woman',
  age: 30,
  introduction: '',
  description: 'A violinist',
  opening: 'Hello',
  suggestions: [],
  voice: { base: 'slt', pitch: 1, pace: 1 },
  examples: [],
  lines: {},
  look: { gender: 'woman', photo: '/media/uploads/a/b.png' },
});

/** Where somebody meets a character: each place on its own shows whether they do. */
const places = {
  feed: async (phone: Phone, { tab }: { tab: number }) =>
    (await phone.ask('getHomeList', { taleType: tab, page: 1 })).data.list.map(({ title }) => title),
  // A refused character leaves `roleInfo` undefined, so the list holds no name and the place
  // counts as not met.
  chat: async (phone: Phone, { id }: { id: number }) => [
    (await phone.ask('getRoleInfo', { roleId: String(id) })).data.roleInfo?.nickname,
  ],
  messages: async (phone: Phone) =>
    (await phone.ask('chatRoleHistoryList', { mayNotify: false })).data.chatRoleList.map(({ name }) => name),
  follows: async (phone: Phone) => (await phone.ask('getFollowList', { targetType: 1 })).data.map(({ name }) => name),
};
type Place = keyof typeof places;

test('nobody meets what is for adults, private or blocked; blocking works at once and can be undone', async () => {
  const phone = await signedIn(service);
  const uid = Number((await phone.ask('getUserProfile', {})).data.uid);
  const creator = member('A creator');
  // Nothing but its tags marks the first one as for adults. Hidden and Own differ only in who made
  // them.
  const [adult, hidden, own, open] = [
    saveCharacter(db, { creator, person: person('Adult', ['Science fiction', 'Romance']) }),
    saveCharacter(db, { creator, person: person('Hidden', ['Music']), isPrivate: true }),
    saveCharacter(db, { creator: uid, person: person('Own', ['Music']), isPrivate: true }),
    saveCharacter(db, { creator, person: person('Open', ['Music']) }),
  ];
  // Even Hidden gets a chat and a follow, written past the endpoints. Where it is missing later,
  // the rule has hidden it and not a lack of rows.
  for (const id of [adult, hidden, own, open]) {
    addMessage(db, openChat(db, uid, id, ''), { text: 'Hi', byUser: true });
    db.run(`INSERT INTO follows VALUES (?, 'character', ?, 1)`, uid, id);
  }
  // Gives the places in the order of `places`, which the expected lists must keep. Ids of tabs
  // count from 1, so 11 is Science fiction and 12 is Music; Adult and Open have the same maker and
  // would compete for one place on a shared tab.
  const met = async (name: string, id: number) => {
    const seen: Place[] = [];
    // A page of the feed shows one character of a maker.
    const tab = name === 'Adult' ? 11 : 12;
    for (const place of Object.keys(places) as Place[])
      if ((await places[place](phone, { id, tab })).includes(name)) seen.push(place);
    return seen;
  };
  const everywhere = ['feed', 'chat', 'messages', 'follows'];
  expect(await met('Adult', adult)).toEqual(everywhere);
  expect(await met('Hidden', hidden)).toEqual([]);
  // The feed leaves out private characters even for their maker.
  expect(await met('Own', own)).toEqual(['chat', 'messages', 'follows']);
  expect(await met('Open', open)).toEqual(everywhere);

  // This is the youngest age range, the only one that `isMinor` knows. It has to be set back
  // below, as the loop expects Adult to be met again.
  await phone.ask('changeProfile', { age: '14-17' });
  expect(await met('Adult', adult)).toEqual([]);
  expect((await phone.ask('getRoleInfo', { roleId: String(adult) })).msg).toBe('This character is for adults only');
  await phone.ask('changeProfile', { age: '18-25' });

  // Type 1 blocks one character, type 0 an account with all that it made. So Adult stays
  // everywhere in the first round and vanishes in the second.
  for (const [targetType, target, name] of [
    [1, open, 'Open'],
    [0, creator, 'A creator'],
  ] as const) {
    const targetId = String(target);
    expect((await phone.ask('postBlockUser', { targetId, targetType })).code).toBe(0);
    expect(await met('Open', open)).toEqual([]);
    expect(await met('Adult', adult)).toEqual(targetType ? everywhere : []);
    const { data } = await phone.ask('getBlockUserList', { targetType });
    // What is blocked must still be listed here, or nobody could undo it.
    expect(data).toEqual([{ id: targetId, name, picture: expect.any(String) }]);
    // No type is sent: the id is enough, because accounts, characters and stories never share a
    // number.
    await phone.ask('postUnBlockUser', { targetId });
    expect(await met('Open', open)).toEqual(everywhere);
  }
  expect((await phone.ask('postBlockUser', { targetId: String(uid), targetType: 0 })).code).not.toBe(0);
});

test('an uploaded picture shows a user’s own character everywhere', async () => {
  const phone = await signedIn(service);
  const id = saveCharacter(db, { creator: member('Ada'), person: person('Vera') });
  const { roleInfo } = (await phone.ask('getRoleInfo', { roleId: String(id) })).data;
  const picture = 'http://localhost/media/uploads/a/b.png';
  expect(roleInfo).toMatchObject({ nickname: 'Vera', avatar: picture, chatBackground: picture, authorName: 'Ada' });
});

// One maker has 5000 characters with 2000 letters of description each, so a feed that read them
// all would show it in its time.
test('a page of the feed costs as much as it shows, however many there are', async () => {
  const creator = member('Bo');
  db.together(() => {
    for (let i = 0; i < 5000; i++)
      saveCharacter(db, { creator, person: { ...person(`Nr. ${i}`), description: 'x'.repeat(2000) } });
  });
  const phone = await signedIn(service);
  // These are Romance, Adventure and Drama; `person` tags all 5000 with Drama.
  await phone.ask('changeProfile', { tagIds: '2,6,10' });
  // The best of ten runs counts, so that a slow first one or a pause of the machine doesn't fail
  // the test.
  let best = Number.POSITIVE_INFINITY;
  for (let i = 0; i < 10; i++) {
    const start = performance.now();
    await phone.ask('getHomeList', { taleType: 1, page: 1 });
    best = Math.min(best, performance.now() - start);
  }
  // Reading them all takes more than 100 ms.
  expect(best).toBeLessThan(25);
});
