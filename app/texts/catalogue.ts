// What a text is: written in every language at once, so that none is ever missing.
import { texts } from './texts';

type Argument = string | number;
/** A text with arguments is a list: pieces of text, and the numbers of the arguments between them. */
type Entry = string | readonly Argument[];
export type Translated<E extends Entry = Entry> = Record<'en' | 'ar' | 'es' | 'id' | 'ja' | 'ko' | 'pt' | 'zh', E>;
export type Table = Record<string, Translated<string> | Translated<readonly Argument[]>>;

type Arguments<Template> = 1 extends Template ? [Argument, Argument] : [Argument];
export type Catalogue<T extends Table> = {
  readonly [K in keyof T]: T[K]['en'] extends readonly (infer Part)[] ? (...args: Arguments<Part>) => string : string;
};

export const fill = (template: readonly Argument[], args: readonly Argument[]) =>
  template.map(part => (typeof part === 'number' ? args[part] : part)).join('');

/**
 * `S.melvoConfirm` is a text, `S.TaskDay(7)` one with arguments, in the language of the moment: whatever was drawn from it
 * draws itself again when the language changes.
 */
export function catalogue<const T extends Table, Known extends object = object>(table: T, known?: Known) {
  const all = Object.create(known ?? null);
  for (const [key, entry] of Object.entries<Translated>(table)) {
    const now = () => entry[texts.code];
    Object.defineProperty(all, key, {
      get: () => (typeof entry.en === 'string' ? now() : (...args: Argument[]) => fill(now() as Argument[], args)),
    });
  }
  return all as Catalogue<T> & Known;
}
