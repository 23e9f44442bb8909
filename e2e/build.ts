import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

/** The built app, with the developer's pages. SITE_BUILT names one that stands already. */
export const SITE = process.env.SITE_BUILT || join(process.cwd(), 'node_modules/.cache/site');

/** Built once a run: before the journeys set out, each in a thread of its own. */
export function build() {
  if (process.env.SITE_BUILT && existsSync(SITE)) return;
  execFileSync('npx', ['vite', 'build', '--mode', 'developer', '--outDir', SITE, '--logLevel', 'warn'], {
    env: { ...process.env, NODE_ENV: 'production' },
  });
  process.env.SITE_BUILT = SITE;
}
export default build;
