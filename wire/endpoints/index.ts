import { account } from './account';
import { cards } from './cards';
import { chat } from './chat';
import { chatSettings } from './chat-settings';
import { comments } from './comments';
import { common } from './common';
import { companions } from './companions';
import { creation } from './creation';
import { home } from './home';
import { novels } from './novels';
import { relations } from './relations';
import { rewards } from './rewards';
import { storyPlay } from './story';
import { storyCreation } from './story-creation';

/** Everything the app asks of its server, by the name of the call. */
export const endpoints = {
  ...account,
  ...cards,
  ...chat,
  ...chatSettings,
  ...comments,
  ...common,
  ...companions,
  ...creation,
  ...home,
  ...novels,
  ...relations,
  ...rewards,
  ...storyCreation,
  ...storyPlay,
};
