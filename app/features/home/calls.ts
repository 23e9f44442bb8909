/*
 * Builds the home feature's network calls from the `home` description in `#wire`.
 */
import { callsOf } from '#/net';
import { home } from '#wire';

export const Networking = callsOf(home);
