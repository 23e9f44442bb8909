// node --import tsx e2e/lost/main.ts [times] [seed]; HURRY=1 has answers come at once.
import { tryToLose } from './trials';

const [times = 60, seed = Date.now() % 1e6] = process.argv.slice(2).map(Number);
console.log(`${times} messages, seed ${seed}`);
const faults = await tryToLose({ times, seed, hurry: process.env.HURRY === '1', tell: console.log });
console.log(faults.length ? `\n${faults.join('\n')}` : '\nEach stands there once, has an answer and was paid once.');
process.exit(faults.length ? 1 : 0);
