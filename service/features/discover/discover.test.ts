/*
 * Tests searching, rankings and collections from outside, by asking the service as a signed-in
 * phone, while characters, chats and stories are written straight into its database. Service,
 * database and phone are shared by the whole run, so whatever a test makes or changes is still
 * there for the next. That is why names such as Tamsin and Quillon belong to one test each, and
 * why a block on the shared creator has to be lifted again.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { stories } from '#world';
import { type Phone, serviceForTests, signedIn } from '../../phone';
import { createAccount } from '../../store/accounts';
import { saveCharacter } from '../../store/characters';
import { addMessage, openChat } from '../../store/chats';
import { Database } from '../../store/Database';
import { saveStory } from '../../store/stories';

const service = serviceForTests();
/**
 * Opened on the service's own folder, so what is written here is what the phone's questions find.
 */
const db = new Database(service.folder);
let phone: Phone;
beforeAll(async () => {
  phone = await signedIn(service);
});
// The ranking test moves the clock; without this, later tests would run in its next week.
afterEach(() => void vi.useRealTimers());

/**
 * Answers the new character's id. Unless told otherwise they are public, made by account 501 and
 * tagged Music, so a test names only what matters to it.
 */
const make = (name: string, introduction = '', tags = ['Music'], creator = 501, isPrivate = false) =>
  saveCharacter(db, {
    creator,
    isPrivate,
    person: {
      name,
      tags,
      introduction,
      tag: '',
      gender: 'woman',
      age: 30,
      description: '',
      opening: 'Hello',
      suggestions: [],
      voice: { base: 'slt', pitch: 1, pace: 1 },
      examples: [],
      lines: {},
      look: { gender: 'woman' },
    },
  });

/**
 * Joins the titles of all three lists, so a test needn't know which of them a category fills.
 */
async function find(keywords: string, category: 'role' | 'author' | 'book' | 'story' = 'role') {
  const { data } = await phone.ask('getSearchResultList', { keywords, category });
  return [...data.roleList, ...data.authorList, ...data.storyList].map(({ title }) => title);
}

// The first column only names the case. 'maern' has two letters swapped, 'ligthou' lacks an h and
// its end, '深夜ラジオ' lacks the の of the introduction, and '한겨' is '한결' before its last consonant is
// typed.
test.each([
  ['a name', 'Maren Holt', 'Maren Holt'],
  ['its end', 'olt', 'Maren Holt'],
  ['no blank', 'marenholt', 'Maren Holt'],
  ['letters changed about', 'maern', 'Maren Holt'],
  ['a letter missing, before the end', 'ligthou', 'Maren Holt'],
  ['words of the introduction', 'fox radio', 'Hana Sol'],
  ['words of which one is wrong', 'the radio of zanzibar', 'Hana Sol'],
  ['a whole wish', 'nice old man who likes books', 'Rowan Thorne'],
  ['no accents', 'zoe', 'Zoë Ångström'],
  ['accents of their own', 'ZÓE ANGSTROM', 'Zoë Ångström'],
  ['the middle of a text without blanks', 'のラジオ', '月野あかり'],
  ['one that lacks a letter', '深夜ラジオ', '月野あかり'],
  ['another way to write it', 'ツキノ アカリ', 'つきのあかり'],
  ['half a syllable', '한겨', '한결'],
  ['an article', 'قمر', 'القمر الصغير'],
])('finds a character by %s', async (_, typed, name) => {
  // This runs for each of the 15 rows, so the same five people pile up. Only the first title is
  // compared, which copies of the same name don't disturb.
  make('Zoë Ångström');
  make('月野あかり', '誰もいない駅で深夜のラジオを流している。');
  make('つきのあかり');
  make('한결');
  make('القمر الصغير');
  expect((await find(typed))[0]).toBe(name);
});

