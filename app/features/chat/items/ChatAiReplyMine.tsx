import { SendHorizontal, Sparkles } from 'lucide-react';
import { Tap } from '#/kit';
import './chat-ai-reply-mine.css';
import { SensorsUtil } from '../reports';
import { S } from '../texts';

/** What the user might say next, on their side of the chat. A tap says it. */
export function ChatAiReplyMine({ replies, onSay }: { replies: readonly string[]; onSay: (text: string) => unknown }) {
  if (!replies.length) return null;
  const say = (text: string, index: number) => {
    SensorsUtil.reportMsgChoiceSendMessage(index);
    void onSay(text);
  };
  return (
    <section className="chat-suggestions mt-12 ms-26 rounded-17 bg-[#262626] p-12">
      <h3 className="flex items-center gap-4 text-12 text-[#fff9]">
        <Sparkles className="size-16 text-main" />
        {S.RecommendedReply}
      </h3>
      {replies.map((text, i) => (
        <Tap
          key={text}
          className="mt-8 flex w-full items-center rounded-12 bg-main/15 ps-12 text-start text-14 leading-20 font-medium text-white"
          onClick={() => say(text, i)}
        >
          <span className="line-clamp-5 min-w-0 flex-1 py-10 [unicode-bidi:plaintext]">{text}</span>
          <span className="grid size-40 shrink-0 place-items-center text-main">
            <SendHorizontal className="size-18 rtl:-scale-x-100" />
          </span>
        </Tap>
      ))}
    </section>
  );
}
