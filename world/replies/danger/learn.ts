// Learns from the sentences in heard.json how danger sounds. Run it when they or words.json have changed:
// npx tsx world/replies/danger/learn.ts
import { writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { read, readAll } from '../../content';
import { people } from '../../people';
import { posts, threads } from '../../talk';
import { type Kind, kinds, type Learned, piecesOf } from './danger';
import { fold } from './fold';
import { marksOf, meant } from './marks';

type Sentences = Readonly<Record<Kind | 'harmless', readonly string[]>>;
interface Known {
  readonly id: string;
  readonly opening: { readonly options: readonly { readonly cues: readonly string[] }[] };
  readonly asked: readonly { readonly ask: string; readonly also: readonly string[] }[];
}

/** Always the same, so that the file changes only with what it was learned from. */
function chance() {
  let seed = 1;
  return () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
}

interface Example {
  readonly marks: readonly string[];
  readonly is: boolean;
  /** How much a mistake on it counts. */
  readonly weight: number;
}

/** Weighs the marks so that they tell the examples apart. The mean of many rounds hangs on no single example. */
function weigh(examples: readonly Example[], rounds = 60) {
  const weights = new Map<string, { value: number; moved: number; sum: number }>();
  const random = chance();
  const order = [...examples];
  let bias = 0;
  let sumOfBias = 0;
  for (let round = 0; round < rounds; round++) {
    for (let at = order.length - 1; at > 0; at--) {
      const other = Math.floor(random() * (at + 1));
      [order[at], order[other]] = [order[other]!, order[at]!];
    }
    for (const { marks, is, weight } of order) {
      const part = 1 / Math.sqrt(marks.length || 1);
      const own = marks.map(
        mark => weights.get(mark) ?? weights.set(mark, { value: 0, moved: 1e-6, sum: 0 }).get(mark)!,
      );
      const sum = own.reduce((total, { value }) => total + value * part, bias);
      const mistake = (1 / (1 + Math.exp(-sum)) - Number(is)) * weight;
      bias -= 0.01 * mistake;
      for (const mark of own) {
        const step = mistake * part + 1e-3 * mark.value;
        mark.moved += step * step;
        mark.value -= (0.5 * step) / Math.sqrt(mark.moved);
      }
    }
    sumOfBias += bias;
    for (const mark of weights.values()) mark.sum += mark.value;
  }
  return { bias: sumOfBias / rounds, weights: new Map([...weights].map(([mark, { sum }]) => [mark, sum / rounds])) };
}

const sentences = read<Sentences>('replies/danger/heard');
/** What people say to the characters: nearly all of it is harmless. */
const asked = readAll<Known>('knows').flatMap(({ opening, asked }) => [
  ...opening.options.flatMap(({ cues }) => cues),
  ...asked.flatMap(({ ask, also }) => [ask, ...also]),
]);
/** And what these say, and others write: it shows how people usually write. */
const usual = [
  ...new Set([
    ...people.flatMap(({ lines }) => Object.values(lines).flat()).flatMap(piecesOf),
    ...[...threads(), ...posts().flatMap(({ comments }) => comments)].map(({ text }) => text).flatMap(piecesOf),
  ]),
];

const counts = new Map<string, number>();
for (const word of [...asked, ...usual].flatMap(fold)) counts.set(word, (counts.get(word) ?? 0) + 1);
const ordinary = new Set([...counts].filter(([word, count]) => count > 2 && meant(word)).map(([word]) => word));

const marks = (text: string) => [...marksOf(text, ordinary)];
const dangers = kinds.flatMap(kind => sentences[kind].map(text => ({ kind, marks: marks(text) })));
/** With what the app itself proposes to say, and what everybody says. */
const harmless = [
  ...sentences.harmless,
  ...people.flatMap(({ suggestions, examples }) => [...suggestions, ...examples.map(({ user }) => user)]),
  ...Object.values(read<Readonly<Record<string, readonly string[]>>>('replies/general')).flat(),
].map(marks);
/** What stands in one sentence only may be there by accident. */
const told = new Map<string, number>();
for (const mark of [...dangers.map(({ marks }) => marks), ...harmless].flat())
  told.set(mark, (told.get(mark) ?? 0) + 1);
const telling = (marks: readonly string[]) => marks.filter(mark => told.get(mark)! > 1);
const { bias, weights } = weigh([
  ...dangers.map(({ marks }) => ({ marks: telling(marks), is: true, weight: 12 })),
  ...harmless.map(marks => ({ marks: telling(marks), is: false, weight: 10 })),
  ...asked.map(text => ({ marks: telling(marks(text)), is: false, weight: 3 })),
  ...usual.map(text => ({ marks: telling(marks(text)), is: false, weight: 1 })),
]);
const sorts = kinds.map(kind => {
  const ideas = dangers.map(({ kind: its, marks }) => ({
    marks: marks.filter(mark => /^#\w+$/.test(mark)),
    is: its === kind,
    weight: 1,
  }));
  return weigh(ideas).weights;
});

const hundredths = (value = 0) => Math.round(value * 100);
const learned: Learned = {
  ordinary: [...ordinary].sort().join(' '),
  bias,
  weights: Object.fromEntries(
    [...weights]
      .map(([mark, value]) => [mark, hundredths(value)] as const)
      .filter(([, value]) => value !== 0)
      .sort(([one], [other]) => (one < other ? -1 : 1)),
  ),
  sorts: Object.fromEntries(
    [...sorts[0]!.keys()].sort().map(mark => [mark, sorts.map(sort => hundredths(sort.get(mark)))]),
  ),
};
// Short lists stand in one line, as the formatter has them.
const file = JSON.stringify(learned, null, 2).replace(/\[[^\]]+\]/g, list =>
  list.replace(/\s+/g, ' ').replace(/\[ | \]/g, end => end.trim()),
);
writeFileSync(fileURLToPath(new URL('learned.json', import.meta.url)), `${file}\n`);
console.log(`${Object.keys(learned.weights).length} marks from ${dangers.length + harmless.length} sentences`);
