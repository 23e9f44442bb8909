/*
 * Joins four groups of endpoints into one object of calls; where names coincide, the later group
 * wins.
 */
import { callsOf } from '#/net';
import { home, people, stories, writeStory } from '#wire';

export const Networking = callsOf({ ...stories, ...people, ...home, ...writeStory });
