/*
 * Shows suggested replies as a row of buttons; a tap reports its place in the row, then hands the
 * text to `onSay`.
 */
import { SendHorizontal, Sparkles } from 'lucide-react';
import { Tap } from '#/kit';
import './chat-ai-reply-mine.css';
import { SensorsUtil } from '../reports';
import { S } from '../texts';

/** What the user might say next, side by side: the partner stays in sight. A tap says it. */
export function ChatAiReplyMine({ replies, onSay }: { replies: readonly string[]; onSay: (text: string) => unknown }) {
  if (!replies.length) return null;
  // The index counts from 0, so a tap on the third reply reports 2. The result of `onSay` is not
  // waited for.
  const say = (text: string, index: number) => {
    SensorsUtil.reportMsgChoiceSendMessage(index);
    void onSay(text);
  };
  // The text serves as key, so the same reply mustn't come twice.
  return (
    <section aria-label={S.RecommendedReply} className="chat-suggestions">
      <Sparkles className="size-18 shrink-0 text-(--main)" aria-hidden />
      {replies.map((text, i) => (
        <Tap key={text} className="chat-suggestion" onClick={() => say(text, i)}>
          <span className="line-clamp-3 [unicode-bidi:plaintext]">{text}</span>
          <SendHorizontal className="size-16 shrink-0 text-(--main) rtl:-scale-x-100" aria-hidden />
        </Tap>
      ))}
    </section>
  );
}
