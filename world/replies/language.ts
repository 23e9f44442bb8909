import { once, read } from '../content';

export type Language =
  'en' | 'es' | 'pt' | 'id' | 'fr' | 'de' | 'ja' | 'ko' | 'zh' | 'zh-Hant' | 'ar' | 'ru' | 'hi' | 'th';
type Latin = 'en' | 'es' | 'pt' | 'id' | 'fr' | 'de';

/** Whole languages are known by their letters. */
const scripts: readonly (readonly [Language, RegExp])[] = [
  ['ja', /[\u3040-\u30ff]/u],
  ['ko', /[\uac00-\ud7af\u3131-\u318e]/u],
  // Short forms that are written otherwise in Taiwan and Hong Kong.
  ['zh', /[们这说话谁吗么爱难过谢见个对时会来没问让还给认识开关杀药书妈爷师学边后气听车东钱岁觉头点样]/u],
  ['zh-Hant', /[\u4e00-\u9fff]/u],
  ['ar', /[\u0600-\u06ff]/u],
  ['ru', /[\u0400-\u04ff]/u],
  ['hi', /[\u0900-\u097f]/u],
  ['th', /[\u0e00-\u0e7f]/u],
];

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replace(/['’]/g, '')
    .match(/\p{L}+/gu) ?? [];

/** A word and its parts of two to four letters, which often give the language away. */
function partsOf(word: string): string[] {
  const whole = `^${word}$`;
  const parts = [word];
  for (let length = 2; length < 5; length++)
    for (let at = 0; at + length <= whole.length; at++) parts.push(whole.slice(at, at + length));
  return parts;
}

interface Sample {
  readonly language: Latin;
  readonly counts: ReadonlyMap<string, number>;
  readonly total: number;
  readonly words: ReadonlySet<string>;
}

const samples = once((): readonly Sample[] =>
  Object.entries(read<Record<Latin, string>>('replies/languages')).map(([language, text]) => {
    const words = wordsOf(text);
    const counts = new Map<string, number>();
    for (const part of words.flatMap(partsOf)) counts.set(part, (counts.get(part) ?? 0) + 1);
    let total = 0;
    for (const count of counts.values()) total += count;
    return { language: language as Latin, counts, total, words: new Set(words) };
  }),
);

/** How much likelier than English another language must be, so that "a piano" stays English. */
const doubt = 4;
/** What a word counts that only one of two languages has. */
const certain = 3;

/** In what language somebody writes; a single word is taken to be in the one `before` it. */
export function languageOf(text: string, before?: Language): Language {
  const script = scripts.find(([, letters]) => letters.test(text))?.[0];
  if (script) return script;
  const words = wordsOf(text.slice(0, 400));
  if (before && words.length < 2) return before;
  // "y" and "e" are words elsewhere, and what one types in a hurry here.
  if (words.join('').length < 2) return 'en';
  const [english, ...others] = samples();
  const parts = words.flatMap(partsOf);
  const likely = (sample: Sample, other: Sample) =>
    parts.reduce((sum, part) => sum + Math.log(((sample.counts.get(part) ?? 0) + 0.3) / (sample.total + 6000)), 0) +
    certain * words.filter(word => sample.words.has(word) && !other.words.has(word)).length;
  const [best] = others
    .filter(
      ({ language, words: own }) =>
        language === before || words.some(word => own.has(word) && !english!.words.has(word)),
    )
    .map(sample => ({
      language: sample.language,
      ahead: likely(sample, english!) - likely(english!, sample) + (sample.language === before ? doubt : -doubt),
    }))
    .sort((one, other) => other.ahead - one.ahead);
  return best && best.ahead > 0 ? best.language : 'en';
}
