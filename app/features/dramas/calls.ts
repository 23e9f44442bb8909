/*
 * Turns the wire definitions for dramas into callable requests.
 */
import { callsOf } from '#/net';
import { dramas } from '#wire';

export const Networking = callsOf(dramas);
