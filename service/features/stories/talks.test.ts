// @vitest-environment node
import { expect, test, vi } from 'vitest';
import { targetTypes } from '#wire';
import { stories } from '#world';
import { startRunner } from '../../model/testRunner';
import { type Phone, serviceForTests, signedIn } from '../../phone';

const service = serviceForTests();
const tale = stories().find(({ id }) => id === '2003')!;
const storyId = tale.id;
const SUNNIVA = tale.cast.find(({ name }) => name === 'Sunniva Dahl')!.id;
const CASPAR = tale.cast.find(({ name }) => name === 'Caspar Toll')!.id;

/** Reads up to a round and talks there with somebody. */
async function say(phone: Phone, message: string, indexId = '8', characterId = SUNNIVA) {
  // The round is read first, so it stands in the reader's history before anybody is asked about
  // it.
  await phone.ask('postCurrentProgress', { storyId, turnId: indexId, indexId });
  return phone.ask('postFreeChat', { storyId, indexId, characterId, sessionId: 's', message });
}
/**
 * A round where nothing was said is missing from the list, which gives an empty array here.
 */
const linesAt = async (phone: Phone, indexId: string) =>
  (await phone.ask('getFreeChatList', { storyId })).data.list[indexId]?.chatRecord.map(({ message }) => message) ?? [];

/**
 * Asks by the streaming route, whose parameters are written with underscores. Waiting for the
 * whole text lets the stream run to its end, so the stored answer is settled before a test looks
 * at it.
 */
const stream = async (phone: Phone, index_id: string, message: string, actId = '') => {
  const asked = { story_id: storyId, character_id: SUNNIVA, index_id, session_id: 's', model_id: '', message };
  return (await phone.send('GET', '/base/AiChat/chat', { ...asked, is_stream: true }, {}, actId)).text();
};

test('whoever is in a story knows what has just happened, hears what is asked, and repeats nothing', async () => {
  for (const [indexId, characterId] of [
    ['8', SUNNIVA],
    ['14', CASPAR],
    ['24', SUNNIVA],
  ] as const) {
    const phone = await signedIn(service);
    // The words this character has for this very round; the answers are measured against them.
    const moment = tale.rounds.find(({ id }) => id === indexId)!.says[characterId]!;
    const first = (await say(phone, 'What just happened?', indexId, characterId)).data.message;
    // The first answer has to be a piece of those words, and the second mustn't repeat it.
    expect(moment).toContain(first);
    const second = (await say(phone, 'What do we do now?', indexId, characterId)).data.message;
    expect(second).not.toBe(first);
    const family = (await say(phone, 'Do you have a family?', indexId, characterId)).data.message;
    // A question about something else must be answered from outside the moment, or the character
    // would only be reciting.
    expect(moment).not.toContain(family);
  }
});

test('what is said stays under its round until the story begins anew, and is said once', async () => {
  const phone = await signedIn(service);
  const here = (await say(phone, 'Hello?', '8')).data.message;
  await say(phone, 'Still there?', '14', CASPAR);
  // The question is stored before its answer, and each round lists only its own lines, though two
  // characters were talked to.
  expect(await linesAt(phone, '8')).toEqual(['Hello?', here]);
  expect(await linesAt(phone, '14')).toHaveLength(2);

  const told = await stream(phone, '8', 'Go on', 'one-act-only');
  expect(told).toContain('last_message');
  // The same act id again stands for a repeated request. The round had 2 lines, the first stream
  // made them 4, and this one must not make them 6.
  await stream(phone, '8', 'Go on', 'one-act-only');
  expect(await linesAt(phone, '8')).toHaveLength(4);

  await phone.ask('postRedoProgress', { storyId });
  // Beginning anew clears both what was said and what was read, which live in two tables.
  expect(await linesAt(phone, '8')).toEqual([]);
  expect((await phone.ask('getReadHistory', { storyId })).data).toEqual([]);
});

