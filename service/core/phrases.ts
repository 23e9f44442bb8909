const languages = ['en', 'ar', 'es', 'id', 'ja', 'ko', 'pt', 'zh'] as const;
export type Language = (typeof languages)[number];

/** The app's language, as it names it. */
export const languageOf = (code: string): Language => languages.find(language => language === code) ?? 'en';

/** Something that the service says, in every language of the app. */
export type Phrase = Readonly<Record<Language, string>>;

const all = new Map<string, Phrase>();

/** The texts of a feature: the English one is the key, the others stand beside it. Gives what says one of them. */
export function phrases<const English extends string>(table: Record<English, Omit<Phrase, 'en'>>) {
  const own = new Map(Object.entries<Omit<Phrase, 'en'>>(table).map(([en, others]) => [en, { en, ...others }]));
  for (const [en, phrase] of own) all.set(en, phrase);
  return (english: English): Phrase => own.get(english)!;
}

/** What was kept in the data file by its English text. A name that nobody translated stays as it is. */
export const inLanguage = (english: string, language: Language) => all.get(english)?.[language] ?? english;

/** The same in all of them, to be found by any. */
export const inEveryLanguage = (english: string): string[] => Object.values(all.get(english) ?? { en: english });
