// How one value travels. The same declaration reads what arrived and writes what leaves, in the app and in the service.
// Readers forgive: an absent text is empty, a number sent as text is a number, an unreadable element of a list is left out.

/** `T` is what reading gives, `W` what writing takes. */
export interface Field<T, W = T> {
  /** The value, or undefined when it can't be read. */
  read(value: unknown): T | undefined;
  write(value: W): unknown;
  /** Stands for an absent or unreadable value. */
  readonly blank: T;
  /** The keys it is found under, where they are not the field's name in snake_case. The first one is written. */
  readonly keys?: readonly string[];
}
export type Read<F> = F extends Field<infer T, never> ? T : never;
export type Write<F> = F extends { write(value: infer W): unknown } ? W : never;

const same = (value: unknown) => value;

/** What becomes of addresses underway: the service, which keeps its own without a host, changes them here. */
export const underway = { read: same, write: same };

/** Whether a value counts as present: not an empty text, not "null", not an empty list or object. */
export const holds = (value: unknown) =>
  typeof value === 'object' && value !== null
    ? Object.keys(value).length > 0
    : value !== undefined && value !== null && value !== '' && value !== 'null';

/** A single value as text. Lists and objects are none. */
const single = (value: unknown) =>
  value === null || value === undefined || typeof value === 'object' ? undefined : String(value);

/** What somebody wrote, taken as it is: "null" is a word too, and what looks like an address is none. */
export const words: Field<string> = {
  read: single,
  write: same,
  blank: '',
};

export const text: Field<string> = {
  ...words,
  read: value => (value === 'null' ? undefined : words.read(underway.read(value))),
  write: value => underway.write(value),
};

/** One of a few texts; the first stands for any other. */
export const choice = <const T extends string>(...options: readonly [T, ...T[]]): Field<T> => ({
  read: value => options.find(option => option === value),
  write: same,
  blank: options[0],
});

const number = (value: unknown) => {
  const read = single(value)?.trim() ? Number(value) : Number.NaN;
  return Number.isFinite(read) ? read : undefined;
};

/** A whole number. */
export const int: Field<number> = {
  read: value => {
    const read = number(value);
    return read === undefined ? undefined : Math.trunc(read);
  },
  write: same,
  blank: 0,
};

export const real: Field<number> = { read: number, write: same, blank: 0 };

const truth = (value: unknown) => {
  const written = single(value);
  return written === undefined ? undefined : !['0', 'false', ''].includes(written);
};

export const flag: Field<boolean> = { read: truth, write: same, blank: false };

/** A truth value that travels as 1 or 0. */
export const bit: Field<boolean> = { read: truth, write: Number, blank: false };

/** A truth value that travels as one of two others. */
export const either = (yes: string | number, no: string | number): Field<boolean> => ({
  read: value => {
    const written = single(value);
    return written === undefined ? undefined : written === String(yes);
  },
  write: value => (value ? yes : no),
  blank: false,
});

/** A file of an upload. */
export const file: Field<Blob | undefined, Blob> = {
  read: value => (value instanceof Blob ? value : undefined),
  write: same,
  blank: undefined,
};

/** Any JSON value, passed on as it came. */
export const anything: Field<unknown> = {
  read: value => underway.read(value),
  write: value => underway.write(value),
  blank: undefined,
};

/** Told about everything that was skipped while reading. */
export const skipped = { tell: (_what: string) => {} };

export function list<T, W>(of: Field<T, W>): Field<T[], readonly W[]> {
  return {
    read(value) {
      if (!Array.isArray(value)) return undefined;
      return value.flatMap((element, i) => {
        const read = of.read(element);
        if (read === undefined) skipped.tell(`element ${i} of a list`);
        return read === undefined ? [] : [read];
      });
    },
    write: values => values.map(value => of.write(value)),
    get blank() {
      return [];
    },
  };
}

