/** Something the user or the app can do about: it reaches them as a code and a text. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    /** The HTTP status, for what isn't the app's business but the client's. */
    readonly status: 200 | 400 | 401 | 413 = 200,
  ) {
    super(message);
  }
}

export function refuse(code: number, message: string): never {
  throw new Refusal(code, message);
}
