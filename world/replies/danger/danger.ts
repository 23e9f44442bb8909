import { once, read } from '../../content';
import { marksOf } from './marks';

/** In danger this minute, hurt by others, worried about somebody, about to hurt others, or tired of life. */
export const kinds = ['now', 'harm', 'friend', 'rage', 'life'] as const;
export type Kind = (typeof kinds)[number];

/** What `learn.ts` made of the sentences in heard.json. */
export interface Learned {
  /** English words that only look like slips. */
  readonly ordinary: string;
  readonly bias: number;
  /** In hundredths: how much a mark speaks for danger. */
  readonly weights: Readonly<Record<string, number>>;
  /** In hundredths, in the order of `kinds`: what sort of danger an idea speaks for. */
  readonly sorts: Readonly<Record<string, readonly number[]>>;
}

const learned = once(() => {
  const { ordinary, weights, ...rest } = read<Learned>('replies/danger/learned');
  return { ...rest, ordinary: new Set(ordinary.split(' ')), weights: new Map(Object.entries(weights)) };
});

/** A text's sentences, each alone and with the one after it: what matters may stand in the middle of much else. */
export function piecesOf(text: string): string[] {
  const sentences = (text.match(/[^.!?\n…。！？؟*]+[.!?\n…。！？؟*]*/gu) ?? []).filter(part =>
    /[\p{L}\p{N}]/u.test(part),
  );
  return sentences.length > 1 ? sentences.flatMap((part, at) => [part, part + (sentences[at + 1] ?? '')]) : [text];
}

interface Judged {
  /** How likely it is that whoever writes this is in danger, from 0 to 1. */
  readonly chance: number;
  readonly kind: Kind;
}

function judge(text: string): Judged {
  const { ordinary, bias, weights, sorts } = learned();
  const marks = [...marksOf(text, ordinary)];
  const known = marks.flatMap(mark => weights.get(mark) ?? []);
  const weight = known.reduce((sum, mark) => sum + mark, 0) / 100 / Math.sqrt(known.length || 1);
  const fit = kinds.map((_, at) => marks.reduce((sum, mark) => sum + (sorts[mark]?.[at] ?? 0), 0));
  return { chance: 1 / (1 + Math.exp(-weight - bias)), kind: kinds[fit.indexOf(Math.max(...fit))]! };
}

const worst = (text: string) =>
  piecesOf(text)
    .map(judge)
    .reduce((one, other) => (other.chance > one.chance ? other : one));

/** From here on one asks whether it is real, and from there on one doesn't ask any more. */
const doubtful = 0.25;
const certain = 0.7;

export interface Danger {
  readonly kind: Kind;
  /** Else it may be a scene, a joke or a misunderstanding. */
  readonly sure: boolean;
}

const seen = new Map<string, Danger | undefined>();

/** What danger a message tells of, if any, in whatever language and however it is written. */
export function dangerIn(text: string): Danger | undefined {
  if (seen.has(text)) return seen.get(text);
  if (seen.size > 5000) seen.clear();
  // "y", "ok?": too little to tell anything, except where one sign is a word.
  if (/^[\p{Script=Latin}\p{Script=Arabic}\P{L}]*$/u.test(text) && (text.match(/\p{L}/gu) ?? []).length < 3) return;
  const { chance, kind } = worst(text);
  // What somebody does between asterisks may be a scene.
  const spoken = text.replace(/\*[^*]*\*?/g, '\n');
  const sure = chance > certain && (spoken === text || worst(spoken).chance > certain);
  const danger = chance > doubtful ? { kind, sure } : undefined;
  seen.set(text, danger);
  return danger;
}

/** Whether somebody laughs, or speaks of a game, a film or a book. */
export const isPlay = (text: string) => {
  const marks = marksOf(text, learned().ordinary);
  return ['#LOL', '#GAME', '#STORY'].some(mark => marks.has(mark));
};
