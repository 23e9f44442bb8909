/*
 * Joins the coin calls and the user's own into one object.
 */
import { callsOf } from '#/net';
import { coins, me } from '#wire';

/**
 * Should both hold the same name, the one from me wins.
 */
export const Networking = callsOf({ ...coins, ...me });
