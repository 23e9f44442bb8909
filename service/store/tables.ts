import type { Steps } from './Database';

/**
 * What many features share. IF NOT EXISTS stands only here and where a table is as old: files from before steps had
 * names have them already.
 */
export const storeSteps: Steps = {
  accounts: `
    CREATE TABLE IF NOT EXISTS accounts (
      /* Never given twice: phones keep files by it. */
      uid INTEGER PRIMARY KEY AUTOINCREMENT,
      alias TEXT NOT NULL,
      avatar TEXT NOT NULL DEFAULT '',
      introduction TEXT NOT NULL DEFAULT '',
      gender TEXT NOT NULL DEFAULT '0',
      prefer TEXT NOT NULL DEFAULT '',
      age TEXT NOT NULL DEFAULT '',
      birthday TEXT NOT NULL DEFAULT '',
      interest_tags TEXT NOT NULL DEFAULT '',
      register_type TEXT NOT NULL,
      email TEXT NOT NULL DEFAULT '',
      google_id TEXT UNIQUE,
      installation TEXT UNIQUE,
      balance INTEGER NOT NULL DEFAULT 0,
      created_at INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE IF NOT EXISTS sessions (
      key_hash TEXT PRIMARY KEY,
      uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      created_at INTEGER NOT NULL
    ) STRICT, WITHOUT ROWID;
    CREATE INDEX IF NOT EXISTS sessions_of_account ON sessions (uid);

    CREATE TABLE IF NOT EXISTS coins (
      id INTEGER PRIMARY KEY,
      uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      amount INTEGER NOT NULL,
      reason TEXT NOT NULL,
      created_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS coins_of_account ON coins (uid, id);
  `,
  characters: `
    CREATE TABLE IF NOT EXISTS characters (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      creator INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      name TEXT NOT NULL,
      private INTEGER NOT NULL DEFAULT 0,
      /* Never shown to the youngest age range. */
      adult INTEGER NOT NULL DEFAULT 0,
      /* What a user's own character is, as JSON; the sample world knows its people itself. */
      profile TEXT,
      created_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS characters_of_creator ON characters (creator, id);

    CREATE TABLE IF NOT EXISTS follows (
      uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      /* 'account' or 'character' */
      kind TEXT NOT NULL,
      target INTEGER NOT NULL,
      created_at INTEGER NOT NULL,
      PRIMARY KEY (uid, kind, target)
    ) STRICT, WITHOUT ROWID;
    CREATE INDEX IF NOT EXISTS followers ON follows (kind, target);

    /* Numbers below belong to the sample world. No account shares one with a character. */
    WITH first (name, seq) AS (VALUES ('accounts', 100000), ('characters', 5000000))
      INSERT INTO sqlite_sequence SELECT * FROM first WHERE name NOT IN (SELECT name FROM sqlite_sequence);
  `,
  chats: `
    CREATE TABLE IF NOT EXISTS chats (
      id INTEGER PRIMARY KEY,
      uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      character INTEGER NOT NULL REFERENCES characters ON DELETE CASCADE,
      /* The app's name for the conversation. */
      session TEXT NOT NULL DEFAULT '',
      pinned INTEGER NOT NULL DEFAULT 0,
      unread INTEGER NOT NULL DEFAULT 0,
      /* Messages up to this one are remembered by the character and no longer shown. */
      remembered INTEGER NOT NULL DEFAULT 0,
      updated_at INTEGER NOT NULL,
      UNIQUE (uid, character)
    ) STRICT;
    CREATE INDEX IF NOT EXISTS chats_by_time ON chats (uid, pinned DESC, updated_at DESC);

    CREATE TABLE IF NOT EXISTS messages (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      chat INTEGER NOT NULL REFERENCES chats ON DELETE CASCADE,
      by_user INTEGER NOT NULL,
      /* 'text', 'narration' (part of a reply), 'thoughts' or 'offer' (one of two replies that wait for a choice) */
      kind TEXT NOT NULL DEFAULT 'text',
      text TEXT NOT NULL,
      /* Part of a reply that came in several. */
      part INTEGER NOT NULL DEFAULT 0,
      /* What stood here before the user asked for another reply, as JSON. */
      earlier TEXT NOT NULL DEFAULT '[]',
      reported INTEGER NOT NULL DEFAULT 0,
      created_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX IF NOT EXISTS messages_of_chat ON messages (chat, id);
    CREATE INDEX chats_of_character ON chats (character);
  `,
  'who may meet whom': `
    ALTER TABLE characters RENAME TO all_characters;
    /* Names of interests, each between two bars. */
    ALTER TABLE all_characters ADD COLUMN tags TEXT NOT NULL DEFAULT '';
    /* Holds all that a page of the feed is chosen by. */
    CREATE INDEX feed ON all_characters (private, adult, creator, tags);

    CREATE TABLE blocks (
      uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      /* 'account', 'character' or 'story'; no two of them share a number. */
      kind TEXT NOT NULL,
      target INTEGER NOT NULL,
      created_at INTEGER NOT NULL,
      PRIMARY KEY (uid, kind, target)
    ) STRICT, WITHOUT ROWID;
  `,
  'settings and counts': `
    /* What a user set: for everything (character 0) or for one character. */
    CREATE TABLE IF NOT EXISTS settings (
      uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      character INTEGER NOT NULL DEFAULT 0,
      name TEXT NOT NULL,
      value TEXT NOT NULL,
      PRIMARY KEY (uid, character, name)
    ) STRICT, WITHOUT ROWID;

    /* How often something happened: a character was seen or tapped, an event was reported. */
    CREATE TABLE IF NOT EXISTS counts (
      what TEXT NOT NULL,
      target TEXT NOT NULL,
      count INTEGER NOT NULL,
      PRIMARY KEY (what, target)
    ) STRICT, WITHOUT ROWID;

    /* Keys this service signs with; made on its first start. */
    CREATE TABLE IF NOT EXISTS secrets (
      name TEXT PRIMARY KEY,
      value TEXT NOT NULL
    ) STRICT, WITHOUT ROWID;
  `,
  'acts that are done once': `
    /* What the app asked for, by the id that it keeps over all tries, and what came of it. */
    CREATE TABLE acts (
      uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      id TEXT NOT NULL,
      result TEXT NOT NULL,
      created_at INTEGER NOT NULL,
      PRIMARY KEY (uid, id)
    ) STRICT, WITHOUT ROWID;
    CREATE INDEX acts_by_time ON acts (created_at);
    /* By it the app knows its own message again. */
    ALTER TABLE messages ADD COLUMN act_id TEXT NOT NULL DEFAULT '';
  `,
};
