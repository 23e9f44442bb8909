// The rooms of the house, from the ground up, and what each may use. Whoever crosses another line is named here.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';

/**
 * Maps each room's folder to the rooms that its files may import. Permission isn't passed on:
 * 'app/kit' may use 'app/nav' and lists 'app/device' itself, because having it through 'app/nav'
 * would not count.
 */
const below = {
  world: [],
  wire: [],
  'app/events': [],
  'app/reports': [],
  'app/device': ['app/events'],
  'app/texts': ['app/device'],
  'app/nav': ['app/device'],
  'app/net': ['app/device', 'app/events', 'app/reports', 'app/texts', 'wire'],
  'app/kit': ['app/device', 'app/nav', 'app/texts'],
  'app/media': ['app/device', 'app/events', 'app/kit', 'app/nav', 'app/reports', 'app/texts'],
  'app/session': ['app/device', 'app/events', 'app/kit', 'app/media', 'app/net', 'app/reports', 'app/texts', 'wire'],
  /** A feature uses every room below, and other features by their front doors. */
  'app/features': [
    'app/session',
    'app/media',
    'app/kit',
    'app/nav',
    'app/net',
    'app/reports',
    'app/texts',
    'app/device',
    'app/events',
    'wire',
  ],
  'app/shell': [
    'app/features',
    'app/session',
    'app/media',
    'app/kit',
    'app/nav',
    'app/net',
    'app/reports',
    'app/texts',
    'app/device',
    'app/events',
    'wire',
  ],
  'service/core': ['wire'],
  'service/files': ['service/core', 'service/store', 'wire'],
  'service/store': ['service/core', 'wire', 'world'],
  'service/account-chooser': ['service/core', 'service/store'],
  'service/model': ['service/core', 'service/store', 'world'],
  /** What two features need lies in the store. */
  'service/features': [
    'service/core',
    'service/files',
    'service/store',
    'service/model',
    'service/account-chooser',
    'wire',
    'world',
  ],
};
/** Where a room may be entered beside its index.ts. */
const sideDoors = [/^app\/texts\/dates$/, /^app\/kit\/(signs|lines)\b/, /^wire\/all$/, /^world\/(people|replies)$/];

/**
 * Matches the folder itself or anything under it; the slash keeps a folder like 'app/network' out
 * of 'app/net'. A path outside the table gives undefined.
 */
const roomOf = path => Object.keys(below).find(room => path === room || path.startsWith(`${room}/`));
const addresses = { '#/': 'app/', '#wire': 'wire', '#world': 'world', '#service/': 'service/' };
/**
 * Turns an import into a path from the root: '#/net' becomes 'app/net', and './x' in
 * 'app/kit/a.ts' becomes 'app/kit/x'. An unknown # prefix gives undefined, and the loop passes
 * over it.
 */
const resolve = (from, to) => {
  if (to.startsWith('.')) return normalize(join(dirname(from), to));
  const start = Object.keys(addresses).find(start => to.startsWith(start));
  return start && addresses[start] + to.slice(start.length);
};
/** A feature is a room of its own. */
const wingOf = path => (/^(app|service)\/features\/[^/]+/.exec(path) ?? [roomOf(path)])[0];

const broken = [];
// Windows lists paths with backslashes, while the table and the patterns are written with slashes.
for (const file of readdirSync('.', { recursive: true }).map(path => path.replaceAll('\\', '/'))) {
  if (!/^(app|wire|service|world)\/.*\.tsx?$/.test(file) || /\.test\.tsx?$/.test(file)) continue;
  const room = roomOf(file);
  const code = readFileSync(file, 'utf8');
  // Looks for any line that doesn't start like a re-export, a comment or an indented continuation.
  // `export const a = 1` is caught, `export { a } from './a'` is not.
  if (
    /^app\/.*\/index\.ts$/.test(file) &&
    /^(?!export [^=]* from |export \{|export type \{| {2}|\}|\/\/|$)/m.test(code)
  )
    broken.push(`${file}: a front door only re-exports; code in it drags everything into the first download`);
  // Comes after the front door check, so an index.ts under app/ that belongs to no room is still
  // held to that rule.
  if (!room) continue;
  // Finds static, dynamic and bare imports, but only in single quotes and only those starting with
  // # or a dot; packages are left alone.
  for (const [, to] of code.matchAll(/(?:\bfrom|\bimport\(|^import) ?'([#.][^']*)'/gm)) {
    const target = resolve(file, to);
    if (!target || wingOf(target) === wingOf(file)) continue;
    const other = roomOf(target);
    // The first rule that applies reports, so an import gets at most one message from this chain.
    // From a feature, '#/kit' passes, '#/kit/signs' passes as a side door, and '#/kit/other' is
    // told to use the front door.
    if (other && other !== room && !below[room].includes(other)) broken.push(`${file} may not use ${other}`);
    else if (/^service\/features\/\w.*\//.test(file) && /^service\/features\/(?!feature$)/.test(target))
      broken.push(`${file}: what ${wingOf(target)} knows lies in the store when another feature needs it`);
    else if (to.startsWith('#') && target !== wingOf(target) && !sideDoors.some(door => door.test(target)))
      broken.push(`${file}: enter ${wingOf(target)} by its front door, not by ${to}`);
    else if (to.startsWith('.') && file.startsWith('app/'))
      broken.push(`${file}: write #/… for another room, not ${to}`);
    // Stands apart from the chain because 'wire/all' is a listed side door and would pass there.
    if (room.startsWith('app/') && target === 'wire/all')
      broken.push(`${file}: the app takes the tables that it needs, not all`);
  }
}
// A folder that was renamed or removed would otherwise leave a rule behind that no file ever
// meets.
for (const room of Object.keys(below)) if (!existsSync(room)) broken.push(`There is no ${room} any more`);

// What isn't in its list is never found, and nothing else would say so.
const named = (list, folder) => {
  const lines = readFileSync(list, 'utf8');
  for (const name of readdirSync(folder).map(name => name.replace(/\.ts$/, '')))
    if (!/^(index|feature)$|\.test$/.test(name) && !new RegExp(`/${name}'`).test(lines))
      broken.push(`${list} doesn't name ${folder}/${name}`);
};
// For a file `chat.ts` the list must contain `/chat'`, the end of an import path. Files named
// index or feature, and tests, are exempt.
named('wire/endpoints/index.ts', 'wire/endpoints');
named('service/features/index.ts', 'service/features');
console.log(broken.length ? broken.join('\n') : 'Every arrow runs as the table says.');
// The exit code is what the test script reads to count this check as passed or failed.
process.exit(broken.length ? 1 : 0);
