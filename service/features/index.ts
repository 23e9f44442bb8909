import { chat } from './chat';
import { coins } from './coins';
import { common } from './common';
import type { Feature } from './feature';
import { home } from './home';
import { me } from './me';
import { messages } from './messages';
import { notices } from './notices';
import { people } from './people';
import { settings } from './settings';
import { signIn } from './sign-in';

/** Everything the service can do, each by the name that its calls have in `wire`. */
export const features: Feature[] = [chat, coins, common, home, me, messages, notices, people, settings, signIn];
