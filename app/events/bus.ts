// "This happened", told to whoever cares. Listeners run after the code that fired, in firing order.

type Listener = { of: unknown; run: (event: never) => void };

/** One bus for the whole app: events are small objects, known by their class. */
export const EventBusUtils = {
  listeners: [] as Listener[],

  fire(event: object) {
    setTimeout(() => {
      for (const listener of [...EventBusUtils.listeners]) {
        if (!EventBusUtils.listeners.includes(listener) || !(event instanceof (listener.of as typeof Object))) continue;
        try {
          listener.run(event as never);
        } catch (error) {
          reportError(error);
        }
      }
    });
  },

  /** Hears all events of a class and of those derived from it. The answer ends it. */
  on<E extends object>(of: abstract new (...args: never[]) => E, run: (event: E) => void): () => void {
    const listener: Listener = { of, run };
    EventBusUtils.listeners.push(listener);
    return () => {
      EventBusUtils.listeners = EventBusUtils.listeners.filter(other => other !== listener);
    };
  },
};

export abstract class BaseEvent {
  fire() {
    EventBusUtils.fire(this);
  }
}
