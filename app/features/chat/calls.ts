/*
 * Merges three groups of calls into one object; where names are equal, the later group wins.
 */
import { callsOf } from '#/net';
import { chat, chatSettings, people } from '#wire';

export const Networking = callsOf({ ...chat, ...chatSettings, ...people });
