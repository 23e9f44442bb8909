/** The lines of an answer as they arrive. Leaving the loop ends the request. */
export async function* linesOf(body: ReadableStream<Uint8Array>): AsyncGenerator<string, void> {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  let rest = '';
  try {
    for (let done = false; !done; ) {
      const chunk = await reader.read();
      done = chunk.done;
      // The decoder keeps the bytes of a character that goes on in the next chunk.
      const lines = (rest + decoder.decode(chunk.value, { stream: !done })).split(/\r\n|\n|\r/);
      rest = done ? '' : lines.pop()!;
      yield* lines;
    }
  } finally {
    reader.cancel().catch(() => {});
  }
}
