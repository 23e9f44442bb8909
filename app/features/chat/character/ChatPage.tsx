import { type PageProps, useModel } from '#/nav';
import { ChatFrame } from '../frame/ChatFrame';
import { CharacterChat } from './CharacterChat';
import { ChatHeader } from './ChatHeader';
import { ChatIntro } from './ChatIntro';
import type { ChatPageParam } from './ChatPageParam';
import { ChatTool } from './ChatTool';

/** The chat with a character. */
export default function ChatPage({ param }: PageProps<ChatPageParam>) {
  const chat = useModel(() => new CharacterChat(param));
  return (
    <ChatFrame
      chat={chat}
      header={<ChatHeader chat={chat} />}
      intro={<ChatIntro chat={chat} />}
      tools={<ChatTool chat={chat} />}
    />
  );
}
