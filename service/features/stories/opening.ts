/*
 * Answers what the app asks before and between stories: the details of one, its rounds, and what
 * to read next. All recommendations come from `next`, which puts the public stories this user may
 * see in order by one number; the answers take either its first story or as many as the app asks
 * for. How far the user has read comes from their play, and a story without one counts as not
 * begun.
 */
import { pictureOf } from '#world';
import type { Account } from '../../store/accounts';
import { storyCard } from '../../store/cards';
import type { Database } from '../../store/Database';
import { playersOf, storiesFor, storyFor, type Tale } from '../../store/stories';
import { answers } from '../feature';
import { playOf } from './plays';
import { roundsOf } from './rounds';

/** What this user may like next: what they haven't begun, then what they haven't finished, last what they know best. */
function next(db: Database, user: Account, fits: (tale: Tale) => boolean = () => false) {
  // The smallest weight comes first. An unread story weighs 0, or -1 if it fits. One with a
  // process of 50 and an updated_at of 1.7e12 weighs 100 + 50 + 0.017 = 150.017: the time is
  // divided so far down that it only decides between equal progress. Fitting takes off 1 there,
  // too.
  const weight = (tale: Tale) => {
    const play = playOf(db, user, tale);
    // Of two that are known equally well, the one read longer ago.
    return (play ? 100 + play.process + play.updated_at / 1e14 : 0) - Number(fits(tale));
  };
  // Each weight is worked out once before sorting, so comparing doesn't look up plays again. Equal
  // weights keep the order in which storiesFor gave them.
  return storiesFor(db, user, { where: 'private = 0' })
    .map(tale => ({ tale, weight: weight(tale) }))
    .sort((one, other) => one.weight - other.weight)
    .map(({ tale }) => tale);
}

/**
 * With no story at all, recommendStory is undefined instead of an error.
 */
const recommended = ([tale]: Tale[]) => ({ recommendStory: tale && { id: tale.id, cover: tale.cover } });

export const openingAnswers = answers({
  getStoryDetail({ db, user, params }) {
    const tale = storyFor(db, user, params.storyId);
    // A play with a process of 0 still counts as begun: isFirst depends on whether there is a
    // play, not on its progress.
    const play = playOf(db, user, tale);
    return {
      detail: {
        title: tale.title,
        cover: tale.cover,
        abstract: tale.abstract,
        authorId: tale.creator,
        authorName: tale.author,
        roleInfo: playersOf(db, tale).map(({ person, look, isOnlyHere }) => ({
          id: person.id,
          name: person.name,
          picture: pictureOf(look, 'avatar'),
          background: pictureOf(look, 'card'),
          roleDesc: person.introduction,
          isOnlyHere,
        })),
        process: play?.process ?? 0,
        isFirst: !play,
        playMode: '0',
        isPrivate: tale.isPrivate,
      },
    };
  },
  getRoundData({ db, user, params }) {
    const tale = storyFor(db, user, params.storyId);
    return roundsOf(tale, playersOf(db, tale));
  },

  /** With somebody whom the reader has just met, if there is one. */
  getNextStory: ({ db, user, params }) =>
    recommended(next(db, user, ({ cast }) => cast.some(({ id }) => id === params.roleId))),
  getRecommendStory: ({ db, user }) => recommended(next(db, user)),
  postBackRecommendStories: ({ db, user, language, params }) =>
    next(db, user)
      .slice(0, params.pageSize)
      .map(tale => storyCard(tale, language)),
});
