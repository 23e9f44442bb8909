/** Something the user or the app can do about: it reaches them as a code and a text. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code: number,
    /** The HTTP status, for what is the client's fault and not the user's. */
    readonly status: 200 | 400 | 401 | 413 = 200,
  ) {
    super(message);
  }
}

/** Says no. `codes` of the wire names those that the app treats in a way of their own. */
export function refuse(message: string, code = 1000): never {
  throw new Refusal(message, code);
}
