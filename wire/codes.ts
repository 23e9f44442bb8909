/** What the "code" of an answer says. Codes without a name of their own only mean "no". */
export const codes = {
  ok: 0,
  /** Made by the app: nothing arrived, or nothing that can be read. */
  unreachable: -1,
  /** Made by the app: the last answer, while the new one is on its way. */
  kept: 200,
  /** A picture could not be made, or the server is at fault. */
  failed: 500,
  /** Nobody is signed in, or the key is stale. */
  signIn: 1002,
  /** Not enough coins. */
  coins: 1101,
  /** No more pictures today. */
  pictureRefused: 1102,
  /** Words that aren't allowed; the message says which. */
  words: 1103,
  /** An uploaded picture that can't be used. */
  uploadRefused: 1106,
  /** In a chat: only a notice to show. */
  notice: 1201,
  /** In a chat: what the user wrote wasn't taken and goes back into the input. */
  returned: 1202,
} as const;
