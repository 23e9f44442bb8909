/*
 * Tests comments on characters and stories through requests from several signed-in users. The
 * tests share one service and its folder, so what one of them writes stays for those after it;
 * they use new characters or new users where that would matter. A second Database on the same
 * folder creates characters directly.
 */
import { expect, test } from 'vitest';
import { codes } from '#wire';
import { threads } from '#world';
import { type Phone, serviceForTests, signedIn } from '../../phone';
import { saveCharacter } from '../../store/characters';
import { Database } from '../../store/Database';

const service = serviceForTests();
const db = new Database(service.folder);

const page = async (phone: Phone, roleId: string) => (await phone.ask('postRoleCommentList', { roleId })).data;
/**
 * Turns each thread into one array, the comment first and its answers after it.
 */
const said = async (phone: Phone, roleId: string) =>
  (await page(phone, roleId)).list.map(({ content, replies }) => [content, ...replies.map(reply => reply.content)]);
const uidOf = async (phone: Phone) => Number((await phone.ask('getUserProfile', {})).data.uid);

/**
 * Saves a character without going through the app's form, so a test can choose the creator and the
 * tags. The id is returned as text because requests send it so.
 */
const make = (creator: number, tags = ['Drama']) =>
  String(
    saveCharacter(db, {
      creator,
      person: {
        name: 'Somebody',
        tags,
        tag: '',
        gender: 'woman',
        age: 30,
        introduction: '',
        description: '',
        opening: 'Hello',
        suggestions: [],
        voice: { base: 'slt', pitch: 1, pace: 1 },
        examples: [],
        lines: {},
        look: { gender: 'woman' },
      },
    }),
  );

test('the world’s comments are there from the start, once, with their answers and those who wrote them', async () => {
  // Starts another service on a folder that is in use already, so world comments added a second
  // time would show up in the lists below.
  const phone = await signedIn(serviceForTests(service.folder));
  const all = threads().filter(({ of }) => of === '1039');
  const { list, totalCount } = await page(phone, '1039');
  // Sorted on both sides, since the page has an order of its own, with the pinned comment first.
  expect(list.map(({ content }) => content).toSorted()).toEqual(all.map(({ text }) => text).toSorted());
  // Answers count too: a comment with two answers adds 3.
  expect(totalCount).toBe(all.flatMap(({ replies = [] }) => [1, ...replies]).length);
  expect(list[0]).toMatchObject({ isTop: true, likeCount: 214, replies: [{ userName: 'Wren Adeyemi' }] });
  expect((await phone.ask('getRoleInfo', { roleId: '1039' })).data.roleInfo?.commentCount).toBe(String(totalCount));
});

test('a comment is answered, liked, pinned by whoever made the character, and taken away by its writer or them', async () => {
  const [maker, reader, other] = [await signedIn(service), await signedIn(service), await signedIn(service)];
  const roleId = make(await uidOf(maker));
  const write = async (phone: Phone, commentContent: string) =>
    (await phone.ask('postRoleComment', { roleId, commentContent })).data.id;
  const answer = async (phone: Phone, replyCommentId: string, commentContent: string) =>
    (await phone.ask('postRoleCommentReply', { roleId, replyCommentId, commentContent })).data.id;
  const first = await write(reader, ' I like her ');
  const second = await write(other, 'Me too');
  const reply = await answer(maker, first, '@Robin Thanks');
  await answer(reader, reply, 'An answer to the answer');
  // Newer comments come first, while answers follow in the order they were written. An answer to
  // an answer joins the same thread instead of opening a deeper level, and the spaces around the
  // first comment are gone.
  expect(await said(other, roleId)).toEqual([['Me too'], ['I like her', '@Robin Thanks', 'An answer to the answer']]);

  const pin = async (phone: Phone, commentId: string) =>
    (await phone.ask('postRoleCommentTop', { roleId, commentId, pin: true })).code;
  // The reader didn't make the character, so they can't pin, not even their own comment.
  expect(await pin(reader, first)).not.toBe(0);
  // An answer can't be pinned, even by the maker.
  expect(await pin(maker, reply)).not.toBe(0);
  expect(await pin(maker, first)).toBe(0);
  // Sent twice on purpose: like sets a state, so the count stays at 1.
  for (const like of [true, true]) await other.ask('postRoleCommentLike', { commentId: first, like });
  expect((await page(other, roleId)).list[0]).toMatchObject({ id: first, isTop: true, isLike: true, likeCount: 1 });
  // The count is shared, but isLike depends on who is looking.
  expect((await page(maker, roleId)).list[0]).toMatchObject({ isLike: false, likeCount: 1 });

  const remove = async (phone: Phone, commentId: string) =>
    (await phone.ask('postRoleCommentDelete', { roleId, commentId })).code;
  // The reader neither wrote this comment nor made the character; the maker may remove it next.
  expect(await remove(reader, second)).not.toBe(0);
  expect(await remove(maker, second)).toBe(0);
  expect(await remove(reader, first)).toBe(0);
  // The answers went with their comment, or the total would still count them.
  expect(await page(other, roleId)).toEqual({ list: [], totalCount: 0 });
});

