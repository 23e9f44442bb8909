import { createServer } from 'node:http';
import { type AddressInfo, isIP } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { makeService } from './service';
import { serveSite } from './site';

interface Options {
  /** 0 takes any free port. */
  port: number;
  /** Where everything the service keeps lies. */
  data: string;
  /** The built app; without it the app is served from its sources, with instant reload. */
  site?: string;
  /** A name by which others reach this machine. Without one nobody else does. */
  host?: string;
  /** Replies come at once, without the time that a person would take. */
  hurry?: boolean;
}

/** A page of elsewhere can have its own name lead here, but neither an address nor localhost. */
const isMeant = (host = '', name?: string) => {
  const called = host.replace(/:\d+$/, '').toLowerCase();
  return /(^|\.)localhost$/.test(called) || called === name || isIP(called.replace(/^\[|]$/g, '')) > 0;
};

/** One process for everything: it serves the app and answers its requests. */
export async function startMelvo({ port, data, site, host, hurry }: Options) {
  const service = makeService({ folder: data, hurry });
  const answer = getRequestListener(service.fetch);
  // Chat texts travel in the query of a GET, where a Chinese letter takes nine bytes.
  const server = createServer({ maxHeaderSize: 131_072 });
  const serve = await serveSite(site, server);
  server.on('request', (request, response) => {
    response.setHeader('X-Content-Type-Options', 'nosniff');
    if (!isMeant(request.headers.host, host?.toLowerCase()))
      response.writeHead(403).end('Melvo isn’t known by this name. MELVO_HOST tells it one.');
    else if (service.serves(request.url ?? '/')) void answer(request, response);
    else serve(request, response);
  });
  await new Promise<void>((resolve, reject) =>
    server.once('error', reject).listen(port, host ? undefined : '127.0.0.1', resolve),
  );
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    async stop() {
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
    },
  };
}
