// The index of everything that can be found. Triggers note what changes, whoever changes it; the next search writes it in.

import { type Novel, novels, type Story } from '#world';
import { inEveryLanguage } from '../../../core/phrases';
import { accountOf } from '../../../store/accounts';
import { noteChanges } from '../../../store/changes';
import { type CharacterRow, characterOf } from '../../../store/characters';
import type { Database } from '../../../store/Database';
import { storiesFor } from '../../../store/stories';
import { isUnspaced, piecesOf, wordsOf } from './letters';

/** No two things share a number, whatever their kind. */
export type Kind = 'character' | 'author' | 'story' | 'novel';

interface Found {
  name: string;
  tags?: readonly string[];
  /** What introduces it. */
  words: string;
}

export const findsStep = `
  CREATE VIRTUAL TABLE finds USING fts5 (
    kind, name, tags, words, content = '', contentless_delete = 1, prefix = '1 2 3', tokenize = 'ascii'
  );
  /* How a word is found that was not typed from its beginning, or with a slip (1): an ending, or all but one letter. */
  CREATE TABLE spellings (
    form TEXT NOT NULL,
    word TEXT NOT NULL,
    slip INTEGER NOT NULL,
    PRIMARY KEY (form, word)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE finds_due (kind TEXT NOT NULL, id INTEGER NOT NULL) STRICT;
  ${noteChanges('all_characters', 'character')}
  CREATE TRIGGER author_changed AFTER UPDATE OF alias, introduction ON accounts BEGIN
    INSERT INTO finds_due VALUES ('author', new.uid);
  END;
`;

/** What can be found of each kind, by whoever may see it: nothing private, and nobody who has made nothing. */
const sources: Record<Kind, (db: Database, id: number) => Found | undefined> = {
  character(db, id) {
    const row = db.one<CharacterRow>('SELECT * FROM all_characters WHERE id = ? AND private = 0', id);
    if (!row) return undefined;
    const { name, tags, tag, introduction } = characterOf(row).person;
    return { name, tags: tags.flatMap(inEveryLanguage), words: `${tag} ${introduction}` };
  },
  author(db, id) {
    const author = accountOf(db, id);
    const hasMade = db.one('SELECT 1 FROM all_characters WHERE creator = ? AND private = 0', id);
    return author && hasMade ? { name: author.alias, words: author.introduction } : undefined;
  },
  story(db, id) {
    const row = db.one<{ creator: number }>('SELECT creator FROM all_stories WHERE id = ? AND private = 0', id);
    return row && reading(storiesFor(db, accountOf(db, row.creator)!, { where: 'id = ?', values: [id] })[0]);
  },
  novel: (_, id) => reading(novels().find(novel => Number(novel.id) === id)),
};

const reading = (found?: Story | Novel): Found | undefined =>
  found && {
    name: found.title,
    tags: inEveryLanguage(found.category),
    words: `${found.hook} ${found.abstract} ${found.cast.map(({ name }) => name).join(' ')}`,
  };

const begun = new WeakSet<Database>();

/** Writes down what has changed since the last search. */
export function catchUp(db: Database) {
  if (!begun.has(db)) {
    // Novels lie beside the code and change with it.
    for (const { id } of novels()) db.run(`INSERT INTO finds_due VALUES ('novel', ?)`, Number(id));
    begun.add(db);
  }
  const due = db.all<{ kind: Kind; id: number }>('SELECT DISTINCT kind, id FROM finds_due');
  if (!due.length) return;
  const known = new Set<string>();
  db.together(() => {
    for (const { kind, id } of due) {
      db.run('DELETE FROM finds WHERE rowid = ?', id);
      const found = sources[kind](db, id);
      if (found) write(db, kind, id, found, known);
    }
    db.run('DELETE FROM finds_due');
  });
}

function write(db: Database, kind: Kind, id: number, { name, tags = [], words }: Found, known: Set<string>) {
  const names = wordsOf(name);
  const columns = [names, wordsOf(tags.join(' ')), wordsOf(words)].map(all => {
    for (const word of all) learn(db, word, known);
    return all.flatMap(word => (isUnspaced(word) ? piecesOf(word, LETTERS) : word));
  });
  // Some forget the blank between two names.
  if (names.length > 1) columns[0]!.push(names.join(''));
  db.run(
    'INSERT INTO finds (rowid, kind, name, tags, words) VALUES (?, ?, ?, ?, ?)',
    id,
    kind,
    ...columns.map(column => column.join(' ')),
  );
}

/** As many letters of a text without blanks stand together in the index. */
export const LETTERS = 4;
/** Shorter parts say nothing. */
export const SHORTEST = 3;

/** All ways to leave out one letter. */
export const withoutOne = (word: string) => [...word].map((_, i, letters) => letters.toSpliced(i, 1).join(''));

function learn(db: Database, word: string, known: Set<string>) {
  if (known.has(word) || word.length < SHORTEST || isUnspaced(word)) return;
  known.add(word);
  if (db.one('SELECT 1 FROM spellings WHERE form = ? AND word = ?', word, word)) return;
  const endings = piecesOf(word, word.length).slice(0, 1 - SHORTEST);
  const add = (forms: string[], slip: number) => {
    for (const form of forms) db.run('INSERT OR IGNORE INTO spellings VALUES (?, ?, ?)', form, word, slip);
  };
  add(endings, 0);
  if (word.length > SHORTEST) add(withoutOne(word), 1);
}
