/*
 * Turns the wire's description of coins into this feature's server calls.
 */
import { callsOf } from '#/net';
import { coins } from '#wire';

export const Networking = callsOf(coins);
