/** What the app is told without asking. */
export interface Push {
  event: string;
  data: Record<string, unknown>;
}

/** The phones that listen right now, by account. */
export class Pushes {
  private readonly listeners = new Map<number, Set<(push: Push) => void>>();

  listen(uid: number, tell: (push: Push) => void) {
    const mine = this.listeners.get(uid) ?? new Set();
    this.listeners.set(uid, mine.add(tell));
    return () => {
      mine.delete(tell);
      if (!mine.size) this.listeners.delete(uid);
    };
  }

  send(uid: number, push: Push) {
    for (const tell of this.listeners.get(uid) ?? []) tell(push);
  }
}
