// Short films about our own stories, which somebody watches for coins.
import { Hono } from 'hono';
import { adPage, stories } from '#world';
import { type Account, addCoins } from '../../store/accounts';
import { isForAdults } from '../../store/characters';
import { did } from '../../store/counts';
import type { Database } from '../../store/Database';
import { filmOffers } from '../../store/films';
import { rewards } from '../../store/prices';
import { setSetting, setting } from '../../store/settings';
import { answers } from '../feature';
import { say } from './texts';

/** Nobody has seen a film to its end sooner. */
const SHORTEST_MS = 14_000;
const BEGUN = 'film begun';
const filmed = ['one-spoon-short', 'four-minutes-a-night', 'temporarily-removed'];

/** Stands for the networks that sell films. Like them it knows nobody's account, only what the phone says. */
export const filmNetwork = () =>
  new Hono().get('/ads/next', context => {
    const { after, under_age } = context.req.query();
    const fitting = stories().filter(
      ({ name, category }) => filmed.includes(name) && !(under_age === '1' && isForAdults([category])),
    );
    const others = fitting.filter(({ id }) => id !== after);
    const story = others[Math.floor(Math.random() * others.length)];
    context.header('Cache-Control', 'no-store');
    if (!story) return context.body(null, 204);
    const { id, title, hook, name } = story;
    return context.json({ story: id, title, hook, page: adPage(name) });
  });

/** Whether a film came to its end for which nothing was paid yet. Whoever asks pays for it. */
export function endFilm(db: Database, { uid }: Account) {
  const begun = Number(setting(db, uid, BEGUN));
  const isOver = !!begun && Date.now() - begun >= SHORTEST_MS;
  if (isOver) setSetting(db, uid, BEGUN, 0);
  return isOver;
}

export const filmAnswers = answers({
  /** A film begins. Only one at a time can end. */
  reportAd({ db, user }) {
    setSetting(db, user.uid, BEGUN, Date.now());
  },

  /** Pays for the film that has come to its end, once. */
  postRewardTaskFinish: ({ db, user }) =>
    db.together(() => {
      const count = filmOffers(db, user.uid).length && endFilm(db, user) ? rewards.films.each : 0;
      if (count) did(db, user.uid, 'film');
      const balance = count ? addCoins(db, user.uid, count, say('A short film')) : user.balance;
      return { count, balance, rewardAdDialogConfig: filmOffers(db, user.uid) };
    }),
});
