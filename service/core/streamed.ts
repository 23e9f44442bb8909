interface Options {
  envelope: (answer: unknown) => unknown;
  failure: (error: unknown) => unknown;
  onLeave: () => void;
}

/** Sends each record as a line of its own, and lets the handler finish even when nobody reads any more. */
export function streamed(records: AsyncGenerator, { envelope, failure, onLeave }: Options) {
  const encoder = new TextEncoder();
  let gone = false;
  const body = new ReadableStream<Uint8Array>({
    start(controller) {
      const send = (line: unknown) => {
        if (!gone) controller.enqueue(encoder.encode(`data:${JSON.stringify(line)}\n\n`));
      };
      const run = async () => {
        try {
          for await (const answer of records) send(envelope(answer));
        } catch (error) {
          send(failure(error));
        }
        if (!gone) controller.close();
      };
      void run();
    },
    cancel() {
      gone = true;
      onLeave();
    },
  });
  return new Response(body, {
    headers: { 'Content-Type': 'text/event-stream; charset=utf-8', 'Cache-Control': 'no-cache' },
  });
}
