import { loading, openSheet, Tap } from '#/kit';
import type { ChatModel } from '../ChatModel';
import { Networking } from '../calls';
import { S } from '../texts';

/** Asks what is wrong with a message; no answer when the user thought better of it. */
export async function askReportReason(chat: ChatModel) {
  const { success, msg, data } = await loading(Networking.getReportType());
  if (chat.closed) return;
  if (!success) return chat.tell(msg);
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
