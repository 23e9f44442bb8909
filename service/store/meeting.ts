// Who may meet whom: one rule for everything that somebody made, in SQL. Tables that it protects are called all_…, so that
// nobody reads them by mistake.

const YOUNGEST = '14-17';

export const isMinor = (user: { age: string } | undefined) => user?.age === YOUNGEST;

/** What can be blocked. A blocked account takes all that it made with it. */
export type Kind = 'account' | 'character' | 'story';

const blocks = (kind: string, target: string) =>
  `EXISTS (SELECT 1 FROM blocks WHERE blocks.uid = viewer.uid AND blocks.kind = '${kind}' AND blocks.target = ${target})`;

/** Private things are for their maker, those for adults not for the youngest age range. */
const allowed = (table: string, more = 'TRUE') => `(
  SELECT viewer.uid AS viewer, it.*, (SELECT alias FROM accounts WHERE uid = it.creator) AS creator_name
  FROM accounts AS viewer JOIN ${table} AS it
  WHERE (it.private = 0 OR it.creator = viewer.uid) AND (it.adult = 0 OR viewer.age <> '${YOUNGEST}') AND ${more}
)`;

/**
 * The rows of a table as each `viewer` may see them, to stand in FROM or JOIN. The table has `id`, `creator`, `private`
 * and `adult`; what comes out also has `creator_name`.
 */
export const visible = (table: string, kind: string) =>
  allowed(table, `NOT ${blocks('account', 'it.creator')} AND NOT ${blocks(kind, 'it.id')}`);

/** The same with what the viewer has blocked, for the list where it can be unblocked. */
export const visibleOrBlocked = (table: string) => allowed(table);

/** Accounts as each `viewer` may see them. */
export const members = `(
  SELECT viewer.uid AS viewer, it.* FROM accounts AS viewer JOIN accounts AS it WHERE NOT ${blocks('account', 'it.uid')}
)`;
