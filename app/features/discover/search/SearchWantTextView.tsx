/*
 * Shows keywords as chips and folds them after two lines behind a button. All are drawn first,
 * then measured before the browser paints, and the count that fits is kept for the folded state.
 * Opening and closing just switches between that count and the whole list.
 */
import { ChevronDown } from 'lucide-react';
import { useLayoutEffect, useRef, useState } from 'react';
import { Tap } from '#/kit';
import { S } from '../texts';

interface SearchWantTextViewProps {
  keywords: readonly string[];
  onKeywordTap: (keyword: string) => void;
}

/** What others look for, on two lines at first. */
export function SearchWantTextView({ keywords, onKeywordTap }: SearchWantTextViewProps) {
  const chips = useRef<HTMLDivElement>(null);
  /** As many as stand on two lines with the sign for more behind them; all if they need no more. */
  const [fitting, setFitting] = useState(keywords.length);
  const [isExpanded, expand] = useState(false);
  // A layout effect, so the unfolded list does not flash up. It runs once: keywords that come
  // later are not measured again.
  useLayoutEffect(() => setFitting(countFitting(chips.current!)), []);

  // Compares with the measured count and not with what is drawn, so the button stays while the
  // list is open.
  const isLonger = fitting < keywords.length;
  return (
    <div ref={chips} className="flex flex-wrap gap-x-8 gap-y-12 pt-12">
      {keywords.slice(0, isExpanded ? undefined : fitting).map(keyword => (
        <Tap
          key={keyword}
          className="finger max-w-full rounded-20 bg-white/20 px-12 py-3 text-14 leading-22 text-white/80 transition-opacity duration-300 starting:opacity-0"
          onClick={() => onKeywordTap(keyword)}
        >
          <span className="as-written block truncate">{keyword}</span>
        </Tap>
      ))}
      {isLonger && (
        <Tap
          rapid
          aria-expanded={isExpanded}
          aria-label={isExpanded ? S.Less : S.More}
          className="relative grid size-28 place-items-center rounded-14 bg-white/20 after:absolute after:-inset-8"
          onClick={() => expand(!isExpanded)}
        >
          <ChevronDown className={`size-16 transition-transform duration-300 ${isExpanded ? 'rotate-180' : ''}`} />
        </Tap>
      )}
    </div>
  );
}

/** The width of the sign for more, with a gap. */
const SIGN = 36;

/**
 * Needs all the chips in the row and no button yet, as on the first render. Distinct tops are
 * lines: with tops 0, 0, 40, 40, 40, 80 the third is 80 and the count is 5.
 */
function countFitting(row: HTMLElement) {
  const chips = [...row.children] as HTMLElement[];
  const [, , third] = new Set(chips.map(({ offsetTop }) => offsetTop));
  if (third === undefined) return chips.length;
  const count = chips.findIndex(({ offsetTop }) => offsetTop === third);
  const { offsetLeft, offsetWidth } = chips[count - 1]!;
  // The space behind the last chip of the second line, which is on its left when the text runs
  // from right to left.
  const room =
    document.dir === 'rtl' ? offsetLeft - row.offsetLeft : row.offsetLeft + row.clientWidth - offsetLeft - offsetWidth;
  // A chip is 28 units high (a line of 22 and twice 3), so this is one unit in pixels. At 42
  // pixels it is 1.5, and the button with its gap needs 54.
  const pt = chips[0]!.offsetHeight / 28;
  // If the button does not fit behind the last chip, that chip gives up its place.
  return room >= SIGN * pt ? count : count - 1;
}
