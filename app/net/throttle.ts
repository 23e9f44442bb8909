// The same request twice in a moment is a slip of the finger: only the first goes out.

const MOMENT = 100;

/** May be asked as often as anyone likes. */
const exempt = new Set([
  '/common/index/tempConfig',
  '/user/Index/userInfoPop',
  '/user/init/index_v2',
  '/admin/character/voiceList',
  '/base/AiChat/chatList',
  '/user/task/taskFinish',
  '/user/center/userBalance',
  '/base/cards/drawCards',
  '/base/AiChat/reportType',
  '/user/center/getUserSetting',
]);

/** When each request of the last moment went out. */
const recent = new Map<string, number>();

export function justAsked(path: string, values: object) {
  if (exempt.has(path)) return false;
  const now = Date.now();
  // The clock may have been set back.
  for (const [key, time] of recent) if (Math.abs(now - time) >= MOMENT) recent.delete(key);
  const key = path + JSON.stringify(values);
  if (recent.has(key)) return true;
  recent.set(key, now);
  return false;
}
