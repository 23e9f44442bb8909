// The one door to a language model. Everything that is composed goes through it, together with what was written for the
// case that there is no model, or none that answers well and in time: whoever reads can't tell.
import { completion, hasModel } from './completion';
import { promptOf, type Wish } from './prompt';
import { Reader } from './Reader';
import { inPieces, type Pause } from './rhythm';

interface Composing extends Wish {
  /** Letters after which it comes to its end. */
  longest: number;
  /** From 0, always the same, to 1 and a little more. */
  warmth?: number;
}

/** Whoever hasn't begun by now is too slow … */
const BEGIN = 1500;
/** … and whoever is silent for so long in between has gone. */
const SILENCE = 4000;

/** A text made for the moment. `fits` says whether it is of use. */
export async function composed({ fits = () => true, ...wish }: Composing & { fits?: (text: string) => boolean }) {
  if (!hasModel()) return wish.written;
  try {
    let text = '';
    for await (const words of dictated(wish)) text += words;
    return fits(text) ? text : wish.written;
  } catch (error) {
    tell(error);
    return wish.written;
  }
}

/** The same word by word, as it comes. */
export async function* composing({ pause, ...wish }: Composing & { pause: Pause }) {
  if (!hasModel()) return yield* inPieces(wish.written, pause);
  let said = '';
  try {
    for await (const words of dictated(wish)) {
      said += words;
      yield words;
    }
  } catch (error) {
    tell(error);
    yield* inPieces(restOf(said, wish.written), pause);
  }
}

async function* dictated({ longest, warmth = 0.8, ...wish }: Composing) {
  const { messages, secret } = promptOf(wish);
  const { person, talk = [], young } = wish;
  const known = [...secret, ...talk.slice(-20).map(({ text }) => text)];
  const reader = new Reader({ name: person?.name ?? '', known, longest, young });
  const patience = new AbortController();
  const wait = (time: number) => setTimeout(() => patience.abort(), time);
  let silence = wait(BEGIN);
  try {
    for await (const piece of completion(messages, { longest, warmth, signal: patience.signal })) {
      const words = reader.read(piece);
      if (words) {
        // Whoever takes the words may take their time.
        clearTimeout(silence);
        yield words;
        silence = wait(SILENCE);
      }
      if (reader.isOver) return;
    }
    const last = reader.end();
    if (last) yield last;
  } finally {
    clearTimeout(silence);
    patience.abort();
  }
}

/** What is still to be said when a model fell silent: everything, or as little as somebody needs who trails off. */
function restOf(said: string, written: string) {
  if (!said) return written;
  const isOpen = (said.match(/\*/g)?.length ?? 0) % 2 === 1;
  const isWhole = /(?:[.!?…。！？؟]["”’」』)]*|\*)$/.test(said);
  const end = `${isWhole ? '' : '…'}${isOpen ? '*' : ''}`;
  const hasSaidSomething = /^.{30,}[.!?…。！？؟]/su.test(said);
  return hasSaidSomething ? end : `${end} ${written}`;
}

let told = '';
/** For whoever runs the service: once, as long as it stays the same. */
function tell(error: unknown) {
  const reason = error instanceof Error ? error.message : String(error);
  if (reason !== told) console.error(`The written lines answer in place of the model: ${reason}`);
  told = reason;
}
