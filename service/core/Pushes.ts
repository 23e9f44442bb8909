import { PushMessage } from '#wire';

type Push = Parameters<typeof PushMessage.write>[0];

/** The phones that listen right now, by account. */
export class Pushes {
  private readonly listeners = new Map<number, Set<(push: unknown) => void>>();

  listen(uid: number, tell: (push: unknown) => void) {
    const mine = this.listeners.get(uid) ?? new Set();
    this.listeners.set(uid, mine.add(tell));
    return () => {
      mine.delete(tell);
      if (!mine.size) this.listeners.delete(uid);
    };
  }

  send(uid: number, push: Push) {
    for (const tell of this.listeners.get(uid) ?? []) tell(PushMessage.write(push));
  }
}
