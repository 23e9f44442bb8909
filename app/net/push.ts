import { AppLifeCycleEvent, CSpKeys } from '#/device';
import { EventBusUtils, LoginEvent, LogoutEvent } from '#/events';
import { PushMessage } from '#wire';
import { caller } from './caller';
import { linesOf } from './lines';
import { pause } from './pause';
import { type Letter, send } from './send';

type Hear = (push: PushMessage) => void;

const hearers = new Set<Hear>();
let open: AbortController | undefined;

/** Hears what the server tells without being asked, while somebody is signed in and the app is in view. The answer ends it. */
export function onPush(hear: Hear): () => void {
  hearers.add(hear);
  if (hearers.size === 1) connect();
  return () => {
    if (hearers.delete(hear) && !hearers.size) connect();
  };
}

/** One line for everybody who listens, or none. */
function connect() {
  open?.abort();
  if (!hearers.size || !CSpKeys.uid || document.hidden) return;
  open = new AbortController();
  void listen(open.signal);
}
for (const event of [LoginEvent, LogoutEvent, AppLifeCycleEvent]) EventBusUtils.on<object>(event, connect);

async function listen(signal: AbortSignal) {
  // The service says something every 25 seconds, if only that it is still there.
  const letter: Letter = {
    method: 'GET',
    path: '/push',
    values: {},
    reads: true,
    key: caller.key,
    signal,
    silence: 60_000,
  };
  for (let wait = 1_000; !signal.aborted; wait = Math.min(2 * wait, 60_000)) {
    try {
      const { status, ok, body } = await send(letter);
      // The key opens nothing any more; the next sign-in tries again.
      if (status === 401) return;
      if (ok && body) {
        for await (const line of linesOf(body)) {
          wait = 1_000;
          const push = line.startsWith('data:') ? PushMessage.read(JSON.parse(line.slice(5))) : undefined;
          if (push) for (const hear of [...hearers]) hear(push);
        }
      }
    } catch {
      // Broken off: in a while once more.
    }
    await pause(wait, signal);
  }
}
