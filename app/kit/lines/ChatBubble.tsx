import type { ComponentProps, CSSProperties } from 'react';
import { ChatBubblePathImage } from './ChatBubblePathImage';
import { ChatBubbleTypeConfig } from './ChatBubbleTypeConfig';
import './chat-bubble.css';

export interface ChatBubbleProps extends ComponentProps<'div'> {
  /** The user's own, at the end of the row. */
  isMine?: boolean;
  /** One of the decorated styles, 2 to 19. */
  bubbleId?: number;
  /** How large its letters are, in design points. */
  letters?: number;
}

/** What a message lies in. Its texts take their colours from it. */
export function ChatBubble({ isMine = false, bubbleId = 1, letters, className = '', ...rest }: ChatBubbleProps) {
  return (
    <div
      className={`chat-bubble ${isMine ? 'chat-bubble-mine' : ''} ${className}`}
      style={{ '--letters': letters, ...decorated(bubbleId, isMine) }}
      {...rest}
    />
  );
}

/** The style's drawing is stretched in its middle only, so that its corners stay as drawn. */
function decorated(id: number, isMine: boolean): CSSProperties | undefined {
  const colours = ChatBubbleTypeConfig.colours(id);
  if (!colours) return;
  return {
    '--said': colours.said,
    '--acted': colours.acted,
    '--voice': colours.voice,
    '--on-voice': '#fff',
    ...ChatBubblePathImage.asset(id, isMine),
  };
}
