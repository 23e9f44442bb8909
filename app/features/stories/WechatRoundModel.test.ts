/*
 * Plays whole stories through WechatRoundModel against a service for tests, as a reader would:
 * open, tap, answer, close. What the service and localStorage remember lasts from one test to the
 * next, so the tests read different stories, and where one story is read repeatedly its progress
 * is cleared in between. Single calls are replaced only to play a lost network or a story with
 * another end.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { nav } from '#/nav';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { serviceForTests } from '#service/phone';
import { codes, targetTypes } from '#wire';
import { Networking } from './calls';
import { isChoice } from './RoundBusinessModel';
import { WechatRoundModel } from './WechatRoundModel';

const LADDER = '2003';
/**
 * What a call gives without a network. On this code StoryProgress stops telling and keeps its
 * rounds for later.
 */
const lost = { success: false, fromCache: false, code: codes.unreachable, msg: '', data: {} as never };

// The connection comes first, since the login already goes through it.
beforeAll(async () => {
  connectTo(serviceForTests());
  userInfoManager.signIn((await Networking.freeLogin()).data);
});
afterAll(() => {
  userInfoManager.signOut();
  localStorage.clear();
});

/**
 * Creating the model starts the opening. Waiting for either outcome lets tests of failure use this
 * as well.
 */
async function opened(id = LADDER) {
  const story = new WechatRoundModel({ id });
  await vi.waitFor(() => expect(story.isReady || story.hasFailed).toBe(true));
  return story;
}

/**
 * A round together with its answer, so two readings are equal only if the choices are, too: round
 * 12 answered with “Go” gives “12Go”.
 */
const read = (story: WechatRoundModel) => story.itemList.map(({ round, chosen = '' }) => round.indexId + chosen);
/** One step of the reader. Gives what they were asked, if they had to answer. */
function step(story: WechatRoundModel) {
  // False means the story waits for an answer. The last one offered is taken, and the round that
  // asked is given back.
  if (!story.tapNextRound()) {
    const asked = story.currentItem!.round.indexId;
    story.say(story.freelyChatItemList.at(-1)!);
    return [asked];
  }
  return [];
}
function readUntil(story: WechatRoundModel, isThere: () => boolean) {
  const asked = [];
  // The bound keeps a story that never gets there from looping forever; the check after it then
  // fails the test.
  for (let i = 0; i < 999 && !isThere(); i++) asked.push(...step(story));
  expect(isThere()).toBe(true);
  return asked;
}

it('goes on where it was left, on this phone and on another, and asks nothing twice, up to its end', async () => {
  // Nothing reaches the service during the first reading, so what comes back afterwards can only
  // be from this phone.
  const line = vi.spyOn(Networking, 'postCurrentProgress').mockResolvedValue(lost);
  const first = await opened();
  const asked = readUntil(first, () => first.itemList.some(({ chosen }) => chosen));
  // The phone dies right after the answer, and the service has heard nothing yet.
  const before = read(first);
  first.close();
  line.mockRestore();
  const again = await opened();
  // Only the beginning is compared, because the reopened story may already have gone on by itself.
  expect(read(again).slice(0, before.length)).toEqual(before);
  asked.push(...readUntil(again, () => again.itemList.length > 30));
  // Held, so that no round is added while the service catches up with the list taken next.
  again.hold(true);
  const later = read(again);
  const told = async () => (await Networking.getReadHistory({ storyId: LADDER })).data.length;
  // Rounds are told one after the other, which for more than thirty may take longer than the usual
  // wait.
  await vi.waitFor(async () => expect(await told()).toBe(later.length), 10_000);
  again.close();

  // Without these keys this is like another phone: the reader is still signed in, but the progress
  // must come from the service.
  for (const key of Object.keys(localStorage)) if (key.includes('story_')) localStorage.removeItem(key);
  const elsewhere = await opened();
  expect(read(elsewhere)).toEqual(later);
  asked.push(...readUntil(elsewhere, () => elsewhere.isFinished));
  // The questions of all three readings were gathered in one list; a set of the same size proves
  // that none came twice.
  expect(new Set(asked).size).toBe(asked.length);
  expect(elsewhere.currentItem!.round.wechatDetails.endTitle).not.toBe('');

  await elsewhere.redoProgress();
  expect([elsewhere.itemList.length, elsewhere.isFinished]).toEqual([0, false]);
  elsewhere.close();
});

