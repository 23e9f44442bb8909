import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { makeService } from './service';
import { serveSite } from './site';

interface Options {
  /** 0 takes any free port. */
  port: number;
  /** Where everything the service keeps lies. */
  data: string;
  /** The built app; without it the app is served from its sources, with instant reload. */
  site?: string;
}

/** One process for everything: it serves the app and answers its requests. */
export async function startMelvo({ port, data, site }: Options) {
  const service = makeService({ folder: data });
  // Chat texts travel in the query of a GET, where a Chinese letter takes nine bytes.
  const server = createServer({ maxHeaderSize: 131_072 });
  const serve = await serveSite(site, server);
  server.on('request', (request, response) => {
    if (service.serves(request.url ?? '/')) service.answer(request, response);
    else serve(request, response);
  });
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, resolve));
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    async stop() {
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
    },
  };
}
