/**
 * In SQL: notes what happens to things that people make, so that the search finds them as they are. Numbers of the table
 * belong to it alone.
 */
export const noteChanges = (table: string, kind: 'character' | 'story') => `
  INSERT INTO finds_due SELECT '${kind}', id FROM ${table} UNION SELECT 'author', creator FROM ${table};
  ${(['INSERT', 'UPDATE', 'DELETE'] as const)
    .map(event => {
      const row = event === 'DELETE' ? 'old' : 'new';
      return `CREATE TRIGGER ${kind}_${event.toLowerCase()} AFTER ${event} ON ${table} BEGIN
        INSERT INTO finds_due VALUES ('${kind}', ${row}.id), ('author', ${row}.creator);
      END;`;
    })
    .join('\n')}
`;
