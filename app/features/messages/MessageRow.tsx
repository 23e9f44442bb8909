import { Pin } from 'lucide-react';
import { Avatar, Tap } from '#/kit';
import type { ChatRoleItemModel } from '#wire';
import { PINNED } from './MessageModel';

/** A conversation, and where it has come to. */
export const MessageRow = ({ row, onTap }: { row: ChatRoleItemModel; onTap: () => unknown }) => (
  <Tap className="flex h-72 w-full items-center gap-10 px-14 text-start" onClick={onTap}>
    <Avatar src={row.picture} className="size-54 rounded-12" />
    <RowText
      name={row.name.replaceAll('\n', '')}
      text={row.recentChatMessage}
      time={row.recentChatTime}
      unread={row.unreadMessageCount}
      pinned={row.weight === PINNED}
    />
  </Tap>
);

interface RowTextProps {
  name: string;
  text: string;
  time: string;
  /** A count; "0" and nothing show nothing. */
  unread: string;
  pinned?: boolean;
}

/** Characters write in a language of their own: it is cut off at its end, and stands where the reader's begins. */
const written = 'min-w-0 flex-1 truncate text-left rtl:text-right';

export const RowText = ({ name, text, time, unread, pinned }: RowTextProps) => (
  <span className="min-w-0 flex-1">
    <span className="flex items-center gap-8">
      <span dir="auto" className={`${written} font-medium text-15 leading-22`}>
        {name}
      </span>
      {pinned && <Pin className="size-12 shrink-0 fill-current text-main" />}
      <time className="shrink-0 text-11 text-ink-faint">{time}</time>
    </span>
    <span className="mt-4 flex h-18 items-center gap-8">
      <span dir="auto" className={`${written} text-13 text-ink-soft`}>
        {text}
      </span>
      {Number(unread) > 0 && (
        <span className="h-16 min-w-16 shrink-0 rounded-8 bg-badge px-4 text-center font-medium text-11 text-white leading-16">
          {unread}
        </span>
      )}
    </span>
  </span>
);
