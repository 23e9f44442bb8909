import { ChatBubble } from '#/kit/lines';
import { S } from '../texts';

/** Takes the place of a reported text. */
export const ChatTextReportMsgView = () => (
  <ChatBubble className="font-normal! text-ink-faint!">{S.ThisMessageHasBeenReported}</ChatBubble>
);

/** Takes the place of a reported picture or video. */
export const ChatImageReportMsgView = ({ text = S.ThisImageHasBeenReported }: { text?: string }) => (
  <div className="grid h-192 w-120 place-items-center rounded-16 bg-surface px-12 text-center text-14 leading-22 text-ink-faint">
    {text}
  </div>
);