test('finds by topics in every language, authors by their name, what one can read by title and people', async () => {
  // One topic in three languages has to lead to the same character.
  for (const word of ['mystery', 'misterio', 'ミステリー']) expect(await find(word)).toContain('Idris Marlow');
  expect(await find('funny')).toContain('Anouk Delacroix');
  expect(await find('ossian', 'author')).toEqual(['Ossian Bright']);
  expect((await find('salt', 'book'))[0]).toBe('It Needed Salt');
  expect(await find('ezra monday', 'book')).toEqual(['Ting']);
  const work = { ...stories()[0]!, title: 'The Umbrella Court', cast: ['1001'] };
  saveStory(db, { creator: 501, category: 'Drama', work });
  // Its title would match 'umbrella' as well, so its absence below shows that private stories stay
  // out.
  saveStory(db, { creator: 501, category: 'Drama', work: { ...work, title: 'Umbrellas, secretly' }, isPrivate: true });
  expect(await find('umbrella', 'story')).toEqual(['The Umbrella Court']);
  // Signs alone leave no word to search for, and must give an empty list, not an error.
  expect(await find('")(*^ -')).toEqual([]);
  expect(await find('xyzzy')).toEqual([]);
});

test('brings the best first and nothing twice, page by page', async () => {
  // Has the name only in the introduction, and so belongs behind everybody who is called Tamsin.
  make('Somebody else', 'A friend of Tamsin');
  // Made before the twelve others, so it can't come first for being new; the one message written
  // to it has to do that.
  const loved = make('Tamsin Brook');
  for (let i = 0; i < 12; i++) make(`Tamsin ${'abcdefghijkl'[i]}`);
  const { data } = await phone.ask('getUserProfile', {});
  addMessage(db, openChat(db, Number(data.uid), loved, ''), { text: 'Hi', byUser: true });
  const first = await find('tamsin');
  const { roleList } = (await phone.ask('getSearchResultList', { keywords: 'tamsin', category: 'role', page: 2 })).data;
  const all = [...first, ...roleList.map(({ title }) => title)];
  // 12 + 2 people make 14 different titles. If page 2 repeated somebody in place of another, the
  // Set would be smaller.
  expect([all[0], all.at(-1), new Set(all).size]).toEqual(['Tamsin Brook', 'Somebody else', 14]);
});

test('what is private, blocked, gone or for adults turns up nowhere', async () => {
  const ids = {
    open: make('Quillon Open'),
    hidden: make('Quillon Hidden', '', ['Music'], 501, true),
    adult: make('Quillon Adult', '', ['Music', 'Romance']),
    blocked: make('Quillon Blocked'),
    gone: make('Quillon Gone'),
  };
  const creator = createAccount(db, { alias: 'Quillon Maker', register_type: 'free' }).uid;
  const theirs = make('Quillon Romance', '', ['Romance'], creator);
  const chat = createAccount(db, { alias: 'Talker', register_type: 'free' }).uid;
  // Enough talk to put every one of them into the ranking, so that whoever is missing there was
  // left out for another reason.
  for (const id of [...Object.values(ids), theirs])
    for (let i = 0; i < 500; i++) addMessage(db, openChat(db, chat, id, ''), { text: 'Hi', byUser: true });
  // Deleted only after the talks were counted, so the ranking meets an id without a character.
  db.run('DELETE FROM all_characters WHERE id = ?', ids.gone);
  await phone.ask('postBlockUser', { targetId: String(ids.blocked), targetType: 1 });

  // Three sorted lists of names: from the search, this week's ranking and the newest. Other tests'
  // people are filtered out.
  const seen = async () => {
    const ranked = (await phone.ask('getHomeThisWeekRank', {})).data.rankingList;
    const newest = (await phone.ask('getHomeNewRank', {})).data;
    const places = [await find('quillon'), ...[ranked, newest].map(rows => rows.map(({ name }) => name))];
    return places.map(names => names.filter(name => name.startsWith('Quillon')).sort());
  };
  const everywhere = (...names: string[]) => Array(3).fill(names.map(name => `Quillon ${name}`));
  expect(await seen()).toEqual(everywhere('Adult', 'Open', 'Romance'));
  expect(await find('quillon', 'author')).toEqual(['Quillon Maker']);
  // For a minor both characters tagged Romance disappear, and so does the author whose only
  // character is one of them.
  await phone.ask('changeProfile', { age: '14-17' });
  expect(await seen()).toEqual(everywhere('Open'));
  expect(await find('quillon', 'author')).toEqual([]);
  expect(await find('bernard', 'book')).toEqual([]);
  await phone.ask('changeProfile', { age: '18-25' });
  // Type 0 blocks an account, where type 1 above blocked a character. Everybody made by 501 goes,
  // and only the other creator's Romance is left.
  await phone.ask('postBlockUser', { targetId: '501', targetType: 0 });
  expect(await seen()).toEqual(everywhere('Romance'));
  expect(await find('fresh pear', 'book')).not.toContain('One Fresh Pear');
  await phone.ask('postUnBlockUser', { targetId: '501' });
});

