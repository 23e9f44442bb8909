import { action, observable, reaction } from 'mobx';

const PATIENCE_MS = 5000;
/** So long, at most, the app waits before it asks again. */
const REST_MS = 30_000;

/** Whether the service can be reached. */
class Connectivity {
  @observable accessor online = navigator.onLine;
  private asking?: Promise<boolean>;
  private again?: ReturnType<typeof setTimeout>;
  private pause = PATIENCE_MS;

  constructor() {
    addEventListener('online', () => void this.probe());
    addEventListener('offline', () => this.set(false));
    document.addEventListener('visibilitychange', () => !document.hidden && !this.online && void this.probe());
  }

  /** What a request found out. One that got no answer is looked into: it may have had reasons of its own. */
  report(answered: boolean) {
    if (answered) this.set(true);
    else void this.probe();
  }

  /** Asks the service for a sign of life. */
  probe(): Promise<boolean> {
    this.asking ??= this.ask().finally(() => {
      this.asking = undefined;
    });
    return this.asking;
  }

  private async ask() {
    const request = { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(PATIENCE_MS) } as const;
    const answered =
      navigator.onLine &&
      (await fetch('/', request).then(
        () => true,
        () => false,
      ));
    this.set(answered);
    return answered;
  }

  /** The system tells when the network is back, not when the service is: that takes asking, less and less often. */
  @action private set(online: boolean) {
    this.online = online;
    clearTimeout(this.again);
    if (online) this.pause = PATIENCE_MS;
    else if (!document.hidden) {
      this.again = setTimeout(() => {
        this.pause = Math.min(REST_MS, this.pause * 2);
        void this.probe();
      }, this.pause);
    }
  }
}

export const connectivity = new Connectivity();

/** Tells of every change. The answer ends it. */
export const checkConnectivity = (onChange: (online: boolean) => void): (() => void) =>
  reaction(() => connectivity.online, onChange);
