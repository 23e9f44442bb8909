/*
 * Lets tests talk to a service within the same process, through its `fetch` and without a network.
 * A call by name looks up its endpoint, writes the arguments, signs and sends them, and reads the
 * answer back into its type. The key is the state that a phone changes: signing in replaces it,
 * and what is sent afterwards is signed with the new one.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type AnswerOf, type ArgumentsOf, type Endpoint, signatureOf, writeParams } from '#wire';
import { endpoints } from '#wire/all';
import { makeService } from './service';

type Endpoints = typeof endpoints;
export interface Envelope<T = unknown> {
  code: number;
  msg: string;
  data: T;
}

interface Service {
  fetch: (request: Request) => Response | Promise<Response>;
}

/** For tests: a service of its own, in a hurry. */
export const serviceForTests = (folder = mkdtempSync(join(tmpdir(), 'melvo-'))) => ({
  folder,
  ...makeService({ folder, hurry: true }),
});

/** For tests: a phone with an account of its own. */
export async function signedIn(service: Service = serviceForTests()) {
  const phone = new Phone(service);
  await phone.signIn();
  return phone;
}

/** For tests: a phone that asks a service as the app does. */
export class Phone {
  /**
   * Signs the first login, until signIn puts the account's key in its place.
   */
  key = 'a0b1c2d3e4f5a0b1c2d3e4f5a0b1c2d3';

  constructor(
    private readonly service: Service,
    readonly installation: string = crypto.randomUUID(),
  ) {}

  /** `actId`: the same over all tries. */
  send(method: string, path: string, values: object = {}, changed: Record<string, string> = {}, actId = '') {
    // The same seed must be signed and sent. `changed` is spread last, so a test can replace any
    // signed value, even the signature.
    const seed = String(Date.now());
    const signed = { ...values, seed, apikey: this.key, sign: signatureOf(this.key, seed), ...changed };
    const headers = { 'x-uuid': this.installation, 'content-type': 'application/json', 'idempotency-key': actId };
    return Promise.resolve(
      this.service.fetch(
        method === 'GET'
          ? new Request(`http://localhost/api${path}?${new URLSearchParams(signed as Record<string, string>)}`, {
              headers,
            })
          : new Request(`http://localhost/api${path}`, { method, headers, body: JSON.stringify(signed) }),
      ),
    );
  }

  async ask<N extends keyof Endpoints>(
    name: N,
    args: ArgumentsOf<Endpoints[N]>,
  ): Promise<Envelope<AnswerOf<Endpoints[N]>>> {
    const { method, path, params, answer, reads } = endpoints[name] as Endpoint;
    // Each call that isn't a read gets a new id; to repeat one under the same id, use `send`.
    const actId = reads ? '' : crypto.randomUUID();
    const envelope: Envelope = await (await this.send(method, path, writeParams(params, args), {}, actId)).json();
    // Data is read into its type only at code 0. Otherwise it stays as it came, whatever the type
    // says, so look at the code first.
    return { ...envelope, data: (envelope.code === 0 ? answer.read(envelope.data) : envelope.data) as never };
  }

  async signIn() {
    const { data } = await this.ask('freeLogin', {});
    this.key = data.apikey;
    return data;
  }
}
