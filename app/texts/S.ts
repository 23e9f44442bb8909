// Every word the user reads. `S.melvoConfirm` is a text, `S.TaskDay(7)` one with arguments, in the language of the moment:
// whatever was drawn from it draws itself again when the language changes.
import { action, observableRef } from 'mobx';
import en from './en';

type English = typeof en;
export type Key = keyof English;
type Argument = string | number;
type Arguments<Template> = 1 extends Template ? [Argument, Argument] : [Argument];
type Catalogue = {
  readonly [K in Key]: English[K] extends readonly (infer Part)[] ? (...args: Arguments<Part>) => string : string;
};
type Entry = string | readonly Argument[];
/** The texts of one language. A key it lacks shows in English. */
export type Table = { readonly [K in Key]?: English[K] extends string ? string : readonly Argument[] };

/** The languages that have a table of their own. */
export const tables: Record<string, () => Promise<{ default: Table }>> = {
  ar: () => import('./ar'),
  es: () => import('./es'),
  id: () => import('./id'),
  ja: () => import('./ja'),
  ko: () => import('./ko'),
  pt: () => import('./pt'),
  zh: () => import('./zh'),
};

/** Writing that Poppins lacks. Phones mostly have such a font of their own; these are asked for last. */
const fonts: Record<string, () => Promise<unknown>> = {
  ar: () => import('@fontsource-variable/noto-sans-arabic'),
  ja: () => import('@fontsource-variable/noto-sans-jp'),
  ko: () => import('@fontsource-variable/noto-sans-kr'),
  zh: () => import('@fontsource-variable/noto-sans-tc'),
};

/** Brings all of them, for languages that name themselves. */
export const loadFonts = () => Promise.allSettled(Object.values(fonts).map(load => load()));

class Texts {
  @observableRef accessor table: Table = en;
  @observableRef accessor code = 'en';
  private wanted = 'en';

  /** Shows the app in a language. One without a table is served in English. */
  async use(code: string) {
    this.wanted = code;
    const load = tables[code];
    const table = load ? (await load()).default : en;
    fonts[code]?.().catch(() => {}); // without it the device's own font serves
    if (this.wanted === code) this.set(code, table);
  }

  @action private set(code: string, table: Table) {
    this.table = table;
    this.code = code;
    document.documentElement.lang = code === 'zh' ? 'zh-Hant' : code;
    document.documentElement.dir = code.startsWith('ar') ? 'rtl' : 'ltr';
  }
}

export const texts = new Texts();

export const fill = (template: readonly Argument[], args: readonly Argument[]) =>
  template.map(part => (typeof part === 'number' ? args[part] : part)).join('');

const entry = (key: Key): Entry => texts.table[key] ?? en[key];

export const S = Object.defineProperties(
  {},
  Object.fromEntries(
    (Object.keys(en) as Key[]).map(key => [
      key,
      {
        get: () =>
          typeof en[key] === 'string'
            ? entry(key)
            : (...args: Argument[]) => fill(entry(key) as readonly Argument[], args),
      },
    ]),
  ),
) as Catalogue;
