import { loading, openSheet, Tap, toast } from '#/kit';
import { nav } from '#/nav';
import { Networking } from './calls';
import { S } from './texts';

/** Somebody or a story; a message in the chat with them, or a comment below them, when it is named. */
interface Reported {
  id: string;
  name?: string;
  messageId?: number;
  commentId?: string;
}

/** Asks what is wrong with it and tells the service. Answers whether it was reported. */
export async function report(what: Reported | { postId: string }) {
  const reportReason = await askReason();
  if (!reportReason) return false;
  const { success, msg } = await loading(send(what, reportReason));
  toast(success ? S.melvoReportSuccess : msg);
  return success;
}

function send(what: Reported | { postId: string }, reportReason: string) {
  if ('postId' in what) return Networking.postPostReport({ sourceId: what.postId, reportReason });
  const { id: sourceId, name: sourceName = 'report', commentId, messageId } = what;
  const message = messageId ? { objectId: String(messageId), sourceType: 7 } : {};
  return Networking.postReportSource({ sourceId, sourceName, reportReason, commentId, ...message });
}

/** No answer when the user thought better of it. */
async function askReason() {
  const page = nav.top;
  const { success, msg, data } = await loading(Networking.getReportType());
  if (nav.top !== page) return;
  if (!success) return toast(msg);
  return openSheet<string>(
    close => (
      <div className="flex flex-col px-20 pb-20">
        {data.list.map(({ value, label }) => (
          <Tap
            key={value}
            className="border-b border-fill py-14 text-start text-14 last:border-0"
            onClick={() => close(label)}
          >
            {label}
          </Tap>
        ))}
      </div>
    ),
    { title: S.melvoReport },
  );
}
