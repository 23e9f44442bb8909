import { isForbidden } from '../store/words';
import { isIndecent } from './decency';
import { sizeOf } from './prompt';

interface Options {
  /** Whom the model speaks as. */
  name: string;
  /** What it was told to do and what was said before: to say that again is no answer. */
  known: readonly string[];
  /** After so many letters the next end of a sentence is the last. */
  longest: number;
  young: boolean;
}

const escaped = (name: string) => name.replace(/\W/g, '\\$&');
const plain = (text: string) => ` ${text.toLowerCase().replace(/[^\p{L}\p{N}]+/gu, ' ')} `.replace(/ +/g, ' ');
const sentences = /[^.!?…。！？؟\n]+[.!?…。！？؟\n”"’」』*)]*/g;
/** A word that may still grow; Chinese and Japanese are written without spaces. */
const unfinished = /\s*[^\s\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\u3000-\u303f\uff00-\uffef]*$/u;
const outOfPart =
  /\bas an ai language model\b|\bi(?:['’]| a)m sorry, but i can(?:['’]|no)t (?:assist|help|continue|do)\b/i;

/** Reads along while a model writes, and lets go only of what somebody may hear from this person. */
export class Reader {
  /** The answer is long enough, or somebody else begins to speak in it. */
  isOver = false;
  private text = '';
  /** So much of it has been let go … */
  private told = 0;
  /** … and here its last sentence begins. */
  private begun = 0;
  private known: string;
  private readonly ownLabel: RegExp;
  private readonly nextLabel: RegExp;

  constructor(private readonly options: Options) {
    this.known = plain(options.known.join('\n'));
    const own = [options.name || 'narrator', options.name.split(' ')[0]!].filter(Boolean).map(escaped);
    const others = ['user', 'you', 'them', 'human', 'assistant', 'system'];
    this.ownLabel = new RegExp(`^[*"“]*(?:${own.join('|')})[*"”]*:[*\\s]*`, 'i');
    this.nextLabel = new RegExp(
      `(?<=^|\\n)[*"“\\s]*(?:${[...own, ...others].join('|')})[*"”]*:|<\\|?/?\\w+\\|?>|\\[/?INST`,
      'i',
    );
  }

  /** The words that stand by now. Fails where nothing more of this should be heard. */
  read(piece: string) {
    this.text += piece;
    if (!this.told) this.text = this.text.trimStart().replace(this.ownLabel, '');
    return this.letGo(this.told + this.text.slice(this.told).search(unfinished));
  }

  /** The model has finished: its last words. */
  end() {
    this.isOver = true;
    return this.letGo(this.text.trimEnd().length);
  }

  private letGo(ready: number) {
    const { text, told, options } = this;
    let until = ready;
    const next = text.search(this.nextLabel);
    if (next >= 0 && next <= until) {
      this.isOver = true;
      until = text.slice(0, next).trimEnd().length;
    }
    // A line waits until it can't be somebody's name any more.
    const line = text.lastIndexOf('\n', until - 1) + 1;
    if (!this.isOver && until - line < options.name.length + 8) until = Math.max(0, line - 1);

    const start = this.begun;
    for (const { 0: sentence, index } of text.slice(start, until).matchAll(sentences)) {
      const end = start + index + sentence.length;
      const isKnown = this.known.includes(plain(sentence));
      if (end === until && !this.isOver) {
        if (isKnown) until = start + index;
        break;
      }
      if (isKnown && sizeOf(sentence) > 30) throw new Error('it repeats what it has heard');
      this.known += plain(sentence);
      this.begun = end;
      if (end > options.longest) {
        this.isOver = true;
        until = end;
        break;
      }
    }

    const heard = text.slice(Math.max(0, told - 200), until);
    if (isForbidden(heard) || isIndecent(heard, options.young)) throw new Error('it says what nobody should hear');
    if (outOfPart.test(heard)) throw new Error('it falls out of its part');
    if (!told && !/\p{L}|\p{N}/u.test(heard)) {
      if (this.isOver) throw new Error('it says nothing');
      return '';
    }
    this.told = Math.max(told, until);
    return text.slice(told, until);
  }
}
