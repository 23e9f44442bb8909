/*
 * Runs the server in a child process whose first message tells that it is ready. `start` may
 * follow `kill`: the options stay, so the new process gets the same port and data.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';

/** A service in a process of its own, which can be killed in the middle of whatever it does. */
export class Service {
  private process?: ChildProcess;

  constructor(private readonly options: { port: number; data: string; site: string; hurry: boolean }) {}

  async start() {
    const start = `import('#service/server').then(async ({ startMelvo }) => {
      await startMelvo(${JSON.stringify(this.options)});
      process.send('ready');
    })`;
    this.process = spawn(process.execPath, ['--import', 'tsx', '--eval', start], {
      stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
    });
    // On an early exit this is the exit code or null, never 'ready', so the start fails instead of
    // hanging.
    const [started] = await Promise.race([once(this.process, 'message'), once(this.process, 'exit')]);
    if (started !== 'ready') throw new Error('The service doesn’t start');
  }

  async kill() {
    // A process that has already ended sends no second 'exit', and waiting for one would never
    // return.
    if (!this.process || this.process.exitCode !== null || this.process.signalCode) return;
    const gone = once(this.process, 'exit');
    this.process.kill('SIGKILL');
    await gone;
  }
}
