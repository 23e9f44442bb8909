import { startMelvo } from './server';

const { PORT = '5170', MELVO_DATA = 'data' } = process.env;
const site = process.argv.includes('--dev') ? undefined : 'dist';
const { address } = await startMelvo({ port: Number(PORT), data: MELVO_DATA, site });
console.log(`\n  Melvo is running: ${address}\n`);
