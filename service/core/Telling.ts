interface Options {
  envelope: (answer: unknown) => unknown;
  failure: (error: unknown) => unknown;
  onEnd: () => void;
}

type Listener = ReadableStreamDefaultController<Uint8Array>;

const encoder = new TextEncoder();

/**
 * An answer that goes out line by line. It is written to its end even when nobody listens any more; whoever lost the
 * line in between can listen again, from the beginning.
 */
export class Telling {
  private readonly said: Uint8Array[] = [];
  private readonly listeners = new Set<Listener>();
  private isOver = false;

  constructor(private readonly options: Options) {}

  get isHeard() {
    return this.listeners.size > 0;
  }

  async tell(records: AsyncGenerator) {
    const { envelope, failure, onEnd } = this.options;
    try {
      for await (const answer of records) this.say(envelope(answer));
    } catch (error) {
      this.say(failure(error));
    }
    this.isOver = true;
    onEnd();
    for (const listener of this.listeners) listener.close();
  }

  private say(line: unknown) {
    const bytes = encoder.encode(`data:${JSON.stringify(line)}\n\n`);
    this.said.push(bytes);
    for (const listener of this.listeners) listener.enqueue(bytes);
  }

  listen() {
    let own: Listener;
    const body = new ReadableStream<Uint8Array>({
      start: listener => {
        own = listener;
        for (const bytes of this.said) listener.enqueue(bytes);
        if (this.isOver) listener.close();
        else this.listeners.add(listener);
      },
      cancel: () => void this.listeners.delete(own),
    });
    return new Response(body, {
      headers: { 'Content-Type': 'text/event-stream; charset=utf-8', 'Cache-Control': 'no-cache' },
    });
  }
}
