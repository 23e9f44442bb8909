// Dramas in short episodes.
import { fixed, post, reads } from '../endpoint';
import { either, int, list, maybe, named, or, record, text } from '../fields';
import { DramaItemModel, ShortsEpisodes, ShortsModel } from '../records/dramas';

/**
 * Loads dramas and their episodes, and records watching, unlocking and collecting. Watching and
 * unlocking share this request, so a field added here is sent by both.
 */
const episode = { dramaId: text, episodeNumber: int };

/**
 * Shared by the detail and the episode list, which need no episode number.
 */
const drama = { dramaId: text };

/**
 * `collectCount` is text with '0' to fall back on, not a number. `balance` and `info` are wrapped
 * in `maybe`, so callers must cope without them.
 */
export const dramas = {
  postShortsDetailRequest: post('/base/drama/detail', drama, record({ info: maybe(ShortsModel) }), reads),
  postShortsEpisodeListRequest: post('/base/drama/episodeList', drama, ShortsEpisodes, reads),
  postShortsEpisodeWatch: post('/base/drama/watch', episode),
  postShortsEpisodeUnlock: post('/base/drama/unlock', episode, record({ balance: maybe(int) })),
  postShortsCollectRequest: post(
    '/base/drama/collect',
    { dramaId: text, collect: named('action_type', either(1, 2)) },
    record({ collectCount: or(text, '0') }),
  ),
  getMineWatchDramaList: post(
    '/base/drama/watchRecord',
    { page: fixed(int, 1), pageSize: fixed(int, 10) },
    record({ historyList: list(DramaItemModel) }),
    reads,
  ),
};
