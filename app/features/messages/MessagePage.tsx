import { openChat } from '#/features/chat';
import { Avatar, PagedView, Tap } from '#/kit';
import { useModel } from '#/nav';
import { S } from '#/texts';
import { MessageModel } from './MessageModel';

/** The tab with the user's conversations. */
export default function MessagePage() {
  const model = useModel(() => new MessageModel());
  return (
    <div className="safe-top h-full overflow-y-auto overscroll-contain">
      <h1 className="px-14 py-10 text-22 font-semibold">{S.Message}</h1>
      <PagedView list={model.chatRoleList}>
        {({ id, avatar, nickname, recentChatMessage, recentChatTime }) => (
          <Tap
            key={id}
            className="flex h-72 w-full items-center gap-10 px-14 text-start"
            onClick={() => openChat({ roleId: id, roleName: nickname, avatar })}
          >
            <Avatar src={avatar} className="size-54 rounded-12" />
            <span className="min-w-0 flex-1">
              <span className="block truncate text-15 font-medium">{nickname}</span>
              <span className="block truncate text-12 text-ink-soft">{recentChatMessage}</span>
            </span>
            <time className="text-11 text-ink-faint">{recentChatTime}</time>
          </Tap>
        )}
      </PagedView>
    </div>
  );
}