test('who writes moves this week’s ranking, one alone only a little; it ends on Monday and then is last week’s', async () => {
  // The place counts from 0, so a smaller number is a better one. Character 1023 has to be in the
  // list, or reading the count fails.
  const talks = async (week: 'getHomeThisWeekRank' | 'getHomeLastWeekRank') => {
    const { rankingList, timeRemaining } = (await phone.ask(week, {})).data;
    const at = rankingList.findIndex(({ id }) => id === '1023');
    return { at, count: rankingList[at]!.chatRoundCount, timeRemaining };
  };
  const before = await talks('getHomeThisWeekRank');
  for (const alias of ['Robin', 'Wren', 'Jay', 'Lark', 'Finch']) {
    const chat = openChat(db, createAccount(db, { alias, register_type: 'free' }).uid, 1023, '');
    for (let i = 0; i < 200; i++) addMessage(db, chat, { text: 'Hi', byUser: true });
    addMessage(db, chat, { text: 'Hello' });
  }
  const after = await talks('getHomeThisWeekRank');
  // Each of the five wrote 200 messages, but adds only 20 to the count: 100 in all, not 1000.
  expect(after.count).toBe(before.count + 5 * 20);
  expect(after.at).toBeLessThan(before.at);

  // Only Date is replaced, so the timers that requests may wait for go on running. The remaining
  // seconds are rounded up, which lands on the week's end or less than a second after it.
  vi.useFakeTimers({ now: Date.now() + after.timeRemaining * 1000, toFake: ['Date'] });
  // Eight hours added and then printed as UTC show the time at UTC+8, where the week turns. The
  // last digit of the seconds is left open for the time that the test itself takes.
  expect(new Date(Date.now() + 8 * 3_600_000).toUTCString()).toMatch(/^Mon.* 00:00:0/);
  expect((await talks('getHomeLastWeekRank')).count).toBe(after.count);
  // Less than the five alone had added, so their talks haven't come along into the new week.
  expect((await talks('getHomeThisWeekRank')).count).toBeLessThan(100);
  expect((await talks('getHomeThisWeekRank')).timeRemaining).toBeGreaterThan(6 * 86_400);
});

test('remembers what was searched for, not each letter of it', async () => {
  // Somebody new, whose list doesn't yet hold searches from the tests above.
  const searcher = await signedIn(service);
  const type = (keywords: string) => searcher.ask('getSearchResultList', { keywords, category: 'role' });
  const { title, list } = (await searcher.ask('getSearchInit', {})).data.keywords;
  expect([title, list]).toEqual(['What are you looking for?', expect.arrayContaining(['Music'])]);
  for (const typed of ['f', 'fe', 'fer', 'ferr', 'ferry', 'ferr', 'f', 'moon']) await type(typed);
  // The steps towards 'ferry' and back from it leave one entry, the latest search comes first, and
  // then follows what headed the list before.
  expect((await searcher.ask('getSearchInit', {})).data.keywords.list.slice(0, 3)).toEqual(['moon', 'ferry', list[0]]);
});

test('a novel’s collection begins with its own people', async () => {
  const { characters } = (await phone.ask('getCollectionDetail', { bookId: '3003' })).data;
  expect(characters[0]!.nickname).toBe('Ezra Monday');
  expect(characters.length).toBeGreaterThan(2);
  expect((await phone.ask('getCollectionDetail', { bookId: '7' })).msg).toBe('This collection isn’t here any more');
});
