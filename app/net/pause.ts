/** Waits, but no longer than anybody cares. */
export const pause = (milliseconds: number, signal?: AbortSignal) =>
  new Promise<void>(resolve => {
    const end = () => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', end);
      resolve();
    };
    // A signal that has already aborted fires no further event, so the timer alone must end the
    // wait.
    const timer = setTimeout(end, signal?.aborted ? 0 : milliseconds);
    signal?.addEventListener('abort', end);
  });
