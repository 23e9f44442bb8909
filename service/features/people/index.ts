/*
 * Joins the answers about pages, follows, blocks and reports into one feature, and brings the step
 * that creates the table into which reports are written. Each report refers to the account that
 * made it, and the cascade removes it with that account.
 */
import type { Feature } from '../feature';
import { blockAnswers } from './blocks';
import { followAnswers } from './follows';
import { pageAnswers } from './pages';
import { reportAnswers } from './reports';

export const people: Feature = {
  answers: [...pageAnswers, ...followAnswers, ...blockAnswers, ...reportAnswers],
  // Files from before steps had names have this table already.
  steps: {
    'people: reports': `CREATE TABLE IF NOT EXISTS reports (
      id INTEGER PRIMARY KEY,
      uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      kind TEXT NOT NULL,
      target TEXT NOT NULL,
      reason TEXT NOT NULL,
      created_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX reports_of_account ON reports (uid)`,
  },
};
