import katex from 'katex';
import 'katex/dist/katex.min.css';
import type { Formula } from './markdown';

export default function FormulaView({ source, isBlock }: Formula) {
  const html = katex.renderToString(source.trim(), { displayMode: isBlock, throwOnError: false });
  // biome-ignore lint/security/noDangerouslySetInnerHtml: KaTeX wrote it, which escapes what it is given.
  return <span dangerouslySetInnerHTML={{ __html: html }} />;
}
