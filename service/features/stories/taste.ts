/*
 * Counts who likes a story, one row per story and account, and adds the comments for the page
 * shown at its end. The number shown is the stored rows on top of a fixed start for stories with
 * low ids.
 */
import { commentCount } from '../../store/comments';
import { steady } from '../../store/numbers';
import { storyFor } from '../../store/stories';
import { answers } from '../feature';

export const likesStep = `
  CREATE TABLE story_likes (
    story INTEGER NOT NULL REFERENCES all_stories ON DELETE CASCADE,
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    PRIMARY KEY (story, uid)
  ) STRICT, WITHOUT ROWID;
`;

/** How many liked a story of the sample world before this service began to count. */
const likesBefore = (id: number) => (id < 8_000_000 ? 40 + Math.floor(steady(`likes ${id}`) * 900) : 0);

export const tasteAnswers = answers({
  getStoryEndInfo({ db, user, params }) {
    const id = Number(storyFor(db, user, params.storyId).id);
    // The comparison gives 1 for the user's own row and 0 for others. SUM over no rows is NULL,
    // hence the COALESCE.
    const { count, mine } = db.one<{ count: number; mine: number }>(
      'SELECT COUNT(*) AS count, COALESCE(SUM(uid = ?), 0) AS mine FROM story_likes WHERE story = ?',
      user.uid,
      id,
    )!;
    return {
      likedCount: likesBefore(id) + count,
      likedStatus: mine > 0,
      commentCount: commentCount(db, user, { kind: 'story', id }),
    };
  },
  postLikedStory({ db, user, params }) {
    const id = Number(storyFor(db, user, params.storyId).id);
    // Liking twice keeps one row, and taking back a like that isn't there changes nothing.
    if (params.like) db.run('INSERT OR IGNORE INTO story_likes VALUES (?, ?)', id, user.uid);
    else db.run('DELETE FROM story_likes WHERE story = ? AND uid = ?', id, user.uid);
  },
});
