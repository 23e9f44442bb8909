import { action, observableRef } from 'mobx';

/** The way to the end can't be told: it seems near, and is reached only with the answer. */
const MOST = 99;

/** What every answer of the service says. */
interface Answer {
  success: boolean;
  msg: string;
}

/**
 * Something that takes its time, such as a picture. It goes on when its page is left, and is found there again:
 * `const picture = making<Painted>('picture 17'); await picture.run(() => Networking.paint({ … }))`
 */
export class Making<A extends Answer> {
  /** In per cent, while it is being made. */
  @observableRef accessor progress: number | undefined;
  /** What came of it last: what was made, or why it wasn't. */
  @observableRef accessor answer: A | undefined;
  private running?: Promise<A>;

  /** Asks for it, unless it is on its way already, and answers what came of it. */
  run(ask: () => Promise<A>): Promise<A> {
    this.running ??= this.make(ask);
    return this.running;
  }

  private async make(ask: () => Promise<A>) {
    this.end(undefined, 0);
    const timer = setInterval(() => {
      this.progress = Math.min((this.progress ?? 0) + 1, MOST);
    }, 1000);
    let answer: A | undefined;
    try {
      answer = await ask();
      return answer;
    } finally {
      clearInterval(timer);
      this.end(answer);
      this.running = undefined;
    }
  }

  @action private end(answer?: A, progress?: number) {
    this.answer = answer;
    this.progress = progress;
  }
}

const known = new Map<string, Making<never>>();

/** The same for the same key, for as long as the app is open. */
export function making<A extends Answer>(key: string) {
  if (!known.has(key)) known.set(key, new Making<never>());
  return known.get(key) as unknown as Making<A>;
}
