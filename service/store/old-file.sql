-- A data file as it was made before the steps of the database had names.
CREATE TABLE accounts (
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

CREATE TABLE sessions (
  key_hash TEXT PRIMARY KEY,
  uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
  created_at INTEGER NOT NULL
) STRICT, WITHOUT ROWID;
CREATE INDEX sessions_of_account ON sessions (uid);

CREATE TABLE coins (
  id INTEGER PRIMARY KEY,
  uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
  amount INTEGER NOT NULL,
  reason TEXT NOT NULL,
  created_at INTEGER NOT NULL
) STRICT;
CREATE INDEX coins_of_account ON coins (uid, id);

CREATE TABLE characters (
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
CREATE INDEX characters_of_creator ON characters (creator, id);

/* Numbers below belong to the sample world. No account shares one with a character. */
INSERT INTO sqlite_sequence (name, seq) VALUES ('accounts', 100000), ('characters', 5000000);

CREATE TABLE chats (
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
CREATE INDEX chats_by_time ON chats (uid, pinned DESC, updated_at DESC);

CREATE TABLE messages (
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
CREATE INDEX messages_of_chat ON messages (chat, id);

CREATE TABLE follows (
  uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
  /* 'account' or 'character' */
  kind TEXT NOT NULL,
  target INTEGER NOT NULL,
  created_at INTEGER NOT NULL,
  PRIMARY KEY (uid, kind, target)
) STRICT, WITHOUT ROWID;
CREATE INDEX followers ON follows (kind, target);

CREATE TABLE uploads (
  key TEXT PRIMARY KEY,
  uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
  type TEXT NOT NULL,
  size INTEGER NOT NULL,
  created_at INTEGER NOT NULL
) STRICT, WITHOUT ROWID;

CREATE TABLE reports (
  id INTEGER PRIMARY KEY,
  uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
  kind TEXT NOT NULL,
  target TEXT NOT NULL,
  reason TEXT NOT NULL,
  created_at INTEGER NOT NULL
) STRICT;

/* How often something happened: a character was seen or tapped, an event was reported. */
CREATE TABLE counts (
  what TEXT NOT NULL,
  target TEXT NOT NULL,
  count INTEGER NOT NULL,
  PRIMARY KEY (what, target)
) STRICT, WITHOUT ROWID;

/* Keys this service signs with; made on its first start. */
CREATE TABLE secrets (
  name TEXT PRIMARY KEY,
  value TEXT NOT NULL
) STRICT, WITHOUT ROWID;

/* What a user set: for everything (character 0) or for one character. */
CREATE TABLE settings (
  uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
  character INTEGER NOT NULL DEFAULT 0,
  name TEXT NOT NULL,
  value TEXT NOT NULL,
  PRIMARY KEY (uid, character, name)
) STRICT, WITHOUT ROWID;

PRAGMA user_version = 1;

INSERT INTO accounts (uid, alias, register_type, balance, created_at) VALUES (501, 'Wren Adeyemi', 'creator', 0, 1);
INSERT INTO accounts (alias, register_type, installation, balance, created_at) VALUES ('Ada', 'free', 'old phone', 470, 1);
INSERT INTO characters (id, creator, name, created_at) VALUES (1001, 501, 'Maren Holt', 1);
INSERT INTO chats (uid, character, updated_at) VALUES (100001, 1001, 1);
INSERT INTO messages (chat, by_user, text, created_at) VALUES (1, 1, 'Who lights the lamp?', 1), (1, 0, 'I do.', 2);
INSERT INTO follows VALUES (100001, 'character', 1001, 1);
INSERT INTO coins (uid, amount, reason, created_at) VALUES (100001, 500, 'Welcome gift', 1), (100001, -30, 'Chat bubble: Violet', 2);
INSERT INTO settings VALUES (100001, 0, 'bubble 3', '1');
