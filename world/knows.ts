// What the forty know besides their lines: what follows on the answers to their first words, what they can tell, what people
// ask just them, and what they say to what everybody tells.
import { filesIn, once, read } from './content';

export interface Known {
  readonly id: string;
  readonly opening: {
    /** What people answer to the first line, in many words, and what follows on it. */
    readonly options: readonly {
      readonly means: string;
      readonly cues: readonly string[];
      readonly says: readonly string[];
    }[];
    /** Fits any other answer. */
    readonly else: readonly string[];
  };
  /** The names by which people ask for something, and what there is to tell about it, in this order. */
  readonly knows: readonly {
    readonly about: string;
    readonly names: readonly string[];
    readonly says: readonly string[];
  }[];
  readonly asked: readonly {
    readonly ask: string;
    readonly also: readonly string[];
    readonly says: readonly string[];
  }[];
  /** By the subjects of `replies/general.json`. */
  readonly told?: Readonly<Record<string, readonly string[]>>;
  /** What they think and don't say, by what the user's last message was: sad, fond, told, asked, acted, quiet or any. */
  readonly thinks?: Readonly<Record<string, readonly string[]>>;
}

const files = once(() => new Set(filesIn('knows')));

/** Nothing for people whom users make, whatever they are called. */
export function knownBy({ id, name }: { readonly id?: string; readonly name: string }): Known | undefined {
  const file = name.toLowerCase().replace(/[^a-z]+/g, '-');
  if (!id || !files().has(file)) return undefined;
  const known = read<Known>(`knows/${file}`);
  return known.id === id ? known : undefined;
}
