import type { Phrase } from '../core/phrases';
import { addCoins } from './accounts';
import { did, timesDone } from './counts';
import type { Database } from './Database';
import { say } from './texts';

/** Everything that costs coins: how many, how often a day it is free, and what the list of coins calls it. */
export const prices = {
  retry: { coins: 5, free: 10, reason: say('Another reply') },
  suggestions: { coins: 5, free: 20, reason: say('Inspired replies') },
  thoughts: { coins: 10, free: 3, reason: say('Unspoken thoughts') },
  memory: { coins: 50, free: 0, reason: say('Save memory and restart') },
  classicReply: { coins: 0, free: 0, reason: say('Chat style') },
  sceneReply: { coins: 2, free: 0, reason: say('Chat style') },
  insightReply: { coins: 3, free: 0, reason: say('Chat style') },
  simpleBubble: { coins: 30, free: 0, reason: say('Chat bubble') },
  fineBubble: { coins: 50, free: 0, reason: say('Chat bubble') },
  rareBubble: { coins: 80, free: 0, reason: say('Chat bubble') },
  characterPicture: { coins: 50, free: 0, reason: say('Character picture') },
  /** Two drawings to choose from, for somebody who is being made. */
  characterDrawing: { coins: 20, free: 5, reason: say('Character picture') },
  novel: { coins: 30, free: 0, reason: say('The rest of a novel') },
  dramaEpisode: { coins: 10, free: 0, reason: say('An episode of a drama') },
  storyPicture: { coins: 50, free: 0, reason: say('Story picture') },
};

/** What coins come from, beside the welcome gift. An active day brings some 150 of them. */
export const rewards = {
  /** The first seven days of an account. */
  newcomer: [30, 20, 25, 25, 30, 30, 100],
  /** Seven days in a row, again and again. */
  checkIn: [15, 15, 20, 20, 25, 25, 50],
  /** For a film after it. */
  checkInFilm: 20,
  /** For whoever enters a friend's code; the friend has a task for it. */
  invited: 50,
  /** Codes that we give away, once for everybody. */
  gifts: { HELLO40: 40 } as Readonly<Record<string, number>>,
  /** A short film, and how many of them there are a day. */
  films: { each: 20, aDay: 5 },
  /** So many a day are a task. */
  messages: 10,
  tasks: {
    daily_chat_role_round_10: 25,
    daily_follow: 10,
    daily_listen: 10,
    daily_comment: 10,
    daily_share: 10,
    daily_play_story: 15,
    daily_create_role: 25,
    create_story: 25,
    daily_read_story_5_chapters: 15,
    daily_gacha_5_times: 15,
    daily_watch_episode: 10,
    daily_invite_users: 50,
  },
};

/** How often something is still free today. */
export const freeLeft = (db: Database, uid: number, thing: keyof typeof prices) =>
  Math.max(0, prices[thing].free - timesDone(db, uid, thing, 'today'));

/**
 * Takes the coins for something, unless it is free today; gives the new balance if that changed. Whatever was paid for is
 * written down in the same step, so that nobody pays for what they don't get.
 */
export function charge(db: Database, uid: number, thing: keyof typeof prices, which?: Phrase) {
  if (!db.isTogether) throw new Error(`Deliver what costs coins (${thing}) together with its charge`);
  const { coins, reason } = prices[thing];
  const isFree = !coins || freeLeft(db, uid, thing) > 0;
  did(db, uid, thing);
  return isFree ? undefined : addCoins(db, uid, -coins, reason, ...(which ? [which] : []));
}
