// What people write below characters, what one can read, and posts.
import { threads } from '#world';
import { refuse } from '../core/refusal';
import type { Account } from './accounts';
import { did } from './counts';
import type { Database } from './Database';
import { members } from './meeting';
import { say } from './texts';
import { checkWords } from './words';

/** What is commented on. Novels are stories here, as where they are blocked. */
export interface Subject {
  kind: 'character' | 'story' | 'post';
  id: number;
}

export interface Comment {
  id: number;
  creator: number;
  alias: string;
  avatar: string;
  kind: Subject['kind'];
  target: number;
  /** The comment that it answers. */
  answers: number | null;
  text: string;
  pinned: number;
  likes: number;
  /** By whoever reads it. */
  liked: number;
  created_at: number;
}

/** Comments of the sample world have lower numbers. */
const FIRST = 1_000_000;

export const commentsStep = `
  CREATE TABLE all_comments (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    creator INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    kind TEXT NOT NULL,
    target INTEGER NOT NULL,
    answers INTEGER REFERENCES all_comments ON DELETE CASCADE,
    text TEXT NOT NULL,
    pinned INTEGER NOT NULL DEFAULT 0,
    /* From before this service began to count. */
    likes_before INTEGER NOT NULL DEFAULT 0,
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX comments_on ON all_comments (kind, target, answers, pinned, created_at);
  CREATE INDEX answers_to_comment ON all_comments (answers);
  CREATE INDEX comments_by ON all_comments (creator);
  INSERT INTO sqlite_sequence VALUES ('all_comments', ${FIRST});

  CREATE TABLE comment_likes (
    comment INTEGER NOT NULL REFERENCES all_comments ON DELETE CASCADE,
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    PRIMARY KEY (comment, uid)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX likes_by ON comment_likes (uid);

  CREATE TRIGGER character_gone_with_comments AFTER DELETE ON all_characters BEGIN
    DELETE FROM all_comments WHERE kind = 'character' AND target = old.id;
  END;
`;

/** Those that each `viewer` may see: not what somebody wrote whom they blocked, nor what was answered to it. */
const comments = `(
  SELECT writer.viewer, writer.alias, writer.avatar, it.*,
    likes_before + (SELECT COUNT(*) FROM comment_likes WHERE comment = it.id) AS likes,
    EXISTS (SELECT 1 FROM comment_likes WHERE comment = it.id AND uid = writer.viewer) AS liked
  FROM all_comments AS it JOIN ${members} AS writer ON writer.uid = it.creator
  WHERE answers IS NULL OR EXISTS (
    SELECT 1 FROM all_comments AS answered JOIN ${members} AS other ON other.uid = answered.creator
    WHERE answered.id = it.answers AND other.viewer = writer.viewer
  )
)`;

/** Pinned ones first, then the newest; answers stand apart. The thread of the comment `from` goes before all. */
export const commentsOn = (
  db: Database,
  { uid }: Account,
  { kind, id }: Subject,
  { limit, offset, from = 0 }: { limit: number; offset: number; from?: number },
) =>
  db.all<Comment>(
    `SELECT * FROM ${comments} WHERE viewer = ? AND kind = ? AND target = ? AND answers IS NULL
     ORDER BY id = (SELECT COALESCE(answers, id) FROM all_comments WHERE id = ?) DESC, pinned DESC, created_at DESC, id DESC
     LIMIT ? OFFSET ?`,
    uid,
    kind,
    id,
    from,
    limit,
    offset,
  );

/** Oldest first. */
export const answersTo = (db: Database, { uid }: Account, { id }: Comment) =>
  db.all<Comment>(`SELECT * FROM ${comments} WHERE viewer = ? AND answers = ? ORDER BY created_at, id`, uid, id);

/** With all that was answered. */
export const commentCount = (db: Database, { uid }: Account, { kind, id }: Subject) =>
  db.one<{ count: number }>(
    `SELECT COUNT(*) AS count FROM ${comments} WHERE viewer = ? AND kind = ? AND target = ?`,
    uid,
    kind,
    id,
  )!.count;

