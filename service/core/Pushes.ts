import { PushMessage } from '#wire';

type Push = Parameters<typeof PushMessage.write>[0];

interface Line {
  tell: (push: unknown) => void;
  end: () => void;
}

/** More phones and windows than anybody has. */
const MOST = 20;

/** The phones that listen right now, by account. */
export class Pushes {
  private readonly listeners = new Map<number, Set<Line>>();

  listen(uid: number, line: Line) {
    const mine = this.listeners.get(uid) ?? new Set();
    this.listeners.set(uid, mine.add(line));
    // Who lost the connection may not have noticed yet: the oldest line makes room.
    if (mine.size > MOST) [...mine][0]!.end();
    return () => {
      mine.delete(line);
      if (!mine.size) this.listeners.delete(uid);
    };
  }

  send(uid: number, push: Push) {
    for (const { tell } of this.listeners.get(uid) ?? []) tell(PushMessage.write(push));
  }
}
