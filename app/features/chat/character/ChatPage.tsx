/*
 * Builds one `CharacterChat` for the page and hands it to every slot of the shared `ChatFrame`, so
 * that header, intro, chips and tools all work on the same state.
 */
import { useState } from 'react';
import { type PageProps, useModel } from '#/nav';
import { ChatFrame } from '../frame/ChatFrame';
import { CharacterChat } from './CharacterChat';
import { CharacterHeader } from './CharacterHeader';
import { ChatIntro } from './ChatIntro';
import type { ChatPageParam } from './ChatPageParam';
import { ChatTool } from './ChatTool';
import { FeatureChips } from './FeatureChips';
import { swipesToCreator } from './swipesToCreator';

/** The chat with a character. */
export default function ChatPage({ param }: PageProps<ChatPageParam>) {
  const chat = useModel(() => new CharacterChat(param));
  // Kept in state so the ref stays the same function; a new one on each render would make React
  // detach and attach the swipe again.
  const [swipes] = useState(() => swipesToCreator(chat));
  return (
    <div ref={swipes} className="h-full">
      <ChatFrame
        chat={chat}
        header={<CharacterHeader chat={chat} />}
        intro={<ChatIntro chat={chat} />}
        above={<FeatureChips chat={chat} />}
        tools={<ChatTool chat={chat} />}
      />
    </div>
  );
}