/** The comment, unless this user doesn't see its writer. Whether they may see what it is about, the caller asks. */
export const commentFor = (db: Database, { uid }: Account, kind: Subject['kind'], id: string) =>
  db.one<Comment>(`SELECT * FROM ${comments} WHERE viewer = ? AND kind = ? AND id = ?`, uid, kind, Number(id) || 0) ??
  refuse(say('This comment isn’t here any more'));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
/** More comments than anybody means within an hour. */
const MANY = 40;

/** Refuses what somebody has just said here, and whoever says too much. */
function checkFlood(db: Database, { uid }: Account, { kind, id }: Subject, words: string) {
  const now = Date.now();
  const { said, again } = db.one<{ said: number; again: number }>(
    `SELECT COUNT(*) AS said, COALESCE(SUM(kind = ? AND target = ? AND text = ? AND created_at > ?), 0) AS again
     FROM all_comments WHERE creator = ? AND created_at > ?`,
    kind,
    id,
    words,
    now - MINUTE,
    uid,
    now - HOUR,
  )!;
  if (again) refuse(say('You’ve just said that here'));
  if (said >= MANY) refuse(say('That’s a lot of comments. Please take a break and go on later'));
}

interface Written {
  text: string;
  longest: number;
  answers?: Comment;
}

/** Gives its id. */
export function addComment(db: Database, user: Account, subject: Subject, { text, longest, answers }: Written): number {
  const words = text.trim();
  if (!words) refuse(say('A comment can’t be empty'));
  if (words.length > longest) refuse(say('This comment is too long'));
  checkWords(words);
  checkFlood(db, user, subject, words);
  return db.together(() => {
    did(db, user.uid, 'comment');
    return db.one<{ id: number }>(
      'INSERT INTO all_comments (creator, kind, target, answers, text, created_at) VALUES (?, ?, ?, ?, ?, ?) RETURNING id',
      user.uid,
      subject.kind,
      subject.id,
      // An answer to an answer stands below the same comment.
      answers ? (answers.answers ?? answers.id) : null,
      words,
      Date.now(),
    )!.id;
  });
}

/** Takes away a comment and its answers. Whoever wrote it may, and whoever made what it is about. */
export function deleteComment(db: Database, { uid }: Account, { id, creator }: Comment, maker: number) {
  if (uid !== creator && uid !== maker) refuse(say('Only whoever wrote this comment can delete it'));
  db.run('DELETE FROM all_comments WHERE id = ?', id);
}

/**
 * Writes the sample world's comments into the file, or what changed about them. Their numbers are their places: new ones
 * come last. Readers follow whom they write about, and whoever made several of them.
 */
export const settleComments = (db: Database) =>
  db.together(() => {
    const now = Date.now();
    threads().forEach((thread, i) => {
      const first = (i + 1) * 100;
      [thread, ...(thread.replies ?? [])].forEach(({ by, text, hoursAgo }, j) => {
        db.run(
          `INSERT INTO all_comments (id, creator, kind, target, answers, text, pinned, likes_before, created_at)
           VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?) ON CONFLICT (id) DO UPDATE SET text = excluded.text`,
          first + j,
          Number(by),
          thread.on === 'character' ? 'character' : 'story',
          Number(thread.of),
          j ? first : null,
          text,
          Number(!j && !!thread.pinned),
          j ? 0 : thread.likes,
          now - hoursAgo * HOUR,
        );
      });
    });
    const about = `all_comments AS said JOIN all_characters AS them ON them.id = target AND them.creator <> said.creator
      WHERE kind = 'character' AND said.id < ${FIRST}`;
    db.run(`INSERT OR IGNORE INTO follows SELECT said.creator, kind, target, said.created_at FROM ${about}`);
    db.run(
      `INSERT OR IGNORE INTO follows SELECT said.creator, 'account', them.creator, MAX(said.created_at) FROM ${about}
       GROUP BY said.creator, them.creator HAVING COUNT(*) > 1`,
    );
  });
