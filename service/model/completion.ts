// The chat-completions protocol, as local model runners and hosted models speak it.

export interface Turn {
  role: 'system' | 'user' | 'assistant';
  content: string;
}

interface Options {
  /** Letters that the answer may have: it takes no more tokens than that. */
  longest: number;
  warmth: number;
  signal: AbortSignal;
}

interface Piece {
  choices?: { delta?: { content?: string | null }; finish_reason?: string | null }[];
}

/** Whoever runs the service may have set a model. */
export const hasModel = () => Boolean(process.env.MODEL_URL);

/** What the model says, as it comes. Fails when it doesn't come to its end; no failure names the address or the key. */
export async function* completion(messages: Turn[], { longest, warmth, signal }: Options) {
  const { MODEL_URL = '', MODEL_KEY, MODEL } = process.env;
  const failure = (reason: string) => new Error(signal.aborted ? 'it is too slow' : reason);
  const answer = await fetch(`${MODEL_URL.replace(/(\/chat\/completions)?\/*$/, '')}/chat/completions`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...(MODEL_KEY && { Authorization: `Bearer ${MODEL_KEY}` }) },
    body: JSON.stringify({ model: MODEL, messages, max_tokens: longest, temperature: warmth, stream: true }),
    signal,
  }).catch(() => undefined);
  if (!answer) throw failure('it can’t be reached');
  if (!answer.ok || !answer.body) throw failure(`it refuses with status ${answer.status}`);

  const body = answer.body.pipeThrough(new TextDecoderStream()).getReader();
  for (let left = ''; ; ) {
    const { value = '' } = await body.read().catch(() => ({ value: '' }));
    if (!value) throw failure('it broke off');
    const lines = (left + value).split('\n');
    left = lines.pop()!;
    for (const line of lines) {
      const data = /^data:(.*)/.exec(line)?.[1]?.trim();
      if (!data) continue;
      if (data === '[DONE]') return;
      const [choice] = read(data).choices ?? [];
      if (choice?.delta?.content) yield choice.delta.content;
      // Neither is an end: it ran out of room, or its maker stopped it.
      if (/^(?:length|content_filter)$/.test(choice?.finish_reason ?? '')) throw failure('it was cut off');
    }
  }
}

function read(data: string): Piece {
  try {
    return JSON.parse(data);
  } catch {
    throw new Error('it speaks another protocol');
  }
}
