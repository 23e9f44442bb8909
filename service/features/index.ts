import { chat } from './chat';
import { common } from './common';
import type { Feature } from './feature';
import { home } from './home';
import { me } from './me';
import { messages } from './messages';
import { people } from './people';
import { settings } from './settings';
import { signIn } from './sign-in';

/** Everything the service can do. */
export const features: Feature[] = [signIn, common, home, chat, messages, people, me, settings];
