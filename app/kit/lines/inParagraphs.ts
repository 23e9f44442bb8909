/** Sets every *action* on a paragraph of its own, as it is easiest to edit. */
export const inParagraphs = (message: string) =>
  message
    .split(/(\*.*?\*)/)
    .map(part => part.trim())
    .filter(part => part && part !== '**')
    .join('\n\n');
