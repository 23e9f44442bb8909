/*
 * Finds a browser for the tests and returns its path, trying the environment and the PATH before a
 * fixed place on macOS or an installation through apt. The search runs anew after installing, and
 * throws if it still finds nothing.
 */
import { execSync } from 'node:child_process';

const find = name => {
  try {
    return execSync(`command -v ${name}`, { encoding: 'utf8', shell: '/bin/sh' }).trim();
  } catch {
    // `command -v` fails for an unknown name and execSync then throws; the empty string lets the
    // caller's search move on.
    return '';
  }
};

/** The browser for the journeys: CHROMIUM, one on the PATH, or installed now where apt can. */
export function findChromium() {
  const names = ['chromium', 'chromium-browser', 'google-chrome'];
  const mac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
  const found = () => process.env.CHROMIUM || names.map(find).find(Boolean);
  if (found()) return found();
  if (process.platform === 'darwin') return mac;
  if (find('apt-get')) {
    console.log('Installing Chromium …');
    const sudo = process.getuid?.() === 0 ? '' : 'sudo ';
    execSync(`${sudo}apt-get update -qq && ${sudo}apt-get install -y -qq chromium`, {
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  }
  if (!found()) throw new Error('The journeys need Chromium: install it or name it in CHROMIUM.');
  return found();
}
