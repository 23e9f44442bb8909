// `npm start`: install, build, serve. `npm run dev`: the same app with instant reload.
import { execSync, spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { installPackages } from './install.mjs';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();
const developing = process.argv.includes('--dev');
if (!developing) execSync('npx vite build --logLevel warn', { stdio: 'inherit' });
// A change of the service starts it anew; the app reloads by itself.
const watch = developing ? ['--watch', '--watch-preserve-output'] : [];
const service = spawn(process.execPath, [...watch, '--import', 'tsx', 'service/main.ts', ...process.argv.slice(2)], {
  stdio: 'inherit',
  // Painting needs megabytes again and again. Where the C library holds on to them, a picture takes a third of the time.
  env: { MALLOC_TOP_PAD_: String(64 * 1024 * 1024), ...process.env },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => service.kill(signal));
service.on('exit', code => process.exit(code ?? 0));
