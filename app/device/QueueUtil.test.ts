/*
 * Shows that tasks of one queue never overlap, by noting each start and end around a wait.
 */
import { expect, it } from 'vitest';
import { QueueUtil } from './QueueUtil';

it('runs tasks one by one in order, and a failing one stops nobody else', async () => {
  const queue = QueueUtil.get('test');
  const steps: string[] = [];
  const task =
    (name: string, fails = false) =>
    async () => {
      steps.push(`${name} starts`);
      // The first task waits longest: side by side, b and c would end before it.
      await new Promise(resolve => setTimeout(resolve, name === 'a' ? 5 : 0));
      steps.push(`${name} ends`);
      if (fails) throw new Error(name);
      return name;
    };
  const results = Promise.allSettled([
    queue.addTask(task('a')),
    queue.addTask(task('b', true)),
    queue.addTask(task('c')),
  ]);
  // True at once, since addTask counts a task before it starts.
  expect(queue.isRunning).toBe(true);
  expect(QueueUtil.get('another').isRunning).toBe(false);

  expect((await results).map(result => result.status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  expect(steps).toEqual(['a starts', 'a ends', 'b starts', 'b ends', 'c starts', 'c ends']);
  expect(QueueUtil.get('test').isRunning).toBe(false);
});
