/*
 * Connects greetings and pop-ups to their calls. Asking for a pop-up changes nothing; only the
 * app's report that it was shown moves the user on to the next.
 */
import { answers, type Feature } from '../feature';
import { greetingFrom } from './greetings';
import { dueFor, markShown } from './popUps';

export const notices: Feature = {
  answers: answers({
    postPopUpsLink: ({ db, user }) => greetingFrom(db, user),
    postHomePagePopUps({ db, user, language }) {
      const due = dueFor(db, user);
      return due ? [{ popupsType: due.type, popupsInfo: due.info(language, db, user) }] : [];
    },
    postPopUpsRecord({ db, user, params }) {
      // Two pop-ups share a type, so the type alone doesn't say which was shown: it has to be the
      // one due now. A second report on the same day finds none due and does nothing.
      const due = dueFor(db, user);
      if (due?.type === params.popupsType) markShown(db, user, due);
    },
  }),
};
