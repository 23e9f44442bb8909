import { once, read } from '../../content';
import { fold, isWide } from './fold';

/** Ideas, each with its words in eight languages: "hit" is also "pega", "mukul" and "때려". */
type Ideas = Readonly<Record<string, string>>;

/** How far apart two ideas may stand to have to do with each other, in words. */
const reach = 6;

const words = once(() => {
  const whole = new Map<string, string[]>();
  const beginnings = new Map<string, string[]>();
  /** By their first sign. */
  const wide = new Map<string, (readonly [word: string, idea: string])[]>();
  const put = <T>(map: Map<string, T[]>, key: string, value: T) =>
    void (map.get(key) ?? map.set(key, []).get(key)!).push(value);
  for (const [idea, list] of Object.entries(read<Ideas>('replies/danger/words')))
    for (const word of list.split(' ')) {
      const plain = fold(word).join('');
      if (!plain) continue;
      if (isWide(plain)) put(wide, plain[0]!, [plain, idea]);
      else put(word.endsWith('*') ? beginnings : whole, plain, idea);
    }
  /** Words with one letter left out lead back to the word: most slips of the thumb do so, too. */
  const short = new Map<string, string>();
  for (const word of whole.keys())
    if (word.length > 4) for (const left of lessOne(word)) if (!short.has(left)) short.set(left, word);
  return { whole, beginnings, wide, short };
});

const lessOne = (word: string) => Array.from(word, (_, at) => word.slice(0, at) + word.slice(at + 1));

/** The word that was meant, if this is a slip. */
export function meant(word: string): string | undefined {
  const { whole, short } = words();
  if (word.length < 4 || word.length > 16) return undefined;
  return (
    short.get(word) ??
    lessOne(word)
      .filter(left => left.length > 3)
      .map(left => (whole.has(left) ? left : short.get(left)))
      .find(Boolean)
  );
}

const none: readonly string[] = [];
function ideasOf(word: string, ordinary: ReadonlySet<string>): readonly string[] {
  const { whole, beginnings } = words();
  const known = whole.get(word);
  if (known) return known;
  for (let length = Math.min(word.length, 12); length > 3; length--) {
    const begun = beginnings.get(word.slice(0, length));
    if (begun) return begun;
  }
  return ordinary.has(word) ? none : (whole.get(meant(word) ?? '') ?? none);
}

/**
 * What there is to judge a sentence by: its ideas, which of them stand near each other and in what order, its words, how long
 * it is, how it begins and ends.
 * Ideas are the same in all languages, and so what is learned in one helps in the others.
 */
export function marksOf(text: string, ordinary: ReadonlySet<string>): ReadonlySet<string> {
  const marks = new Set<string>();
  const found: (readonly [at: number, idea: string])[] = [];
  const folded = fold(text);
  // Cries for help are seldom long, and begin and end in few ways.
  if (folded.length)
    marks
      .add(`^${folded[0]}`)
      .add(`${folded.at(-1)}$`)
      .add(`^${Math.min(folded.length, 12)}$`);
  folded.forEach((word, at) => {
    if (isWide(word)) return;
    for (const idea of ideasOf(word, ordinary)) found.push([at, idea]);
    marks.add(word);
    const next = folded[at + 1];
    if (next && !isWide(next)) marks.add(`${word} ${next}`);
  });
  const wide = folded.filter(word => isWide(word) || word.length < 3).join('');
  if (isWide(wide))
    for (let at = 0; at < wide.length; at++) {
      for (const [word, idea] of words().wide.get(wide[at]!) ?? [])
        if (wide.startsWith(word, at)) found.push([at / 2, idea]);
      marks.add(wide.slice(at, at + 2));
      marks.add(wide.slice(at, at + 3));
    }

  found.sort(([one], [other]) => one - other);
  found.forEach(([at, idea], first) => {
    marks.add(`#${idea}`);
    for (let next = first + 1; next < found.length && found[next]![0] - at <= reach; next++) {
      const other = found[next]![1];
      if (other === idea) continue;
      marks.add(`#${idea} ${other}`);
      marks.add(`#${[idea, other].sort().join('+')}`);
    }
  });
  return marks;
}
