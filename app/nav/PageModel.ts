import { configure, runInAction } from 'mobx';
import { useEffect, useState } from 'react';

// A field is changed by assigning to it. What belongs together stands in an action.
configure({ enforceActions: 'never' });

/** What a page knows and does. Everything that must end with the page is handed to `own`. */
export class PageModel {
  closed = false;
  private stops = new Set<() => void>();

  /**
   * Waits for an answer and takes it in: only a good one, in one step, and not after the page has closed.
   * `const { success, msg } = await this.take(Networking.getDiary(), diary => { this.diary = diary; })`
   */
  async take<A extends { success: boolean; data: unknown }>(asked: Promise<A>, into: (data: A['data']) => void) {
    const answer = await asked;
    if (answer.success && !this.closed) runInAction(() => into(answer.data));
    return answer;
  }

  /** Runs `stop` when the page closes, at once if it already has. The answer ends it earlier. */
  own(stop: () => void): () => void {
    const end = () => {
      if (this.stops.delete(end)) stop();
    };
    this.stops.add(end);
    if (this.closed) end();
    return end;
  }

  later(milliseconds: number, run: () => void): () => void {
    const timer = setTimeout(() => {
      end();
      run();
    }, milliseconds);
    const end = this.own(() => clearTimeout(timer));
    return end;
  }

  every(milliseconds: number, run: () => void): () => void {
    const timer = setInterval(run, milliseconds);
    return this.own(() => clearInterval(timer));
  }

  close() {
    this.closed = true;
    for (const end of [...this.stops].reverse()) end();
  }
}

/** Makes the model once and closes it with the component. */
export function useModel<M extends PageModel>(make: () => M): M {
  const [model] = useState(make);
  useEffect(() => () => model.close(), [model]);
  return model;
}
