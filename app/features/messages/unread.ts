import { action, observable } from 'mobx';

/** How many messages and notices wait to be read, for the badge of the tab: the server's words, empty for none. */
export const unread = observable({ total: '' });

export const setUnread = action((total: string) => {
  unread.total = total === '0' ? '' : total;
});
