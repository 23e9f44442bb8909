// `npm test`: installs what is missing, then types, lint, unit tests and journeys in a real browser.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { installPackages } from './install.mjs';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();
const { findChromium } = await import('./chromium.mjs');
const chromium = findChromium();

const run = (title, command, args) => {
  console.log(`\n— ${title}`);
  return (
    spawnSync('npx', [command, ...args], { stdio: 'inherit', env: { ...process.env, CHROMIUM: chromium } }).status === 0
  );
};

const results = join(mkdtempSync(join(tmpdir(), 'melvo-')), 'tests.json');
const checks = [
  run('types', 'tsc', []),
  run('lint', 'biome', ['check', '--error-on-warnings', '.']),
  run('forgotten promises', 'oxlint', ['--type-aware', 'app', 'wire', 'service', 'e2e']),
];
checks.push(run('tests', 'vitest', ['run', '--reporter=default', '--reporter=json', `--outputFile.json=${results}`]));

let counts = { numPassedTests: 0, numFailedTests: 0 };
try {
  counts = JSON.parse(readFileSync(results, 'utf8'));
} catch {
  // vitest itself failed; that counts as a failed check below.
}
const failed =
  counts.numFailedTests + checks.slice(0, 3).filter(ok => !ok).length + (!checks[3] && !counts.numFailedTests ? 1 : 0);
console.log(`\n${counts.numPassedTests + checks.slice(0, 3).filter(Boolean).length} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
