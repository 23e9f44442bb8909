import { useState } from 'react';
import './loading.css';
import { S } from './texts';

/** Stands in a bubble while somebody thinks: a line that writes itself, and a word of patience. */
export function ChatItemLoadingWidget() {
  const [text] = useState(
    () => [S.chatBotLoading0, S.chatBotLoading1, S.chatBotLoading2][Math.floor(Math.random() * 3)],
  );
  return (
    <div className="chat-loading">
      <svg viewBox="0 0 30 16" aria-hidden>
        <path d="M2 12c3-9 6-10 7-6s-2 8 1 7 4-9 6.5-8.5S16 13 19 12s3-6 5.5-6S25 12 28 10.5" pathLength="1" />
      </svg>
      {text}
    </div>
  );
}
