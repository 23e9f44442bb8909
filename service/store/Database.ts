import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Libsql from 'libsql';

/** Changes of the tables by their names. A file gets those that it hasn't had yet: never alter one that others have. */
export type Steps = Record<string, string>;

export type Value = string | number | null;
type Statement = { all(...values: Value[]): unknown[]; run(...values: Value[]): unknown };

/** Everything the service knows, in one file. What a call has written survives the death of the process. */
export class Database {
  private readonly sqlite: Libsql.Database;
  private readonly statements = new Map<string, Statement>();
  private depth = 0;

  constructor(folder: string, ...steps: Steps[]) {
    mkdirSync(folder, { recursive: true });
    this.sqlite = new Libsql(join(folder, 'melvo.sqlite'));
    this.sqlite.exec(
      'PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON; PRAGMA busy_timeout = 2000;',
    );
    this.together(() => {
      this.sqlite.exec('CREATE TABLE IF NOT EXISTS steps (name TEXT PRIMARY KEY) STRICT, WITHOUT ROWID');
      const all = steps.flatMap(Object.entries<string>);
      const names = new Set(all.map(([name]) => name));
      if (names.size < all.length) throw new Error('Two steps of the tables have one name');
      for (const [name, sql] of all) {
        if (this.one('SELECT 1 FROM steps WHERE name = ?', name)) continue;
        this.sqlite.exec(sql);
        this.run('INSERT INTO steps VALUES (?)', name);
      }
    });
  }

  private prepare(sql: string) {
    let statement = this.statements.get(sql);
    if (!statement) {
      statement = this.sqlite.prepare(sql) as Statement;
      this.statements.set(sql, statement);
    }
    return statement;
  }

  all<Row>(sql: string, ...values: Value[]) {
    return this.prepare(sql).all(...values) as Row[];
  }
  one<Row>(sql: string, ...values: Value[]) {
    return this.all<Row>(sql, ...values)[0] as Row | undefined;
  }
  run(sql: string, ...values: Value[]) {
    this.prepare(sql).run(...values);
  }

  get isTogether() {
    return this.depth > 0;
  }

  /** All of it or nothing. One inside another is part of the outer one. */
  together<T>(change: () => T): T {
    if (this.depth) return change();
    this.sqlite.exec('BEGIN IMMEDIATE');
    this.depth++;
    try {
      const result = change();
      this.sqlite.exec('COMMIT');
      return result;
    } catch (error) {
      // A full disk has undone it already.
      if (this.sqlite.inTransaction) this.sqlite.exec('ROLLBACK');
      throw error;
    } finally {
      this.depth--;
    }
  }
}
