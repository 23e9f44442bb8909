import { callsOf } from '#/net';
import { novels } from '#wire';

export const Networking = callsOf(novels);

/** The document of a page. It lies behind an address of its own, and nothing is said to it but that. */
export async function getHtml(link: string): Promise<string> {
  try {
    const answer = await fetch(link, { credentials: 'omit', signal: AbortSignal.timeout(30_000) });
    return answer.ok ? await answer.text() : '';
  } catch {
    return '';
  }
}
