/*
 * Joins the settings calls with the one that sends complaints.
 */
import { callsOf } from '#/net';
import { people, settings } from '#wire';

export const Networking = callsOf({ ...settings, postReportSource: people.postReportSource });
