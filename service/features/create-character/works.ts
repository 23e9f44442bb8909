/*
 * Keeps unfinished characters as drafts, and lists or deletes what a user has made. A draft is
 * stored as the JSON the app sent and is read back with its choices renamed for the current
 * language. Whoever asks is part of each query's condition, so that other people's rows are simply
 * not found.
 */
import type { CharacterDraft } from '#wire';
import { refuse, refuseChoice } from '../../core/refusal';
import { charactersFor } from '../../store/characters';
import type { Database } from '../../store/Database';
import { somebody } from '../../store/somebody';
import { answers } from '../feature';
import { renamed } from './choices';
import { say } from './texts';

/**
 * AUTOINCREMENT keeps the id of a deleted draft from being given out again, so an old id in the
 * app can't reach a newer draft. The index has the order in which the list is read.
 */
export const draftsStep = `
  /* What isn't finished, as the app sent it. */
  CREATE TABLE drafts (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    /* 'character' or 'story' */
    kind TEXT NOT NULL,
    content TEXT NOT NULL,
    changed_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX drafts_of_account ON drafts (uid, kind, changed_at DESC);
`;

/**
 * A table's name can't be bound like a value, so postDeleteWork writes it into its SQL from here,
 * not from the request.
 */
const kinds: Record<string, { kind: string; table: string }> = {
  '1': { kind: 'character', table: 'all_characters' },
  '2': { kind: 'story', table: 'all_stories' },
};
const kindOf = (type: string | number) => kinds[type] ?? refuseChoice();

/** Names of choices, which are shown in the app's language of the day. */
const chosen = ['roleStyle', 'ethnicity', 'hairStyle', 'hairColor', 'bodyType'] as const;

/** How often something happened to a character, or who chats with them. */
const counted = (db: Database, sql: string, id: number) => String(db.one<{ count: number }>(sql, String(id))!.count);

export const workAnswers = answers({
  postSaveCharacterDraft({ db, user, params }) {
    const { id } = db.one<{ id: number }>(
      `INSERT INTO drafts (uid, kind, content, changed_at) VALUES (?, 'character', ?, ?) RETURNING id`,
      user.uid,
      JSON.stringify(params),
      Date.now(),
    )!;
    return { id: String(id) };
  },
  postUpdateCharacterDraft({ db, user, params }) {
    // The id is the row's own, so it stays out of the content.
    const { draftId, ...content } = params;
    // An id that isn't a number becomes 0, which no draft has, as ids begin at 1. No row comes
    // back then, nor for somebody else's draft.
    const changed = db.one(
      `UPDATE drafts SET content = ?, changed_at = ? WHERE id = ? AND uid = ? AND kind = 'character' RETURNING id`,
      JSON.stringify(content),
      Date.now(),
      Number(draftId) || 0,
      user.uid,
    );
    if (!changed) refuse(say('This draft isn’t here any more'));
  },
  getDraftList({ db, user, language, params }) {
    // Drafts changed in the same millisecond are ordered by id, so that the list doesn't shift
    // between two calls.
    const drafts = db.all<{ id: number; content: string }>(
      'SELECT id, content FROM drafts WHERE uid = ? AND kind = ? ORDER BY changed_at DESC, id DESC LIMIT ?',
      user.uid,
      kindOf(params.draftType).kind,
      params.pageSize,
    );
    return {
      content: drafts.map(({ id, content }) => {
        const draft: CharacterDraft['draftContent'] = JSON.parse(content);
        // Only the answer is changed; the stored draft keeps the names it was sent with.
        for (const name of chosen) draft[name] = renamed(draft[name], language);
        return { id: String(id), draftContent: draft };
      }),
    };
  },
  /** What is gone already is no reason to say no. */
  postDeleteDraft({ db, user, params }) {
    // '3,x,5' becomes [3,5], which json_each turns into rows, so one bound value serves for
    // however many ids. Without the filter x would end up as null.
    db.run(
      'DELETE FROM drafts WHERE uid = ? AND id IN (SELECT value FROM json_each(?))',
      user.uid,
      JSON.stringify(params.draftIds.split(',').map(Number).filter(Number.isInteger)),
    );
  },

  getWorkList({ db, user, params }) {
    if (kindOf(params.workType).kind !== 'character') return { workData: [] };
    const own = charactersFor(db, user, {
      where: 'creator = ?',
      values: [user.uid],
      order: 'id DESC',
      limit: params.pageSize,
    });
    // Each character costs two more queries. COALESCE makes 0 of a sum over no rows, which would
    // be null.
    return {
      workData: own.map(character => ({
        ...somebody(character),
        roleDesc: character.person.introduction,
        checkStatus: 1,
        exposureCount: counted(
          db,
          `SELECT COALESCE(SUM(count), 0) AS count FROM counts WHERE what = 'seen' AND target = ?`,
          character.id,
        ),
        chatCount: counted(
          db,
          'SELECT COUNT(*) AS count FROM chats WHERE character = CAST(? AS INTEGER)',
          character.id,
        ),
      })),
    };
  },
  /** With everything that belongs to it. */
  postDeleteWork({ db, user, params }) {
    const { table } = kindOf(params.workType);
    // Looking for the owner and deleting are one statement. No row means that the work is gone or
    // is somebody else's, and both get the same refusal.
    const gone = db.one(
      `DELETE FROM ${table} WHERE id = ? AND creator = ? RETURNING id`,
      Number(params.workId) || 0,
      user.uid,
    );
    if (!gone) refuse(say('Only whoever made this character can change them'));
  },
});
