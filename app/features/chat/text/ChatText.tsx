import { memo, type Ref } from 'react';
import { segments } from './segments';
import './chat-text.css';

export interface ChatTextProps {
  text: string;
  /** Its own line breaks stay; else they are joined. */
  keepBreaks?: boolean;
  /** More of it is on its way. */
  growing?: boolean;
}

/** A message with its actions set apart. While it grows, only its last paragraph is drawn again. */
export const ChatText = ({ text, ...how }: ChatTextProps) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: a message only grows at its end.
  segments(text, how).map((segment, i) => <Paragraph key={i} {...segment} />);

interface ParagraphProps {
  kind: string;
  text?: string;
  ref?: Ref<HTMLParagraphElement>;
}

export const Paragraph = memo(({ kind, text, ref }: ParagraphProps) => (
  <p ref={ref} className={`chat-paragraph ${kind === 'acted' ? 'chat-acted' : ''}`}>
    {text}
  </p>
));
