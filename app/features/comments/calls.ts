/*
 * Joins the wire's calls for comments and people into one `Networking`.
 */
import { callsOf } from '#/net';
import { comments, people } from '#wire';

export const Networking = callsOf({ ...comments, ...people });
