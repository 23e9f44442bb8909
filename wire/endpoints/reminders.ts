// Dates that a character remembers.
import { get, post, reads } from '../endpoint';
import { anything, text, words } from '../fields';

export const reminders = {
  postSetTaskEvent: post('/admin/character/setTaskEvent', {
    roleId: text,
    sessionId: text,
    eventTitle: words,
    eventTime: text,
    /** The event's id in the device's calendar. */
    localEventId: text,
  }),
  getTaskEventList: get('/admin/character/taskEventList', { roleId: text }, anything, reads),
  postUnSetTaskEvent: post('/admin/character/unsetTaskEvent', { roleId: text, eventId: text }),
};
