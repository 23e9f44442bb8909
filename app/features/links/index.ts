export { openLink } from './openLink';
export { pendingLink } from './pendingLink';
export { RouterGateway } from './RouterGateway';
export { openPath } from './routes';
