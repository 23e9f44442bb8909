// The same request twice in a moment is a slip of the finger, or two views that need the same.
import { endpoints } from '#wire';
import { calledOff, type Reply } from './envelope';
import { keyOf, type Letter } from './send';

const MOMENT = 100;

/** May be asked as often as anyone likes. */
const exempt = new Set(
  [
    endpoints.postTencentConfig,
    endpoints.postCreatorSheetInfo,
    endpoints.getConfigInit,
    endpoints.getVoiceLibraryList,
    endpoints.chatRoleHistoryList,
    endpoints.postRewardTaskFinish,
    endpoints.postUserBalance,
    endpoints.getDrawCardsInfoList,
    endpoints.getReportType,
    endpoints.getUserSetting,
  ].map(({ path }) => path),
);

interface Asked {
  at: number;
  reads: boolean;
  signal?: AbortSignal;
  reply: Promise<Reply>;
}

/** The requests of the last moment. */
const recent = new Map<string, Asked>();

/** Lets only the first of equal requests out. Another that reads gets the same answer, any other is called off. */
export function once(letter: Letter, ask: (letter: Letter) => Promise<Reply>): Promise<Reply> {
  const { path, reads, signal } = letter;
  if (exempt.has(path)) return ask(letter);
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
