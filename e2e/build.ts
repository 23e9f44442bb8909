import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

/** The built app, with the developer's pages. */
export const SITE = join(process.cwd(), 'node_modules/.cache/site');

/** Built once a run: before the journeys set out, each in a thread of its own. */
export function build() {
  if (process.env.SITE_BUILT && existsSync(SITE)) return;
  execFileSync('npx', ['vite', 'build', '--mode', 'developer', '--outDir', SITE, '--logLevel', 'warn'], {
    env: { ...process.env, NODE_ENV: 'production' },
  });
  process.env.SITE_BUILT = '1';
}
export default build;