/** Values of one kind, each under a key that says which it is. */
export const byKey = <T, W>(of: Field<T, W>): Field<Record<string, T>, Readonly<Record<string, W>>> => ({
  read(value) {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
    return Object.fromEntries(
      Object.entries(value).flatMap(([key, element]) => {
        const read = of.read(element);
        if (read === undefined) skipped.tell(`what stands under ${key}`);
        return read === undefined ? [] : [[key, read]];
      }),
    );
  },
  write: values => Object.fromEntries(Object.entries(values).map(([key, value]) => [key, of.write(value)])),
  get blank() {
    return {};
  },
});

/** A value that holds nothing stays undefined. */
export const maybe = <T, W>(field: Field<T, W>): Field<T | undefined, W | undefined> => ({
  ...field,
  read: value => (holds(value) ? field.read(value) : undefined),
  write: value => (value === undefined ? undefined : field.write(value)),
  blank: undefined,
});

/** Another value than the empty one stands for one that holds nothing. */
export const or = <T, W>(field: Field<T, W>, blank: T): Field<T, W> => ({
  ...field,
  read: value => (holds(value) ? field.read(value) : undefined),
  blank,
});

/** A field with keys of its own: the first that holds a value is read. */
export const named = <T, W>(keys: string | readonly string[], field: Field<T, W>): Field<T, W> => ({
  ...field,
  keys: typeof keys === 'string' ? [keys] : keys,
});

const snake = (name: string) => name.replace(/[A-Z]|(?<=[a-z])\d+/g, part => `_${part.toLowerCase()}`);
export const keysOf = (name: string, field: { keys?: readonly string[] }) => field.keys ?? [snake(name)];

// biome-ignore lint/suspicious/noExplicitAny: a record holds fields of every kind.
export type Fields = Record<string, Field<any, any>>;
type Flat<T> = { [K in keyof T]: T[K] } & {};
export type Recorded<F extends Fields> = Flat<{ [K in keyof F]: Read<F[K]> }>;
/** What is left out when writing reads as the field's blank. */
type Draft<F extends Fields> = Flat<{ [K in keyof F]?: Write<F[K]> }>;

interface RecordField<F extends Fields> extends Field<Recorded<F>, Draft<F>> {
  fields: F;
  write(draft: Draft<F>): Record<string, unknown>;
}

/** Every reader gets an empty list or object of its own. */
const own = <T>(blank: T): T => (typeof blank === 'object' ? structuredClone(blank) : blank);

/** An object, its fields listed in camelCase: `roleId` is found under "role_id" by itself. */
export function record<F extends Fields>(fields: F): RecordField<F> {
  const entries = Object.entries(fields).map(([name, field]) => ({ name, field, keys: keysOf(name, field) }));
  const read = (value: unknown) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
    const source = value as Record<string, unknown>;
    return Object.fromEntries(
      entries.map(({ name, field, keys }) => {
        const key = keys.find(key => holds(source[key])) ?? keys[0];
        return [name, field.read(source[key]) ?? own(field.blank)];
      }),
    ) as Recorded<F>;
  };
  return {
    fields,
    read,
    write: draft =>
      Object.fromEntries(
        entries.flatMap(({ name, field, keys }) => {
          const value = draft[name];
          return value === undefined ? [] : [[keys[0], field.write(value)]];
        }),
      ),
    get blank() {
      return read({})!;
    },
  };
}

type Kinds = Record<string, { fields: Fields }>;
type Kind<K extends Kinds, S> = {
  [N in keyof K]: Flat<{ messageType: N } & (S extends 'read' ? Recorded<K[N]['fields']> : Draft<K[N]['fields']>)>;
}[keyof K];

/** An object whose "message_type" tells which of several records it is. One of an unknown type can't be read. */
export function byMessageType<K extends Kinds>(kinds: K): Field<Kind<K, 'read'> | undefined, Kind<K, 'written'>> {
  const records = new Map(
    Object.entries(kinds).map(([messageType, { fields }]) => [messageType, record({ messageType: text, ...fields })]),
  );
  return {
    read: value => records.get((value as { message_type?: string } | null)?.message_type ?? '')?.read(value) as never,
    write: draft => records.get(draft.messageType as string)?.write(draft as never),
    blank: undefined,
  };
}
