import { account } from './account';
import { chat } from './chat';
import { chatSettings } from './chat-settings';
import { common } from './common';
import { home } from './home';
import { relations } from './relations';
import { rewards } from './rewards';

/** Everything the app asks of its server, by the name of the call. */
export const endpoints = {
  ...account,
  ...chat,
  ...chatSettings,
  ...common,
  ...home,
  ...relations,
  ...rewards,
};
