/*
 * Decides which pop-up a user sees next and what it holds. The list is gone through in order, and
 * two kinds of settings steer it: one per pop-up that was shown, and one with the day of the last.
 * `dueFor` only reads them and `markShown` writes them, so a pop-up stays due until it is marked.
 */
import { artOf, stories } from '#world';
import type { Language } from '../../core/phrases';
import { type Account, hasJustCome } from '../../store/accounts';
import { everyDaysCoins } from '../../store/announcements';
import { timesDone } from '../../store/counts';
import type { Database } from '../../store/Database';
import { dayOf } from '../../store/days';
import { codeOf } from '../../store/invitations';
import { rewards } from '../../store/prices';
import { setSetting, setting } from '../../store/settings';
import { say } from './texts';

/**
 * `name` is part of the setting's key, so with a new name a pop-up is shown again to those who
 * have seen it.
 */
interface PopUp {
  /** By this it is remembered. */
  name: string;
  /** How the app draws it. */
  type: 'common_notify' | 'operational_activities' | 'invite_activity';
  info: (language: Language, db: Database, user: Account) => object;
}

/** What greets users at a start, in this order: each once. */
const popUps: readonly PopUp[] = [
  {
    name: 'coins',
    type: 'common_notify',
    info: language => ({
      commonNotify: {
        id: 1,
        content: everyDaysCoins[language],
        linkType: 'sign',
      },
    }),
  },
  {
    name: 'come aboard',
    type: 'operational_activities',
    // The world must have a story named 'bring-a-ladder': without it, reading its id throws.
    info: language => ({
      type: 'story',
      objectId: stories().find(({ name }) => name === 'bring-a-ladder')!.id,
      imageUrl: artOf('panel', 'popup-come-aboard'),
      title: say('Come aboard!')[language],
      desc: say('A story for whoever can find a ladder.')[language],
    }),
  },
  {
    name: 'join us',
    type: 'invite_activity',
    // Carries the user's own invitation code, which is why it needs the database and the account.
    info: (language, db, user) => ({
      objectId: codeOf(db, user),
      imageUrl: artOf('panel', 'popup-join-us'),
      title: say('Bring a friend')[language],
      desc: say('With your code there are {coins} coins for each of you.')[language].replace(
        '{coins}',
        `${rewards.invited}`,
      ),
    }),
  },
  {
    name: 'pick a card',
    type: 'operational_activities',
    info: language => ({
      type: 'cardPool',
      imageUrl: artOf('panel', 'popup-pick-a-card'),
      title: say('Pick a card')[language],
      desc: say('Each of the forty has twelve of them.')[language],
    }),
  },
];

const LAST = 'pop-up last shown';
const today = () => dayOf(Date.now());

/** The next one: not before somebody has begun to chat, and one a day. */
export function dueFor(db: Database, user: Account) {
  // Undefined means that nothing is due: too new, no chat yet, one shown today already, or all of
  // them seen.
  if (hasJustCome(user) || !timesDone(db, user.uid, 'chat', 'ever')) return;
  if (setting(db, user.uid, LAST) === today()) return;
  return popUps.find(({ name }) => !setting(db, user.uid, `pop-up ${name}`));
}

/**
 * Both settings are needed: the first keeps this pop-up from returning, the second holds back the
 * next one until another day.
 */
export const markShown = (db: Database, { uid }: Account, { name }: PopUp) =>
  db.together(() => {
    setSetting(db, uid, `pop-up ${name}`, today());
    setSetting(db, uid, LAST, today());
  });
