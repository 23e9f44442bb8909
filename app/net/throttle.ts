// The same request twice in a moment is a slip of the finger, or two views that need the same.
import { calledOff, type Reply } from './envelope';
import { keyOf, type Letter } from './send';

const MOMENT = 100;

interface Asked {
  at: number;
  reads: boolean;
  signal?: AbortSignal;
  reply: Promise<Reply>;
}

/** The requests of the last moment. */
export const recent = new Map<string, Asked>();

/** Lets only the first of equal requests out. Another that reads gets the same answer, any other is called off. */
export function once(letter: Letter, ask: (letter: Letter) => Promise<Reply>): Promise<Reply> {
  const { reads, often, signal } = letter;
  if (often) return ask(letter);
  const now = Date.now();
  // The clock may have been set back.
  for (const [key, { at }] of recent) if (Math.abs(now - at) >= MOMENT) recent.delete(key);
  // Whoever signs in again must not hear that their last key was refused.
  const key = `${letter.key}_${keyOf(letter)}`;
  const first = recent.get(key);
  if (first && !first.signal?.aborted) {
    if (!reads) return Promise.resolve(calledOff);
    return first.reply.then(reply => (reply === calledOff ? once(letter, ask) : reply));
  }
  const reply = ask(letter);
  recent.set(key, { at: now, reads, signal, reply });
  if (!reads) void reply.then(forgetReads);
  return reply;
}

/** Something changed: what was read before is read anew. */
function forgetReads() {
  for (const [key, { reads }] of recent) if (reads) recent.delete(key);
}
