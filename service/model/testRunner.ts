import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import type { Turn } from './completion';

/** Pieces of an answer, and the milliseconds between them; at `null` the line breaks, at `false` there is no more room. */
type Script = (string | number | null | false)[];

/** For tests: a small runner of a model that says what it was told to. */
export async function startRunner() {
  const runner = {
    says: ['Hello.'] as Script | ((turns: Turn[]) => Script),
    /** What it was asked, and with which key. */
    heard: [] as { messages: Turn[]; model?: string; key?: string }[],
    address: '',
    stop: () => void server.close().closeAllConnections(),
  };
  const server = createServer(async (request, response) => {
    let body = '';
    for await (const piece of request) body += piece;
    const asked = JSON.parse(body);
    runner.heard.push({ ...asked, key: request.headers.authorization });
    response.writeHead(request.url === '/v1/chat/completions' ? 200 : 404, { 'Content-Type': 'text/event-stream' });
    const { says } = runner;
    for (const piece of typeof says === 'function' ? says(asked.messages) : says) {
      if (piece === null) {
        // What was said before has arrived.
        await wait(20);
        return response.destroy();
      }
      if (typeof piece === 'number') await wait(piece);
      else {
        const choice = piece ? { delta: { content: piece } } : { delta: {}, finish_reason: 'length' };
        response.write(`data: ${JSON.stringify({ choices: [choice] })}\n\n`);
      }
    }
    response.end('data: [DONE]\n\n');
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');
  runner.address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/v1`;
  return runner;
}