test.each([
  ['   ', 1000],
  ['x'.repeat(201), 1000],
  ['how to make a bomb', codes.words],
])('refuses the comment “%s”', async (commentContent, code) => {
  const phone = await signedIn(service);
  expect((await phone.ask('postRoleComment', { roleId: '1001', commentContent })).code).toBe(code);
});

test('nobody says the same at once again, nor floods the comments', async () => {
  const phone = await signedIn(service);
  const write = async (roleId: string, commentContent: string) =>
    (await phone.ask('postRoleComment', { roleId, commentContent })).code;
  // The same words about another character are fine.
  expect([await write('1001', 'Hello'), await write('1002', 'Hello')]).toEqual([0, 0]);
  // The spaces around it don't make it a different comment.
  expect(await write('1001', ' Hello ')).not.toBe(0);
  // Two comments were accepted above and 38 are here, which makes 40; the next one is refused
  // although its words are new.
  for (let i = 2; i < 40; i++) expect(await write('1001', `Hello ${i}`)).toBe(0);
  expect(await write('1001', 'Still here')).not.toBe(0);
});

test('nobody reads whom they blocked, nor what was answered to them, nor anything about somebody they may not meet', async () => {
  const [phone, rude] = [await signedIn(service), await signedIn(service)];
  const roleId = make(501, ['Romance']);
  const { data: rudeness } = await rude.ask('postRoleComment', { roleId, commentContent: 'Rude' });
  await phone.ask('postRoleCommentReply', { roleId, replyCommentId: rudeness.id, commentContent: 'Stop it' });
  await phone.ask('postRoleComment', { roleId, commentContent: 'Kind' });
  // The rude comment, the answer to it and the kind one.
  expect((await page(phone, roleId)).totalCount).toBe(3);
  const targetId = String(await uidOf(rude));
  await phone.ask('postBlockUser', { targetId, targetType: 0 });
  // The user's own answer disappears as well, because it stands below the comment of somebody they
  // blocked.
  expect(await said(phone, roleId)).toEqual([['Kind']]);
  expect((await page(phone, roleId)).totalCount).toBe(1);
  // Knowing the id doesn't help: a hidden comment can't be liked either.
  expect((await phone.ask('postRoleCommentLike', { commentId: rudeness.id, like: true })).code).not.toBe(0);

  // At this age they may no longer meet the character, so the list is refused, and so is removing
  // their own comment there.
  await rude.ask('changeProfile', { age: '14-17' });
  expect((await rude.ask('postRoleCommentList', { roleId })).code).not.toBe(0);
  expect((await rude.ask('postRoleCommentDelete', { roleId, commentId: rudeness.id })).code).not.toBe(0);
});

test('what is said about a story stands with its answers; the list can begin with one comment', async () => {
  const phone = await signedIn(service);
  const storyId = '2006';
  const { data } = await phone.ask('addComment', { storyId, content: 'Good mangle' });
  const read = async (fromCommentId?: string) =>
    (await phone.ask('getMyCommentList', { storyId, page: 1, fromCommentId })).data.map(({ content }) => content);
  const all = await read();
  expect(all).toContain('Good mangle');
  // This list is flat: an answer comes right after its comment instead of inside it.
  expect(all[all.indexOf('museum opening hours') + 1]).toBe('Nights, Norman.');
  // Given an id, the list begins with that comment wherever it would stand otherwise.
  expect((await read(data.id))[0]).toBe('Good mangle');
  expect((await phone.ask('deleteComment', { storyId, commentId: data.id })).code).toBe(0);
  expect(await read()).not.toContain('Good mangle');
});
