/*
 * Fires events through the bus with real timers and compares what the listeners wrote down, and in
 * which order, with what was fired.
 */
import { expect, it, vi } from 'vitest';
import { BaseEvent, EventBusUtils } from './bus';

class Moved extends BaseEvent {
  constructor(readonly to: number) {
    super();
  }
}
class Jumped extends Moved {}

it('tells listeners of a class and of its base, later and in order, until they stop', async () => {
  const heard: string[] = [];
  const errors = vi.fn();
  vi.stubGlobal('reportError', errors);
  const stops = [
    EventBusUtils.on(Moved, ({ to }) => {
      heard.push(`moved ${to}`);
      if (to === 1) new Moved(3).fire();
    }),
    EventBusUtils.on(Jumped, () => {
      throw new Error('a broken listener');
    }),
    EventBusUtils.on(Jumped, ({ to }) => heard.push(`jumped ${to}`)),
  ];
  new Moved(1).fire();
  new Jumped(2).fire();
  expect(heard).toEqual([]);
  // Moved(3) is fired while Moved(1) is being delivered, so its timer queues behind that of
  // Jumped(2). 'jumped 2' arrives although the listener before it threw.
  await vi.waitFor(() => expect(heard).toEqual(['moved 1', 'moved 2', 'jumped 2', 'moved 3']));
  expect(errors).toHaveBeenCalledOnce();

  for (const stop of stops) stop();
  new Jumped(4).fire();
  await new Promise(resolve => setTimeout(resolve, 5));
  expect(heard).toHaveLength(4);
  vi.unstubAllGlobals();
});
