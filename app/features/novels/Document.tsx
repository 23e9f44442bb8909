import { createElement, Fragment, memo, type ReactNode, useMemo } from 'react';
import { isOurs } from '#/device';

/** Anything else loses its tag and keeps its words. */
const kept = new Set(
  'p h1 h2 h3 h4 h5 h6 em i strong b u s small sub sup br hr blockquote ul ol li figure figcaption'.split(' '),
);
/** These have no words for a reader. */
const dropped = new Set(
  'script style template noscript iframe object embed svg math title textarea select button'.split(' '),
);

/** The document becomes elements, never HTML: nothing in it runs, and no attribute of it counts. */
function drawn(node: Node, key: number): ReactNode {
  if (node instanceof Text) return node.data;
  if (!(node instanceof Element) || dropped.has(node.localName)) return null;
  if (node instanceof HTMLImageElement) {
    const src = node.getAttribute('src') ?? '';
    // A picture of elsewhere would tell its owner who reads this.
    return src && isOurs(src) ? <img key={key} src={src} alt={node.alt} loading="lazy" /> : node.alt;
  }
  const children = Array.from(node.childNodes, drawn);
  return createElement(
    kept.has(node.localName) ? node.localName : Fragment,
    { key },
    children.length ? children : null,
  );
}

/** What a page of a novel says. */
export const Document = memo(({ html }: { html: string }) =>
  useMemo(() => Array.from(new DOMParser().parseFromString(html, 'text/html').body.childNodes, drawn), [html]),
);
