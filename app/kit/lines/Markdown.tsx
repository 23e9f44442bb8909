import type { MarkedToken, Token } from 'marked';
import { createElement, memo, type ReactNode } from 'react';
import { isOurs, openOutside, safeUrl } from '#/device';
import { part } from '#/nav';
import { blocksOf, type Choice, type Formula } from './markdown';
import './markdown.css';

const FormulaView = part(() => import('./FormulaView'));

/**
 * A message in Markdown. It becomes elements, never HTML, so nothing that a reply writes can run.
 * While it grows, only blocks whose source changed are drawn again. `instead` stands where it can't be read as Markdown.
 */
export default function Markdown({ text, instead }: { text: string; instead?: ReactNode }) {
  const blocks = blocksOf(text);
  return blocks ? <div className="markdown">{eachOf(blocks, Block)}</div> : instead;
}

const Block = memo(
  ({ token }: { token: Token }) => drawn(token as MarkedToken | Choice | Formula | SourceTag),
  (before, now) => before.token.raw === now.token.raw && before.token.type === now.token.type,
);

type SourceTag = { type: 'sourceTag'; text: string };

const eachOf = (tokens: readonly Token[] = [], View = Block) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: a message only grows at its end.
  tokens.map((token, i) => <View key={i} token={token} />);

function drawn(token: MarkedToken | Choice | Formula | SourceTag): ReactNode {
  switch (token.type) {
    case 'paragraph':
    case 'choice':
      return <p>{eachOf(token.tokens)}</p>;
    case 'heading':
      return createElement(`h${token.depth}`, null, eachOf(token.tokens));
    case 'list':
      return createElement(token.ordered ? 'ol' : 'ul', { start: token.start || undefined }, eachOf(token.items));
    case 'list_item':
      return <li>{eachOf(token.tokens)}</li>;
    case 'checkbox':
      return token.checked ? '☑ ' : '☐ ';
    case 'blockquote':
      return <blockquote>{eachOf(token.tokens)}</blockquote>;
    case 'code':
      return <pre>{token.text}</pre>;
    case 'table':
      return (
        <table>
          <tbody>
            {[token.header, ...token.rows].map((row, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a table only grows at its end.
              <tr key={i}>
                {row.map((cell, at) => createElement(cell.header ? 'th' : 'td', { key: at }, eachOf(cell.tokens)))}
              </tr>
            ))}
          </tbody>
        </table>
      );
    case 'hr':
      return <hr />;
    case 'br':
      return <br />;
    case 'strong':
    case 'em':
    case 'del':
      return createElement(token.type, null, eachOf(token.tokens));
    case 'codespan':
      return <code>{token.text}</code>;
    case 'link':
      return <Link address={token.href}>{eachOf(token.tokens)}</Link>;
    case 'image':
      // A picture of elsewhere would tell its owner who reads this: it waits for a tap.
      return isOurs(token.href) ? (
        <img src={token.href} alt={token.text} loading="lazy" />
      ) : (
        <Link address={token.href}>{token.text || token.href}</Link>
      );
    case 'formula':
      return <FormulaView {...token} instead={token.source} />;
    case 'sourceTag':
      return <sup>{token.text}</sup>;
    case 'text':
      return token.tokens ? eachOf(token.tokens) : token.text;
    case 'escape':
      return token.text;
    case 'def':
      return null;
    default:
      // Raw HTML is shown as it was written.
      return token.raw;
  }
}

const isWebPage = (address: string) => /^https?:/i.test(address) && safeUrl(address) !== undefined;

function Link({ address, children }: { address: string; children: ReactNode }) {
  if (!isWebPage(address)) return children;
  return (
    <a
      href={address}
      onClick={event => {
        event.preventDefault();
        event.stopPropagation();
        openOutside(address);
      }}
    >
      {children}
    </a>
  );
}
