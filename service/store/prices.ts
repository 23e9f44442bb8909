import { addCoins } from './accounts';
import { countedToday, countToday } from './counts';
import type { Database } from './Database';

/** Coins for each thing, and how many of them a day are free. */
export const prices = {
  retry: { coins: 5, free: 10, reason: 'Another reply' },
  suggestions: { coins: 5, free: 20, reason: 'Inspired replies' },
  thoughts: { coins: 10, free: 3, reason: 'Unspoken thoughts' },
  memory: { coins: 50, free: 0, reason: 'Save memory and restart' },
} as const;

/** Counts one, and takes its coins when today's free ones are used up. Gives the new balance if that changed. */
export function charge(db: Database, uid: number, thing: keyof typeof prices) {
  const { coins, free, reason } = prices[thing];
  const used = countedToday(db, uid, thing);
  countToday(db, uid, thing);
  return used < free ? undefined : addCoins(db, uid, -coins, reason);
}
