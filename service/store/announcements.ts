import { artOf } from '#world';
import type { Language } from '../core/phrases';
import type { Account } from './accounts';
import { unreadOf } from './chats';
import type { Database } from './Database';
import { timeOf } from './days';
import { setting } from './settings';
import { say } from './texts';

/** Newest first; each carries the time at which the account got it. */
export const announcementsFor = ({ created_at }: Account, language: Language = 'en') => [
  {
    notifyId: 'welcome',
    title: say('Welcome to Melvo')[language],
    content: say(
      'Forty people are waiting to meet you, each with a story of their own. Say hello to one of them: they remember what you tell them. 500 coins are yours to begin with.',
    )[language],
    createdAt: timeOf(created_at, language),
    image: artOf('panel', 'banner-talk'),
  },
];

export const unreadAnnouncements = (db: Database, user: Account) =>
  announcementsFor(user).filter(({ notifyId }) => !setting(db, user.uid, `notice ${notifyId}`)).length;

/** For the badge of the messages tab. */
export const totalUnread = (db: Database, user: Account) => String(unreadOf(db, user) + unreadAnnouncements(db, user));
