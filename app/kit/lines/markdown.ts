// What replies write: Markdown, and beside it formulas, ticked choices and numbers of sources.
import { Marked, type Token, type TokenizerExtension, type Tokens } from 'marked';

export interface Formula {
  type: 'formula';
  raw: string;
  source: string;
  isBlock: boolean;
}

const formula = (level: 'block' | 'inline', start: RegExp, whole: RegExp): TokenizerExtension => ({
  name: `${level}Formula`,
  level,
  start: source => start.exec(source)?.index,
  tokenizer(source) {
    const found = whole.exec(source);
    if (!found) return;
    return { type: 'formula', raw: found[0], source: found[1] ?? found[2], isBlock: level === 'block' };
  },
});

const signs: Record<string, string> = { '( ': '○', '(x': '◉', '[ ': '☐', '[x': '☑' };

/** A line that begins with a ring or a box, ticked or not. */
export interface Choice {
  type: 'choice';
  raw: string;
  tokens: Token[];
}

const choice: TokenizerExtension = {
  name: 'choice',
  level: 'block',
  start: source => /^[([][ x][)\]] /m.exec(source)?.index,
  tokenizer(source) {
    const found = /^([([][ x])[)\]] ([^\n]+)(?:\n|$)/.exec(source);
    if (!found) return;
    return { type: 'choice', raw: found[0], tokens: this.lexer.inlineTokens(`${signs[found[1]]} ${found[2]}`) };
  },
};

/** "[2]" behind a sentence names a source. */
const sourceTag: TokenizerExtension = {
  name: 'sourceTag',
  level: 'inline',
  start: source => /\[\d/.exec(source)?.index,
  tokenizer(source) {
    const found = /^\[(\d{1,3})\](?![([])/.exec(source);
    return found ? { type: 'sourceTag', raw: found[0], text: found[1] } : undefined;
  },
};

const marked = new Marked({
  breaks: true,
  extensions: [
    choice,
    sourceTag,
    formula('block', /\$\$|\\\[/, /^(?:\$\$([\s\S]+?)\$\$|\\\[([\s\S]+?)\\\])(?:\n|$)/),
    formula('inline', /\$|\\\(/, /^(?:\$([^\s$](?:[^$\n]*[^\s$])?)\$(?!\d)|\\\(([^\n]+?)\\\))/),
  ],
});

/** Quotes in quotes and lists in lists: what goes further down says nothing to a reader, and a browser can't draw it. */
const DEEPEST = 20;

const isDeep = (tokens: readonly Tokens.Generic[] = [], depth = 1): boolean =>
  depth > DEEPEST || tokens.some(({ tokens, items = tokens }) => isDeep(items, depth + 1));

/** The paragraphs, lists and so on of a message; undefined when it is better read as it was written. */
export function blocksOf(message: string): Token[] | undefined {
  try {
    const blocks = marked.lexer(message.replace(/\(\n/g, '(').replace(/\n\)/g, ')'));
    return isDeep(blocks) ? undefined : blocks.filter(({ type }) => type !== 'space');
  } catch {
    // It went so deep that reading it ran out of room.
  }
}
