/*
 * Joins the home and sign-in calls; where names clash, the sign-in one wins.
 */
import { callsOf } from '#/net';
import { home, signIn } from '#wire';

export const Networking = callsOf({ ...home, ...signIn });
