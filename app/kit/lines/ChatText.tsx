import { part } from '#/nav';
import { Paragraph } from './Paragraph';
import { fillsBubble, segments } from './segments';

const Markdown = part(() => import('./Markdown'));

export interface ChatTextProps {
  text: string;
  /** Its own line breaks stay; else they are joined. */
  keepBreaks?: boolean;
  isMarkdown?: boolean;
  /** More of it is on its way. */
  growing?: boolean;
}

/** What somebody says, with their *actions* set apart. While it grows, only its last paragraph is drawn again. */
export function ChatText({ text, isMarkdown, ...how }: ChatTextProps) {
  const paragraphs = <Paragraphs text={text} {...how} />;
  return (
    <div className={fillsBubble(text) ? 'w-310 max-w-full' : ''}>
      {isMarkdown ? <Markdown text={text} instead={paragraphs} /> : paragraphs}
    </div>
  );
}

const Paragraphs = ({ text, ...how }: Omit<ChatTextProps, 'isMarkdown'>) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: a message only grows at its end.
  segments(text, how).map((segment, i) => <Paragraph key={i} {...segment} />);
