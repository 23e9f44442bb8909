/*
 * Joins the coin calls and the notices' calls; on equal names the latter win.
 */
import { callsOf } from '#/net';
import { coins, notices } from '#wire';

export const Networking = callsOf({ ...coins, ...notices });
