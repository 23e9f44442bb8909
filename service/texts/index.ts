// What the service itself tells its users, one file a language. The English text is the key.
import ar from './ar';
import es from './es';
import id from './id';
import ja from './ja';
import ko from './ko';
import pt from './pt';
import zh from './zh';

export const tables: Record<string, Record<string, string>> = { ar, es, id, ja, ko, pt, zh };

/** The text in the user's language. One without a translation stays English. */
export const translated = (text: string, language: string) => tables[language]?.[text] ?? text;
