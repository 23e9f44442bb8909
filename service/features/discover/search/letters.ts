// Words as they are compared: whoever types "noe" means Noé, "ぱん" also パン, and half a Korean syllable its beginning.

const plain: Record<string, string> = { ß: 'ss', æ: 'ae', œ: 'oe', ø: 'o', ł: 'l', đ: 'd', ı: 'i' };

const folded = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/[\p{Mn}'’]/gu, '')
    .toLowerCase()
    .replace(/[ßæœøłđı]/g, letter => plain[letter]!)
    .replace(/[ァ-ヶ]/g, letter => String.fromCharCode(letter.charCodeAt(0) - 0x60));

/** Scripts that put no blanks between words. */
const unspaced =
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー\p{Script=Thai}\p{Script=Lao}\p{Script=Khmer}\p{Script=Myanmar}]+/gu;

export const isUnspaced = (word: string) => word.search(unspaced) === 0;

/** A whole sentence is one word where nobody puts blanks. */
export const wordsOf = (text: string): string[] =>
  folded(text)
    .replace(unspaced, ' $& ')
    .match(/[\p{L}\p{N}\p{Mc}]+/gu) ?? [];

/** Without blanks a word can begin at every letter. */
export function piecesOf(word: string, length: number) {
  const letters = [...word];
  return letters.map((_, i) => letters.slice(i, i + length).join(''));
}
