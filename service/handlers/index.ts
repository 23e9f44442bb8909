import { bubbleHandlers } from './bubbles';
import { characterHandlers } from './character';
import { chatToolHandlers } from './chat-tools';
import { historyHandlers } from './history';
import { homeHandlers } from './home';
import { meHandlers } from './me';
import { messageHandlers } from './messages';
import { modelHandlers } from './models';
import { relationHandlers } from './relations';
import { replyHandlers } from './replies';
import { reportHandlers } from './reports';
import { settingHandlers } from './settings';
import { signInHandlers } from './sign-in';
import { startHandlers } from './start';
import { uploadHandlers } from './uploads';
import { voiceHandlers } from './voice';
import { wordHandlers } from './words';

/** Everything the service can answer. */
export const allHandlers = [
  ...signInHandlers,
  ...startHandlers,
  ...homeHandlers,
  ...characterHandlers,
  ...replyHandlers,
  ...historyHandlers,
  ...chatToolHandlers,
  ...voiceHandlers,
  ...settingHandlers,
  ...modelHandlers,
  ...bubbleHandlers,
  ...messageHandlers,
  ...meHandlers,
  ...relationHandlers,
  ...reportHandlers,
  ...uploadHandlers,
  ...wordHandlers,
];
