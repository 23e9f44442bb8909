// `npm test`: installs what is missing, then types, lint, unit tests and journeys in a real browser.
import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { installPackages } from './install.mjs';

// The lock file and the scripts are addressed relative to the root, so this must come before
// anything else.
process.chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();
const { findChromium } = await import('./chromium.mjs');
/**
 * The browser tests start whatever CHROMIUM names, so its path is handed to every command through
 * the environment.
 */
const env = { ...process.env, CHROMIUM: findChromium() };

/**
 * Returns whether the command ended with code 0. A failure doesn't throw, so the remaining checks
 * still run and are counted.
 */
const run = (title, command, ...args) => {
  console.log(`\n— ${title}`);
  return (
    spawnSync(command === 'node' ? command : 'npx', command === 'node' ? args : [command, ...args], {
      stdio: 'inherit',
      env,
    }).status === 0
  );
};

const checks = [
  run('types', 'tsc'),
  run('what phones know', 'tsc', '-p', 'app'),
  run('rooms and arrows', 'node', 'scripts/rooms.mjs'),
  run('lint', 'biome', 'check', '--error-on-warnings', '.'),
  run('forgotten promises', 'oxlint', '--type-aware', 'app', 'wire', 'service', 'world', 'e2e'),
];
/**
 * A fresh folder for each run ensures that a results file found there was written by this run.
 */
const results = join(mkdtempSync(join(tmpdir(), 'melvo-')), 'tests.json');
const allWell = run('tests', 'vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${results}`);

const { numPassedTests, numFailedTests } = existsSync(results)
  ? JSON.parse(readFileSync(results, 'utf8'))
  : { numPassedTests: 0, numFailedTests: 0 };
/**
 * Each check counts like one test: with 98 tests passed, 2 failed and one of the five checks
 * broken, the totals are 102 and 3.
 */
const passed = numPassedTests + checks.filter(ok => ok).length;
// A test file that can't be read fails without a failed test.
const failed = (numFailedTests || (allWell ? 0 : 1)) + checks.filter(ok => !ok).length;
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
