export const DebounceThrottlingE = {
  /** The first call runs at once; calls in the time after it are dropped, none is made up for. */
  throttle<Args extends unknown[], R>(run: (...args: Args) => R, milliseconds = 1000) {
    let resting = false;
    return (...args: Args): R | undefined => {
      if (resting) return;
      resting = true;
      setTimeout(() => {
        resting = false;
      }, milliseconds);
      return run(...args);
    };
  },
};
