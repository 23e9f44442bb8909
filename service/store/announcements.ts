/*
 * Works out which announcements an account has by now, and how many messages and announcements
 * wait unread. No copy is stored per user: each call compares the account's created_at plus an
 * entry's delay with the clock, so a new entry with a short delay reaches old accounts at once,
 * dated in the past. Filtering keeps the order of the list, so entries have to stand by falling
 * delay.
 */
import { artOf } from '#world';
import type { Language } from '../core/phrases';
import type { Account } from './accounts';
import { unreadOf } from './chats';
import type { Database } from './Database';
import { timeOf } from './days';
import { setting } from './settings';
import { say } from './texts';

const DAY = 24 * 3_600_000;

/**
 * Also the content of the 'coins' announcement below, so a new wording changes both places.
 */
export const everyDaysCoins = say(
  'There are coins for you every day: for checking in, for what you do anyway, and for a short film. The present at the top of Home leads there.',
);

/** What we tell all users, some days after they came. Newest first. */
const announcements = [
  {
    notifyId: 'novels',
    after: 3 * DAY,
    title: say('A shelf of novels'),
    content: say(
      'Some evenings one would rather read than talk. There are novels for that, and each opens where you left it.',
    ),
    image: artOf('panel', 'banner-read'),
  },
  {
    notifyId: 'coins',
    after: DAY,
    title: say('Coins for every day'),
    content: everyDaysCoins,
    image: '',
  },
  {
    notifyId: 'welcome',
    after: 0,
    title: say('Welcome to Melvo'),
    content: say(
      'Forty people are waiting to meet you, each with a story of their own. Say hello to one of them: they remember what you tell them. 500 coins are yours to begin with.',
    ),
    image: artOf('panel', 'banner-talk'),
  },
];

/** Those that the account has got by now, each with the time at which it came. */
export const announcementsFor = ({ created_at }: Account, language: Language = 'en', tellTime = timeOf) =>
  announcements
    .filter(({ after }) => created_at + after <= Date.now())
    .map(({ notifyId, after, title, content, image }) => ({
      notifyId,
      title: title[language],
      content: content[language],
      createdAt: tellTime(created_at + after, language),
      image,
    }));

/**
 * An announcement counts as unread while its setting is missing or empty. The notifyId is part of
 * the setting's name: renaming one makes it unread again for everybody who had read it.
 */
export const unreadAnnouncements = (db: Database, user: Account) =>
  announcementsFor(user).filter(({ notifyId }) => !setting(db, user.uid, `notice ${notifyId}`)).length;

/** For the badge of the messages tab. */
export const totalUnread = (db: Database, user: Account) => String(unreadOf(db, user) + unreadAnnouncements(db, user));
