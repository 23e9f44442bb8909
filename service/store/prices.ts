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
  storyPicture: { coins: 50, free: 0, reason: say('Story picture') },
};

/**
 * Takes the coins for something, unless it is free today; gives the new balance if that changed. Whatever was paid for is
 * written down in the same step, so that nobody pays for what they don't get.
 */
export function charge(db: Database, uid: number, thing: keyof typeof prices, which?: Phrase) {
  if (!db.isTogether) throw new Error(`Deliver what costs coins (${thing}) together with its charge`);
  const { coins, free, reason } = prices[thing];
  const isFree = !coins || timesDone(db, uid, thing, 'today') < free;
  did(db, uid, thing);
  return isFree ? undefined : addCoins(db, uid, -coins, reason, ...(which ? [which] : []));
}
