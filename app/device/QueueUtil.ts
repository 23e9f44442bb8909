/** Runs its tasks one after another, in the order they came. */
class TaskQueue {
  private last: Promise<unknown> = Promise.resolve();
  private left = 0;

  get isRunning() {
    return this.left > 0;
  }

  /** Answers with what the task gives. One that fails fails its own caller; the next one runs all the same. */
  addTask<T>(task: () => T | Promise<T>): Promise<T> {
    this.left++;
    const result = this.last.then(task).finally(() => {
      this.left--;
    });
    this.last = result.catch(() => {});
    return result;
  }
}

const queues = new Map<string, TaskQueue>();

export const QueueUtil = {
  /** The queue of a name, made on first use. Queues run independently. */
  get(name: string) {
    const queue = queues.get(name) ?? new TaskQueue();
    queues.set(name, queue);
    return queue;
  },
};
