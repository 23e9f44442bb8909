import { callsOf } from '#/net';
import { settings } from '#wire';

export const Networking = callsOf(settings);
