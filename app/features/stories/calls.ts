import { callsOf } from '#/net';
import { home, people, stories } from '#wire';

export const Networking = callsOf({ ...stories, ...people, ...home });