it.each(['null', 'nowhere', ''])('ends where what follows is “%s”', async targetId => {
  const { data, ...answer } = await Networking.getRoundData({ storyId: '2001' });
  // Three rounds are kept, and the third leads to the given target: a word, an unknown name or
  // nothing. None of them names a round, so each must be an end.
  const details = data.details.slice(0, 3).map((round, i) => (i < 2 ? round : { ...round, targetId }));
  vi.spyOn(Networking, 'getRoundData').mockResolvedValueOnce({ ...answer, data: { ...data, details } });
  const story = await opened('2001');
  readUntil(story, () => story.isFinished);
  expect(story.itemList.length).toBeLessThan(4);
  // The three cases read the same story; without this the next would open with the progress of the
  // one before.
  await story.redoProgress();
  story.close();
});

it('says why it can’t be read, or can be asked for again', async () => {
  // Only the first call is lost, so open can succeed when it is called again below. An empty
  // refusal tells this failure from one with a reason.
  vi.spyOn(Networking, 'getStoryDetail').mockResolvedValueOnce(lost);
  const story = await opened('2002');
  expect([story.hasFailed, story.refusal]).toEqual([true, '']);
  await story.open();
  expect([story.hasFailed, story.isReady]).toEqual([false, true]);
  story.close();

  // A blocked story is refused by the service itself, and its reason is what the reader gets.
  await Networking.postBlockUser({ targetId: '2004', targetType: targetTypes.story });
  const gone = await opened('2004');
  expect(gone.refusal).toBe('This story isn’t here any more');
  gone.close();
});

it('waits while its reader talks with somebody, and then goes on', async () => {
  const story = await opened('2005');
  // Stops where somebody is there to talk with and the story would go on by itself; if it waited
  // for an answer, standing still would prove nothing.
  readUntil(story, () => story.chatCharacterList.length > 0 && !story.isMyTurn && !isChoice(story.currentItem!.round));
  const count = story.itemList.length;
  vi.useFakeTimers();
  story.hold(true);
  story.startTalk();
  expect(story.talk?.who).toBe(story.chatCharacterList[0]);
  // A whole minute passes during the talk, and not one round may be added.
  vi.advanceTimersByTime(60_000);
  expect(story.itemList).toHaveLength(count);
  story.endTalk();
  story.hold(false);
  vi.advanceTimersByTime(60_000);
  // Either is right, as the story may come to a question before it adds a round.
  expect(story.itemList.length > count || story.isMyTurn).toBe(true);
  vi.useRealTimers();
  story.close();
});

it('offers others to whoever leaves their first reading, then asks how they like the app, and lets them go', async () => {
  const offer = vi.spyOn(Networking, 'postBackRecommendStories');
  const story = await opened('2006');
  readUntil(story, () => story.itemList.length > 1);
  // The offer is fetched while the story is read, before anybody leaves. The spy lets the call
  // through, so its result is the real answer.
  await vi.waitFor(() => expect(offer).toHaveBeenCalled());
  const { data } = await offer.mock.results[0]!.value;
  expect(data.map(({ objectId }: { objectId: string }) => objectId)).not.toContain('2006');
  // The first two attempts to leave are held back, by the other stories and then by the question
  // about the app; the third goes through.
  expect([1, 2, 3].map(() => story.staysOnLeaving())).toEqual([true, true, false]);
  // Closes what those attempts opened.
  nav.closeAll();
  story.close();
});
