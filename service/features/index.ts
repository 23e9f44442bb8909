import { bubbleHandlers } from './chat/bubbles';
import { characterHandlers } from './chat/character';
import { historyHandlers } from './chat/history';
import { modelHandlers } from './chat/models';
import { replyHandlers } from './chat/replies';
import { chatToolHandlers } from './chat/tools';
import { voiceHandlers } from './chat/voice';
import { startHandlers } from './common/start';
import { wordHandlers } from './common/words';
import { homeHandlers } from './home/feed';
import { uploadHandlers } from './me/avatar';
import { meHandlers } from './me/profile';
import { messageHandlers } from './messages/messages';
import { relationHandlers } from './people/follows';
import { reportHandlers } from './people/reports';
import { settingHandlers } from './settings/settings';
import { signInHandlers } from './sign-in/sign-in';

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
