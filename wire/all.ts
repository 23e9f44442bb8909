import { call } from './endpoints/call';
import { cards } from './endpoints/cards';
import { chat } from './endpoints/chat';
import { chatSettings } from './endpoints/chat-settings';
import { coins } from './endpoints/coins';
import { comments } from './endpoints/comments';
import { common } from './endpoints/common';
import { createCharacter } from './endpoints/create-character';
import { diary } from './endpoints/diary';
import { discover } from './endpoints/discover';
import { dramas } from './endpoints/dramas';
import { eventChat } from './endpoints/event-chat';
import { help } from './endpoints/help';
import { home } from './endpoints/home';
import { me } from './endpoints/me';
import { memories } from './endpoints/memories';
import { messages } from './endpoints/messages';
import { notices } from './endpoints/notices';
import { novels } from './endpoints/novels';
import { outfits } from './endpoints/outfits';
import { people } from './endpoints/people';
import { posts } from './endpoints/posts';
import { reminders } from './endpoints/reminders';
import { settings } from './endpoints/settings';
import { signIn } from './endpoints/sign-in';
import { stories } from './endpoints/stories';
import { writeStory } from './endpoints/write-story';

/** Everything that can be asked of the server, by the name of the call. Only the service needs all of it at once. */
export const endpoints = {
  ...call,
  ...cards,
  ...chat,
  ...chatSettings,
  ...coins,
  ...comments,
  ...common,
  ...createCharacter,
  ...diary,
  ...discover,
  ...dramas,
  ...eventChat,
  ...help,
  ...home,
  ...me,
  ...memories,
  ...messages,
  ...notices,
  ...novels,
  ...outfits,
  ...people,
  ...posts,
  ...reminders,
  ...settings,
  ...signIn,
  ...stories,
  ...writeStory,
};
