// Speech to text, where the browser has it.

interface Result {
  readonly 0: { readonly transcript: string };
}
/** What browsers offer under one of two names, and TypeScript doesn't know. */
interface Recognition extends EventTarget {
  lang: string;
  continuous: boolean;
  interimResults: boolean;
  start(): void;
  stop(): void;
  abort(): void;
  onresult: (event: { results: ArrayLike<Result> }) => void;
  onerror: (event: { error: string }) => void;
  onend: () => void;
}
type Maker = new () => Recognition;

const maker = (): Maker | undefined => {
  const { SpeechRecognition, webkitSpeechRecognition } = window as unknown as Record<string, Maker | undefined>;
  return SpeechRecognition ?? webkitSpeechRecognition;
};

const LONGEST = 60_000;

/** Some phones say everything again with each new word, others only what is new. */
const joined = (results: ArrayLike<Result>) =>
  Array.from(results, result => result[0].transcript.trim()).reduce(
    (said, next) => (next.startsWith(said) ? next : `${said} ${next}`),
    '',
  );

export interface Heard {
  words: string;
  /** Why nothing could be understood, in the browser's word: "not-allowed", "network" … */
  error?: string;
}

/** One microphone, so one listener at a time. */
class SpeechService {
  private recognition?: Recognition;

  get speechAvailable() {
    return !!maker();
  }

  /** Listens until it is stopped, a minute at most, and answers what was said. */
  startListening(): Promise<Heard> {
    this.cancelListening();
    return new Promise(resolve => {
      const Recognition = maker();
      if (!Recognition) return resolve({ words: '', error: 'not-allowed' });
      const recognition = new Recognition();
      const heard: Heard = { words: '' };
      const limit = setTimeout(() => recognition.stop(), LONGEST);
      Object.assign(recognition, { lang: navigator.language, continuous: true, interimResults: true });
      recognition.onresult = ({ results }) => {
        heard.words = joined(results);
      };
      recognition.onerror = ({ error }) => {
        heard.error = error;
      };
      recognition.onend = () => {
        clearTimeout(limit);
        if (this.recognition === recognition) this.recognition = undefined;
        resolve(heard);
      };
      this.recognition = recognition;
      recognition.start();
    });
  }

  /** What was said until now still comes. */
  stopListening() {
    this.recognition?.stop();
  }

  cancelListening() {
    this.recognition?.abort();
  }
}

export const speechService = new SpeechService();
