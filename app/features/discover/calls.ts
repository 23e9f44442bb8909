/*
 * Makes the calls through which the models here get their data.
 */
import { callsOf } from '#/net';
import { discover } from '#wire';

export const Networking = callsOf(discover);
