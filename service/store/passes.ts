// Some films and pages aren't everybody's: their addresses hold a pass, and are good for some hours.
import { createHmac, timingSafeEqual } from 'node:crypto';
import type { Database } from './Database';
import { secretOf } from './secrets';

/** The same address comes for so long, so that a browser knows what it has. It is good for at least as long after that. */
const SLOT = 6 * 3600 * 1000;

const sign = (db: Database, path: string, until: string) =>
  createHmac('sha256', secretOf(db, 'passes')).update(`${path} ${until}`).digest();

export function withPass(db: Database, path: string) {
  const until = String((Math.floor(Date.now() / SLOT) + 2) * SLOT);
  return `${path}?until=${until}&pass=${sign(db, path, until).toString('hex')}`;
}

export function mayPass(db: Database, address: string) {
  const { pathname, searchParams } = new URL(address);
  const until = searchParams.get('until') ?? '';
  const pass = Buffer.from(searchParams.get('pass') ?? '', 'hex');
  const good = sign(db, decodeURI(pathname), until);
  return Number(until) > Date.now() && pass.length === good.length && timingSafeEqual(pass, good);
}
