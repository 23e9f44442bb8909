import { useEffect, useState } from 'react';

/** What a page knows and does. Everything that must end with the page is handed to `own`. */
export class PageModel {
  closed = false;
  private stops = new Set<() => void>();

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
