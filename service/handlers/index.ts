import { homeHandlers } from './home';
import { signInHandlers } from './sign-in';
import { startHandlers } from './start';

export const allHandlers = [...signInHandlers, ...startHandlers, ...homeHandlers];
