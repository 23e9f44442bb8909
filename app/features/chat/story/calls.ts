/*
 * Makes the calls of story talks from the wire's `stories`.
 */
import { callsOf } from '#/net';
import { stories } from '#wire';

export const Networking = callsOf(stories);
