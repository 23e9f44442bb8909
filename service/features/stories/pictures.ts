/*
 * Makes pictures of moments in a story for a price and keeps the last one of each moment. A
 * request is resolved to a story and one of its rounds, and the people its message mentions are
 * put in order, so that at most three looks go to momentPicture with the words. Inside one
 * db.together the price is charged, the picture made and the stored row exchanged; the answer is
 * the new row with the balance left.
 */
import { momentPicture } from '#world';
import { refuse } from '../../core/refusal';
import { charge } from '../../store/prices';
import { playersOf, storyFor } from '../../store/stories';
import { answers } from '../feature';
import { say } from './texts';

interface Picture {
  id: number;
  round: string;
  url: string;
}

export const picturesStep = `
  /* One for each moment; a new one takes the place of the last. */
  CREATE TABLE story_pictures (
    id INTEGER PRIMARY KEY,
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    story INTEGER NOT NULL REFERENCES all_stories ON DELETE CASCADE,
    round TEXT NOT NULL,
    url TEXT NOT NULL,
    UNIQUE (uid, story, round)
  ) STRICT;
`;

/** As many people as a picture has room for. */
const MOST = 3;

const shown = ({ id, round, url }: Picture) => ({
  imageId: String(id),
  imageUrl: url,
  turnId: round,
  canRetry: true,
});

export const pictureAnswers = answers({
  getScriptImageList({ db, user, params }) {
    const story = Number(storyFor(db, user, params.storyId).id);
    return db.all<Picture>('SELECT * FROM story_pictures WHERE uid = ? AND story = ?', user.uid, story).map(shown);
  },

  postGeneratePicture({ db, user, params }) {
    const tale = storyFor(db, user, params.storyId);
    const round =
      tale.rounds.find(({ id }) => id === params.turnId) ?? refuse(say('This part isn’t in the story any more'));
    // Whoever the moment is about stands in front.
    const players = playersOf(db, tale).filter(({ person }) => params.message.includes(`${person.name}:`));
    // The round's own speaker counts before roleId, which is looked at only when who is empty. If
    // that person isn't mentioned in the message, the first player who is mentioned leads.
    const first = players.find(({ person }) => person.id === (round.who || params.roleId)) ?? players[0];
    const others = players.filter(player => player !== first).slice(0, MOST - 1);
    // A message that mentions nobody still gets somebody to show: the first player of the story.
    const people = [first ?? playersOf(db, tale)[0]!, ...others].map(({ look }) => look);
    return db.together(() => {
      const balance = charge(db, user.uid, 'storyPicture');
      const before = db.one<Picture>(
        'SELECT * FROM story_pictures WHERE uid = ? AND story = ? AND round = ?',
        user.uid,
        Number(tale.id),
        round.id,
      );
      // Another word makes another picture of the same moment.
      const again = before ? `${before.id} ` : '';
      // The cut at 400 characters takes from the end, so a long message loses its tail before the
      // place and the round's text lose anything.
      const url = momentPicture(`${again}${round.place}. ${round.text} ${params.message}`.slice(0, 400), people);
      // This has to come before the insert, because UNIQUE (uid, story, round) allows one row for
      // a moment. Without an earlier picture, id 0 matches no row.
      db.run('DELETE FROM story_pictures WHERE id = ?', before?.id ?? 0);
      const picture = db.one<Picture>(
        'INSERT INTO story_pictures (uid, story, round, url) VALUES (?, ?, ?, ?) RETURNING *',
        user.uid,
        Number(tale.id),
        round.id,
        url,
      )!;
      return { ...shown(picture), balance };
    });
  },
});
