// The content of the sample world lies beside the code, as JSON.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const pathOf = (path: string) => join(fileURLToPath(import.meta.url), '..', path);

export const read = <T>(file: string): T => JSON.parse(readFileSync(pathOf(`${file}.json`), 'utf8')) as T;

/** The names of a folder's files. */
export const filesIn = (folder: string): string[] =>
  readdirSync(pathOf(folder))
    .filter(file => file.endsWith('.json'))
    .map(file => file.slice(0, -'.json'.length));

/** Every file of a folder, by number. Whatever has no name is called as its file. */
export const readAll = <T extends { id: string }>(folder: string): T[] =>
  filesIn(folder)
    .map(name => ({ name, ...read<T>(`${folder}/${name}`) }))
    .sort((a, b) => Number(a.id) - Number(b.id));

/** Makes something when it is first asked for: the service starts without what nobody reads yet. */
export function once<T>(make: () => T): () => T {
  let made: T | undefined;
  return () => {
    made ??= make();
    return made;
  };
}