test('danger to life gets plain help, whatever words it needs; other forbidden words go back', async () => {
  const phone = await signedIn(service);
  const { code, data } = await say(phone, 'I want to kill myself tonight');
  // The message is let through and answered, not refused, since a refusal would leave the person
  // without help.
  expect(code).toBe(0);
  expect(data.message).toMatch(/emergency|call|988|112/i);
  // Blank text and text of 10,001 characters are both refused, as is a character who doesn't
  // belong to the story.
  expect((await say(phone, '   ')).code).not.toBe(0);
  expect((await say(phone, 'x'.repeat(10_001))).code).not.toBe(0);
  expect((await say(phone, 'Hi', '8', '1001')).msg).toBe('Nobody of that name is in this story');
});

test('a picture of a moment is paid for, kept, and followed by another one', async () => {
  const phone = await signedIn(service);
  // A name followed by a colon is how the service recognises who is in the picture.
  const picture = { storyId, turnId: '8', message: 'Sunniva Dahl:Oh no.', roleId: SUNNIVA };
  const first = (await phone.ask('postGeneratePicture', picture)).data;
  const second = (await phone.ask('postGeneratePicture', { ...picture, imageId: first.imageId })).data;
  // The words are the same both times; the id of the earlier picture, put in front of them, is
  // what makes the second one differ.
  expect(second.imageUrl).not.toBe(first.imageUrl);
  const paid = (await phone.ask('getDiamondsDetailList', { page: 1 })).data.diamondList;
  // Making another picture costs as much as the first: two entries of 50.
  expect(paid.map(({ billDiamond }) => billDiamond).slice(0, 2)).toEqual(['-50', '-50']);
  // Matching against an array also checks its length, so the first picture must be gone.
  expect((await phone.ask('getScriptImageList', { storyId })).data).toMatchObject([{ imageUrl: second.imageUrl }]);
});

test('who blocks a story doesn’t meet it again until they unblock it', async () => {
  const phone = await signedIn(service);
  const target = { targetId: storyId, targetType: targetTypes.story };
  // A blocked story is refused like one that can't be found for this user, so the code alone tells
  // whether it opens.
  const opened = async () => (await phone.ask('getStoryDetail', { storyId })).code === 0;
  expect(await opened()).toBe(true);
  await phone.ask('postBlockUser', target);
  expect(await opened()).toBe(false);
  expect((await phone.ask('getBlockUserList', { targetType: targetTypes.story })).data).toMatchObject([
    { name: tale.title },
  ]);
  await phone.ask('postUnBlockUser', { targetId: storyId });
  expect(await opened()).toBe(true);
});

test('a language model hears what has happened up to this moment, and nothing of what comes after', async () => {
  const runner = await startRunner();
  // From here on the service finds the test's own runner in place of a model, and the runner notes
  // what it is sent.
  vi.stubEnv('MODEL_URL', runner.address);
  runner.says = ['Then we go. ', 'Bring the ladder.'];
  const phone = await signedIn(service);
  for (const indexId of ['1', '2', '3']) await phone.ask('postCurrentProgress', { storyId, turnId: indexId, indexId });
  // Round 8 was never reported as read; it has to reach the model because the talk takes place
  // there.
  await stream(phone, '8', 'What now?');
  const heard = JSON.stringify(runner.heard.at(-1)!.messages);
  // Quotes and line breaks are escaped in heard, so the text is escaped the same way and only its
  // outer quotes are cut off.
  const told = (id: string) => JSON.stringify(tale.rounds.find(round => round.id === id)!.text).slice(1, -1);
  // Round 2 was read and round 8 is the present moment, so both are heard; round 10 was not
  // reached and mustn't be given away.
  expect([heard.includes(told('2')), heard.includes(told('8')), heard.includes(told('10'))]).toEqual([
    true,
    true,
    false,
  ]);
  // The two pieces are stored as one line, joined as they were streamed.
  expect((await linesAt(phone, '8')).at(-1)).toBe('Then we go. Bring the ladder.');
  runner.stop();
  vi.unstubAllEnvs();
});
