/*
 * Turns the wire description of people into callable requests.
 */
import { callsOf } from '#/net';
import { people } from '#wire';

export const Networking = callsOf(people);
