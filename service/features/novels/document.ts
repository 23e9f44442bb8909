/*
 * Turns a chapter's plain text into HTML: blank lines part paragraphs, *asterisks* become emphasis
 * and single line breaks stay.
 */
import type { Novel } from '#world';

const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };
const escaped = (text: string) => text.replace(/[&<>]/g, sign => signs[sign]!);

/**
 * Reading progress divides by this count, too. It is at least 1, even for an empty text.
 */
export const paragraphsOf = ({ text }: Novel['chapters'][number]) => text.split(/\n\s*\n/);

/**
 * Escaping comes first; afterwards it would spoil the tags added here.
 */
const written = (paragraph: string) =>
  escaped(paragraph)
    .replace(/\*(.+?)\*/gs, '<em>$1</em>')
    .replaceAll('\n', '<br>');

/** A chapter as the app fetches it. */
export const documentOf = (chapter: Novel['chapters'][number]) =>
  paragraphsOf(chapter)
    .map(paragraph => `<p>${written(paragraph)}</p>`)
    .join('\n');
