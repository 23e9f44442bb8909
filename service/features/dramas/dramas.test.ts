// @vitest-environment node
import { expect, test } from 'vitest';
import { dramas } from '#world';
import { serviceForTests, signedIn } from '../../phone';

const service = serviceForTests();
/**
 * Both tests use the first drama of the world, and each signs in for itself.
 */
const { id: dramaId, episodes } = dramas()[0]!;

test('an episode comes in pieces, to whoever may watch it, and is paid for once', async () => {
  const phone = await signedIn(service);
  // Asked anew each time, because an unlock changes the addresses in the list.
  const list = async () => (await phone.ask('postShortsEpisodeListRequest', { dramaId })).data.episodeList;
  // Both ends of a range count, so bytes 100 to 199 are 100 bytes, answered with 206.
  const piece = (address: string) => service.fetch(new Request(address, { headers: { range: 'bytes=100-199' } }));

  const [first] = await list();
  const answer = await piece(first!.episodeUrl);
  expect([answer.status, (await answer.arrayBuffer()).byteLength]).toEqual([206, 100]);
  // The pass in the address of episode 1 must not open episode 8, and the bare film path without a
  // pass opens nothing.
  expect((await piece(first!.episodeUrl.replace('/1.mp4', '/8.mp4'))).status).toBe(404);
  expect((await piece(`http://localhost${episodes[0]!.film}`)).status).toBe(404);

  const last = episodes.length;
  const { isUnlock, episodeUrl, coins } = (await list())[last - 1]!;
  expect({ isUnlock, episodeUrl }).toEqual({ isUnlock: false, episodeUrl: '' });
  const unlock = () => phone.ask('postShortsEpisodeUnlock', { dramaId, episodeNumber: last });
  // The second unlock returns the same balance: 500 less the price, taken off once.
  expect([(await unlock()).data.balance, (await unlock()).data.balance]).toEqual([500 - coins, 500 - coins]);
  expect((await piece((await list())[last - 1]!.episodeUrl)).status).toBe(206);
});

test('what was watched and collected is known on every phone', async () => {
  const phone = await signedIn(service);
  await phone.ask('postShortsEpisodeWatch', { dramaId, episodeNumber: 3 });
  expect((await phone.ask('getMineWatchDramaList', {})).data.historyList).toMatchObject([{ dramaId, readEpisode: 3 }]);
  expect((await phone.ask('postShortsDetailRequest', { dramaId })).data.info?.readEpisode).toBe(3);
  // Collecting and then taking it back shows that the flag follows the latest call in both
  // directions.
  for (const collect of [true, false]) {
    await phone.ask('postShortsCollectRequest', { dramaId, collect });
    expect((await phone.ask('postShortsEpisodeListRequest', { dramaId })).data.isCollected).toBe(collect);
  }
});
