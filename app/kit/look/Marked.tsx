/** A text in which every occurrence of what was searched for stands out, accents and case aside. */
export function Marked({ text, search }: { text: string; search: string }) {
  return marks(text, search).map(({ part, marked }, i) =>
    marked ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
      <mark key={i} className="bg-transparent text-main">
        {part}
      </mark>
    ) : (
      part
    ),
  );
}

const plain = (letter: string) =>
  letter
    .normalize('NFKD')
    .replace(/\p{Mn}/gu, '')
    .toLowerCase();

/** The text in parts that lie side by side. */
export function marks(text: string, search: string) {
  const wanted = [...search.trim()].map(plain).join('');
  const letters = [...text];
  const parts: { part: string; marked: boolean }[] = [];
  const add = (from: number, to: number, marked: boolean) => {
    if (to > from) parts.push({ part: letters.slice(from, to).join(''), marked });
  };
  let from = 0;
  for (let at = 0; wanted && at < letters.length; ) {
    const end = endOf(letters, at, wanted);
    if (end) {
      add(from, at, false);
      add(at, end, true);
      from = end;
    }
    at = end || at + 1;
  }
  add(from, letters.length, false);
  return parts;
}

/** Where the wanted words end that begin here, or 0. */
function endOf(letters: string[], at: number, wanted: string) {
  let read = '';
  while (read.length < wanted.length && at < letters.length) read += plain(letters[at++]!);
  return read === wanted ? at : 0;
}
