/*
 * Draws one paragraph, and draws it again only when a prop changes.
 */
import { memo, type Ref } from 'react';
import './paragraph.css';

interface ParagraphProps {
  kind: string;
  /**
   * GrowingText leaves it out for its last paragraph and writes there through the ref.
   */
  text?: string;
  ref?: Ref<HTMLParagraphElement>;
}

/** Something said, or something done. */
export const Paragraph = memo(({ kind, text, ref }: ParagraphProps) => (
  <p ref={ref} className={`chat-paragraph ${kind === 'acted' ? 'chat-acted' : ''}`}>
    {text}
  </p>
));
