/*
 * Joins the chat and message calls, and lets the request for the list tell whether notifications
 * are granted.
 */
import { permissionStatus } from '#/device';
import { callsOf } from '#/net';
import { chat, messages } from '#wire';

const calls = callsOf({ ...chat, ...messages });

export const Networking = {
  ...calls,
  // Replaces the call of the same name spread above. The permission is asked for each page, since
  // it can change meanwhile.
  async chatRoleHistoryList({ page }: { page: number }) {
    const mayNotify = (await permissionStatus('notifications')) === 'granted';
    return calls.chatRoleHistoryList({ page, mayNotify });
  },
};
