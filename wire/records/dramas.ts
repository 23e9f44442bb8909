import { enciphered } from '../enciphered';
import { bit, flag, int, list, named, or, type Read, record, text, words } from '../fields';
import { PersonToChatWith } from './novels';

/** A drama, and which of its episodes shows first. */
export const ShortsModel = record({
  dramaId: text,
  title: words,
  description: words,
  cover: text,
  authorName: words,
  readEpisode: or(int, 1),
});
export type ShortsModel = Read<typeof ShortsModel>;

export const ShortsEpisodeModel = record({
  episodeNumber: or(int, 1),
  isUnlock: bit,
  episodeCover: text,
  episodeUrl: enciphered,
  subtitles: text,
  /** What it costs as long as it is locked. */
  coins: int,
});
export type ShortsEpisodeModel = Read<typeof ShortsEpisodeModel>;

export const ShortsEpisodes = record({
  episodeList: list(ShortsEpisodeModel),
  /** How many have collected it, ready to show. */
  collectCount: named('like_count', or(text, '0')),
  dramaStatus: words,
  isCollected: flag,
  characters: named('chat_option', list(PersonToChatWith)),
});
export type ShortsEpisodes = Read<typeof ShortsEpisodes>;

/** A drama that was watched, and how far. */
export const DramaItemModel = record({ dramaId: text, cover: text, title: words, readEpisode: or(int, 1) });
export type DramaItemModel = Read<typeof DramaItemModel>;
