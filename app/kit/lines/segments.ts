/** A message told apart: what is said, and *what is done*. */
export interface Segment {
  kind: 'said' | 'acted';
  text: string;
}

const ACTION = /\*(.*?)\*/g;
const QUOTE = /"[^"]*"/g;

/** A quotation with a word right behind it gets a line of its own. */
const said = (text: string): Segment => ({
  kind: 'said',
  text: text
    .replace(QUOTE, (quote, at: number) =>
      /^[\p{L}\p{N}"]/u.test(text.slice(at + quote.length)) ? `${quote}\n` : quote,
    )
    .trim(),
});

/**
 * Splits a message. Its line breaks are joined by a blank unless they are to be kept.
 * While it is still `growing`, an action without its closing asterisk already counts as one.
 */
export function segments(message: string, { keepBreaks = false, growing = false } = {}): Segment[] {
  let text = message.trim().replaceAll('**', '').replaceAll('\\n', '\n');
  if (!keepBreaks) text = text.replace(/\s*\n\s*/g, ' ');
  const found: Segment[] = [];
  let end = 0;
  for (const match of text.matchAll(ACTION)) {
    found.push(said(text.slice(end, match.index)), { kind: 'acted', text: match[1].trim() });
    end = match.index + match[0].length;
  }
  const rest = text.slice(end);
  const open = growing ? rest.indexOf('*') : -1;
  if (open < 0) found.push(said(rest));
  else found.push(said(rest.slice(0, open)), { kind: 'acted', text: rest.slice(open + 1) });
  return found.filter(segment => segment.text);
}

/** Whether a line is so long that it fills the bubble. Saying so spares the browser half of its work while a reply grows. */
export const fillsBubble = (text: string) => /[^\n*]{90}/.test(text);
