// The one way to report what happens: `SensorsUtil.reportTabClick(2)`. Nothing here ever fails its caller.
import { common } from './common';
import type { Properties, Report, Rows } from './rows';

type Sdk = {
  use(part: object): void;
  init(settings: object): void;
  quick(what: string): void;
  track(event: string, properties: Properties): void;
  login(id: string): void;
  logout(): void;
};

let sdk: Sdk | undefined;
let user = '';
/** Their id, empty while nobody is signed in. */
export const whoUses = () => user;
/** The collector's client is slow to take a report: each one waits until nothing else is to do. */
const waiting: Required<Report>[] = [];

function send(report: Required<Report>) {
  if (waiting.length < 500) waiting.push(report);
  if (sdk && waiting.length === 1) whenIdle(sendNext);
}

function sendNext() {
  const { event, properties } = waiting.shift()!;
  sdk!.track(event, properties);
  if (waiting.length) whenIdle(sendNext);
}

/** Runs once nothing moves: between two frames of a scroll little time is left. */
function whenIdle(run: () => void, latest = Date.now() + 5000) {
  if ('requestIdleCallback' in window)
    requestIdleCallback(idle => (idle.timeRemaining() > 20 || Date.now() > latest ? run() : whenIdle(run, latest)));
  else setTimeout(run, 100);
}

function reportEvent(event: string, properties: Properties = {}) {
  const sent: Properties = { App_Name: 'Melvo' };
  for (const [key, value] of Object.entries(properties)) {
    sent[key] = typeof value === 'string' ? value.replaceAll(' ', '') : value;
  }
  send({ event, properties: sent });
}

type Reporters<R extends Rows> = { [K in keyof R]: (...args: Parameters<R[K]>) => void };

const reportersOf = <R extends Rows>(rows: R) =>
  Object.fromEntries(
    Object.entries(rows).map(([name, report]) => [
      name,
      (...args: never[]) => {
        for (const { event, properties } of [report(...args)].flat()) reportEvent(event, properties);
      },
    ]),
  ) as unknown as Reporters<R>;

export const SensorsUtil = {
  ...reportersOf(common),
  reportEvent,

  /** Ties what follows to an account; an empty id to nobody. */
  updateLoginID(id: string) {
    user = id;
    if (id) sdk?.login(id);
    else sdk?.logout();
  },
};

/** What a feature reports, and with it what every page may: `export const SensorsUtil = reportsOf({ … })`. */
export const reportsOf = <R extends Rows>(rows: R) => ({ ...SensorsUtil, ...reportersOf(rows) });

export const SensorManager = {
  /** Fetches the collector's client and sends what has waited. */
  async init(collector: string) {
    const [module, { parcels }] = await Promise.all([import('sa-sdk-javascript'), import('./parcels')]);
    const client = module.default as unknown as Sdk;
    client.use(parcels(collector));
    client.init({
      server_url: collector,
      show_log: false,
      heatmap: { clickmap: 'not_collect', scroll_notice_map: 'not_collect' },
    });
    sdk = client;
    if (user) client.login(user);
    if (waiting.length) whenIdle(sendNext);
  },
};
