import { paintAhead } from '#world';
import { startMelvo } from './server';

const { PORT = '5170', MELVO_DATA = 'data', MELVO_HOST } = process.env;
const site = process.argv.includes('--dev') ? undefined : 'dist';
const { address } = await startMelvo({ port: Number(PORT), data: MELVO_DATA, site, host: MELVO_HOST }).catch(error => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(
    `\n  Port ${PORT} is taken, perhaps by Melvo itself. PORT=${Number(PORT) + 1} npm start takes another one.\n`,
  );
  process.exit(1);
});
console.log(`\n  Melvo is running: ${address}\n`);
// Only the first start has pictures to paint: one at a time, beside those that are asked for.
await paintAhead(address).catch(error => console.error('Painting ahead stopped:', error));
