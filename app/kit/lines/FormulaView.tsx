import katex from 'katex';
import 'katex/dist/katex.min.css';
import type { Formula } from './markdown';

function setIn(source: string, displayMode: boolean) {
  try {
    return katex.renderToString(source.trim(), { displayMode, throwOnError: false, maxSize: 20 });
  } catch {
    // It went so deep that setting it ran out of room.
  }
}

export default function FormulaView({ source, isBlock }: Formula) {
  const html = setIn(source, isBlock);
  if (!html) return source;
  // biome-ignore lint/security/noDangerouslySetInnerHtml: KaTeX wrote it, which escapes what it is given.
  return <span dangerouslySetInnerHTML={{ __html: html }} />;
}
