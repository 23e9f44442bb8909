// Everything the service can do, each by the name that its calls have in `wire`.
export { chat } from './chat';
export { coins } from './coins';
export { comments } from './comments';
export { common } from './common';
export { createCharacter } from './create-character';
export { discover } from './discover';
export { dramas } from './dramas';
export { home } from './home';
export { me } from './me';
export { messages } from './messages';
export { notices } from './notices';
export { novels } from './novels';
export { people } from './people';
export { settings } from './settings';
export { signIn } from './sign-in';
export { stories } from './stories';
