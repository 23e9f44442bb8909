import { memo } from 'react';
import { type Segment, segments } from './segments';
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

const Paragraph = memo(({ kind, text }: Segment) => (
  <p className={`chat-paragraph ${kind === 'acted' ? 'chat-acted' : ''}`}>{text}</p>
));
