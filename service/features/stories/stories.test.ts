// @vitest-environment node
import { expect, test } from 'vitest';
import { stories } from '#world';
import { type Phone, serviceForTests, signedIn } from '../../phone';

/**
 * The tests below share this one service; each signs in a phone of its own.
 */
const service = serviceForTests();

/** The rounds as a phone gets them, each by its number. */
async function roundsOf(phone: Phone, storyId: string) {
  const { details, resources } = (await phone.ask('getRoundData', { storyId })).data;
  return { first: details[0]!, rounds: new Map(details.map(round => [round.indexId, round])), resources };
}

/** All ways to an end that take each choice in turn; of several ways to one end, the shortest. */
function waysToEnds({ first, rounds }: Awaited<ReturnType<typeof roundsOf>>) {
  // Goes through the story breadth first, carrying the whole way to each round. The first way to
  // arrive at a round is therefore a shortest one, and met drops later ones, which also stops
  // circles.
  const ends = new Map<string, string[]>();
  const met = new Set<string>();
  for (let here = [[first.indexId]]; here.length; ) {
    const further = [];
    for (const way of here) {
      const id = way.at(-1)!;
      if (met.has(id)) continue;
      met.add(id);
      const { targetId, wechatDetails } = rounds.get(id)!;
      // An empty targetId means that no round follows directly, so it mustn't count as a way on.
      const on = [targetId, ...wechatDetails!.optionTarget].filter(Boolean);
      if (!on.length) ends.set(id, way);
      further.push(...on.map(next => [...way, next]));
    }
    here = further;
  }
  return ends;
}

test.each(stories().map(({ id, title }) => [title, id]))('%s can be played to each of its ends', async (_, storyId) => {
  const phone = await signedIn(service);
  const told = await roundsOf(phone, storyId!);
  const ends = waysToEnds(told);
  expect(ends.size).toBeGreaterThan(1);
  for (const [end, way] of ends) {
    let last = 0;
    for (const indexId of way) {
      const { data } = await phone.ask('postCurrentProgress', { storyId: storyId!, turnId: indexId, indexId });
      // Along one way the percentage may stand still but never fall, and the next check allows 100
      // at the end alone.
      expect(data.storyReadProcess).toBeGreaterThanOrEqual(last);
      last = data.storyReadProcess;
      expect(data.storyReadProcess === 100, `${indexId} of the way to ${end}`).toBe(indexId === end);
    }
    // A shortest way meets no round twice, so the history, which drops repeats, must equal it
    // exactly.
    expect((await phone.ask('getReadHistory', { storyId: storyId! })).data).toEqual(way);
    expect(told.rounds.get(end)!.wechatDetails!.endTitle).toBeTruthy();
    // Progress never falls by reading, so without this the next way would start at 100 and fail at
    // its first round.
    await phone.ask('postRedoProgress', { storyId: storyId! });
  }
  for (const { wechatDetails } of told.rounds.values())
    if (wechatDetails!.bg) expect(told.resources[wechatDetails!.bg]?.url).toMatch(/^http/);
});

test('a story gets one to five stars', async () => {
  const phone = await signedIn(service);
  const rate = async (starNum: number) => (await phone.ask('postFeedbackStars', { storyId: '2003', starNum })).code;
  // Fractions between 1 and 5 count as well. No round was read before, so this checks the answer's
  // code and not a stored value.
  expect([await rate(1), await rate(4.5), await rate(5)]).toEqual([0, 0, 0]);
  for (const starNum of [-5, 0, 99]) expect(await rate(starNum)).not.toBe(0);
});
