// Dramas in short episodes.
import { fixed, post, reads } from '../endpoint';
import { anything, either, int, named, text } from '../fields';

const episode = { dramaId: text, episodeNumber: int };

const drama = { dramaId: text };

export const dramas = {
  postShortsDetailRequest: post('/base/drama/detail', drama, anything, reads),
  postShortsEpisodeListRequest: post('/base/drama/episodeList', drama, anything, reads),
  postShortsEpisodeWatch: post('/base/drama/watch', episode),
  postShortsEpisodeUnlock: post('/base/drama/unlock', episode),
  postShortsCollectRequest: post('/base/drama/collect', {
    dramaId: text,
    collect: named('action_type', either(1, 2)),
  }),
  getMineWatchDramaList: post(
    '/base/drama/watchRecord',
    { page: fixed(int, 1), pageSize: fixed(int, 10) },
    anything,
    reads,
  ),
};
