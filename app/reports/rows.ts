export type Value = string | number | boolean;
export type Properties = Record<string, unknown>;
/** What the app counts: ids, names of buttons and lengths, never what people wrote. */
export interface Report {
  event: string;
  properties?: Properties;
}
export type Rows = Record<string, (...args: never[]) => Report | Report[]>;

/** A report whose arguments are the values of its properties, in order. */
export const row =
  <const Keys extends readonly string[]>(event: string, ...keys: Keys) =>
  (...values: { [K in keyof Keys]: Value }): Report => ({
    event,
    properties: Object.fromEntries(keys.map((key, i) => [key, values[i]])),
  });
