/*
 * Tests the comments of a character against a service made for tests, from the model down to the
 * calls. Each test signs in anew, opens a `CharacterComments` and looks at its list, its draft and
 * the notices. `isOffline` makes every request fail, to see what stays when the service can't be
 * reached.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { notices } from '#/kit/notices/notices';
import { Networking } from '#/net';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { CharacterComments } from './CharacterComments';

const somebody = { id: '1039', name: 'Amos Whitlock' };
/**
 * One service serves all tests here, so a test compares with what it found at its start and not
 * with fixed numbers.
 */
const service = serviceForTests();
let isOffline = false;

beforeEach(async () => {
  connectTo({
    async fetch(request) {
      if (isOffline) throw new TypeError('offline');
      return service.fetch(request);
    },
  });
  // The same call twice in a moment is called off.
  await vi.waitFor(async () => {
    const { success, data } = await Networking.freeLogin();
    expect(success).toBe(true);
    userInfoManager.signIn(data);
  });
  // The notices are shared too: they are emptied so that a length of 1 counts only what this test
  // caused.
  notices.shown = [];
});
afterEach(() => {
  // Needed because a test may end offline, and the next sign-in would then fail.
  isOffline = false;
  userInfoManager.signOut();
});

async function open() {
  const comments = new CharacterComments(somebody);
  await comments.list.refresh();
  return comments;
}
/**
 * Only the comments themselves, without their answers.
 */
const words = ({ list }: CharacterComments) => list.items.map(({ content }) => content);

it('keeps what was written until the service has it, also when its page is closed, and then shows it', async () => {
  const comments = await open();
  const count = comments.total;
  comments.draft.text = ' He knocks back ';
  isOffline = true;
  await comments.send();
  expect(notices.shown).toHaveLength(1);
  expect(words(comments)).not.toContain('He knocks back');
  comments.close();

  isOffline = false;
  const again = await open();
  expect(again.draft.text).toBe(' He knocks back ');
  // `send()` is repeated until it gets through. A failed one leaves the text and the expectation
  // throws; a successful one empties it and ends the waiting, so the comment is added once.
  await vi.waitFor(async () => {
    await again.send();
    expect(again.draft.text).toBe('');
  });
  // The place is 1 and not 0 because a new comment goes behind the pinned ones. The spaces around
  // the text are gone, as `send()` trims it.
  expect([words(again)[1], again.total]).toEqual(['He knocks back', count + 1]);
  expect(words(await open())[1]).toBe('He knocks back');
});

it('a first page that left before the comment was sent doesn’t hide it', async () => {
  // The refresh is deliberately not awaited, so that the comment is sent while the first page is
  // on its way. Waiting for more than 3 comments below makes sure that the page has arrived and
  // the new comment isn't just alone in the list.
  const comments = new CharacterComments(somebody);
  const loading = comments.list.refresh();
  comments.draft.text = 'Here already';
  await Promise.all([loading, comments.send()]);
  await vi.waitFor(() => expect(words(comments).length).toBeGreaterThan(3));
  expect(words(comments)).toContain('Here already');
});

it('answers as long as the name stands in the text, below the comment that began it', async () => {
  const comments = await open();
  const [first] = comments.list.items;
  const [answer] = first!.replies!;
  comments.draft.text = 'So do I';
  // Two answers are begun in a row: the second name has to replace the first and not stand beside
  // it.
  comments.reply(first!);
  comments.reply(answer!);
  expect(comments.draft.text).toBe(`@${answer!.userName} So do I`);
  await comments.send();
  // The comment answers an answer, yet gets the id of `first` as its parent, since answers are
  // only one level deep.
  expect(comments.list.items[0]!.replies!.at(-1)).toMatchObject({ parentId: first!.id });

  // Here the name is missing from the text when it is sent, so the comment goes to the list itself
  // and not below `first`.
  comments.reply(first!);
  comments.draft.text = 'Nobody in particular';
  await comments.send();
  expect(words(comments)).toContain('Nobody in particular');
  await comments.remove(comments.list.items[0]!.replies!.at(-1)!);
  // `first` is still the object from before sending, because the list replaces a changed comment
  // with a copy. Its replies therefore give the old number.
  expect(comments.list.items[0]!.replies).toHaveLength(first!.replies!.length);
});

it('a like shows at once, counts once, and is taken back when the service can’t be asked', async () => {
  const comments = await open();
  const [liked] = comments.list.items;
  const before = comments.likeCount(liked!);
  const asked = comments.like(liked!);
  // Checked before the call is awaited: the like has to show without the service's answer.
  expect(comments.likeCount(liked!)).toBe(before + 1);
  await asked;
  const again = await open();
  // A fresh list brings the like from the service while the user's mark is still there. If it says
  // 8 with `isLike`, the sum is 8 + 1 - 1, so the like isn't counted twice.
  expect([again.isLiked(again.list.items[0]!), again.likeCount(again.list.items[0]!)]).toEqual([true, before + 1]);

  // A second tap would take the like back; as the service can't be reached, it has to stay, with
  // one notice.
  isOffline = true;
  await again.like(again.list.items[0]!);
  expect(again.isLiked(again.list.items[0]!)).toBe(true);
  expect(notices.shown).toHaveLength(1);
});

it('says why nobody can talk about somebody who isn’t there', async () => {
  const { list } = new CharacterComments({ id: '2001' });
  await list.refresh();
  // The reason comes from the service and ends up in the list, where a page can show it.
  expect([list.state, list.refusal]).toEqual(['failed', 'This character isn’t here any more']);
});
