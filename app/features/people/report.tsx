import { loading, openChoices, toast } from '#/kit';
import { nav } from '#/nav';
import type { Somebody } from '#wire';
import { Networking } from './calls';
import { S } from './texts';

/** What exactly is meant: a message of the chat with them, a comment below them; or it is a post. */
interface Meant {
  messageId?: number;
  commentId?: string;
  isPost?: boolean;
}

/** Asks what is wrong with somebody or something and tells the service. Answers whether it was reported. */
export async function report(what: Somebody, meant: Meant = {}) {
  const reason = await askReason();
  if (!reason) return false;
  const { success, msg } = await loading(send(what, meant, reason));
  toast(success ? S.melvoReportSuccess : msg);
  return success;
}

function send({ id: sourceId, name = '' }: Somebody, { messageId, commentId, isPost }: Meant, reportReason: string) {
  if (isPost) return Networking.postPostReport({ sourceId, reportReason });
  const message = messageId && { objectId: String(messageId), sourceType: 7 };
  // The server knows comments by this word.
  const sourceName = commentId ? 'report' : name;
  return Networking.postReportSource({ sourceId, sourceName, reportReason, commentId, ...message });
}

/** No answer when the user thought better of it. */
async function askReason() {
  const page = nav.top;
  const { success, msg, data } = await loading(Networking.getReportType());
  if (nav.top !== page) return;
  if (!success) return toast(msg);
  return openChoices(
    data.list.map(({ label }) => ({ id: label, title: label })),
    S.melvoReport,
  );
}
