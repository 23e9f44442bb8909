type Documents = typeof import('./documents/en');

const documents = import.meta.glob<Documents>('./documents/*.ts');

/** Longer things to read, fetched when somebody does. A language that lacks them has the English ones. */
export async function readDocument(name: keyof Documents, code: string) {
  const load = documents[`./documents/${code}.ts`] ?? documents['./documents/en.ts'];
  return (await load())[name];
}
