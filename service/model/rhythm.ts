import { hasModel } from './completion';

export type Pause = (milliseconds: number) => Promise<void>;

/** Hands out a text a word or two at a time, as somebody writes it. */
export async function* inPieces(text: string, pause: Pause) {
  for (const [piece] of text.matchAll(/[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]{1,2}|\s*\S+\s*/gu)) {
    yield piece;
    await pause(/[.!?…。！？]["”’*]?\s*$/.test(piece) ? 190 : 28 + piece.length * 7);
  }
}

/** Somebody reads, then begins to write. A model takes its own time. */
export const thinking = async (pause: Pause) => hasModel() || (await pause(450));
