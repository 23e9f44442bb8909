export { leadsTo, openLink } from './openLink';
export { pendingLink } from './pendingLink';
export { RouterGateway } from './RouterGateway';
