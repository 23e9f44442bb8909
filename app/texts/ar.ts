/*
 * Has no entries, so each key falls back to English in S.ts.
 */
import type { Table } from './S';

export default {} satisfies Table;
