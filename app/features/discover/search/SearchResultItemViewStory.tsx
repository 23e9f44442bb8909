/*
 * Draws the wide row shared by found characters and found books. The two kinds hand FoundRow their
 * own tags, sign and length of description, and it does the rest, including the marking of the
 * searched words and the tap. The placeholder copies the row's measures, so the two must be
 * changed together.
 */
import { MessageCircle } from 'lucide-react';
import type { ReactNode } from 'react';
import { CreateBy } from '#/features/people';
import { Marked, Picture, Shimmer, Tap } from '#/kit';
import type { SearchResultListBean } from '#wire';
import { openFound } from './targets';

/**
 * The search page gives these same props to each kind of row, so the author's row takes them too.
 */
export interface RowProps {
  found: SearchResultListBean;
  /** What was searched for. */
  search: string;
}

/** A character that was found. */
export const SearchResultItemViewStory = ({ found, search }: RowProps) => (
  <FoundRow
    found={found}
    search={search}
    tags={found.roleTag}
    count={<MessageCircle className="size-12" />}
    lines={10}
  />
);

interface FoundRowProps extends RowProps {
  /**
   * Each tag is also its React key, so one item's tags must differ from each other.
   */
  tags: readonly string[];
  /** The sign beside how often it was opened. */
  count: ReactNode;
  /** Of the description, at most. */
  lines: 2 | 10;
}

/**
 * A tag is coloured when it equals the whole search, apart from case and outer spaces: " Elf "
 * colours "elf" but not "elves". The tap leaves out the second argument of openFound and so counts
 * as a search result.
 */
export function FoundRow({ found, search, tags, count, lines }: FoundRowProps) {
  // The clamp of the description is picked from two class names written out in full, because
  // Tailwind makes only the classes it finds as whole words in the source. Another number of lines
  // needs its own branch, not a name put together from `lines`.
  const { coverImage, title, num, describe } = found;
  return (
    <Tap className="flex w-full gap-12 rounded-12 bg-surface p-10 text-start" onClick={() => openFound(found)}>
      <Picture src={coverImage} position="top" className="h-132 w-100 shrink-0 rounded-8 bg-skeleton" />
      <div className="flex min-w-0 flex-1 flex-col gap-6">
        <div className="flex items-start gap-8">
          <h3 className="as-written line-clamp-3 min-w-0 flex-1 font-semibold text-16 leading-22">
            <Marked text={title} search={search} />
          </h3>
          {num && (
            <span className="flex shrink-0 items-center gap-4 text-12 leading-22 text-white/60">
              {count}
              {num}
            </span>
          )}
        </div>
        {tags.length > 0 && (
          <ul className="flex flex-wrap gap-4">
            {tags.map(tag => (
              <li
                key={tag}
                className={`rounded-6 bg-white/20 px-6 text-10 leading-18 ${tag.toLowerCase() === search.trim().toLowerCase() ? 'text-main' : ''}`}
              >
                {tag}
              </li>
            ))}
          </ul>
        )}
        <p className={`as-written text-12 leading-18 text-white/70 ${lines === 2 ? 'line-clamp-2' : 'line-clamp-10'}`}>
          <Marked text={describe} search={search} />
        </p>
        <p className="mt-auto flex gap-3 text-12 leading-16 text-white/50">
          <CreateBy card={found} />
        </p>
      </div>
    </Tap>
  );
}

/**
 * Picture size, padding and gap are those of FoundRow, so little moves when the results arrive. It
 * also stands in for authors, whose cards are laid out differently.
 */
export const ResultPlaceholder = () => (
  <div className="flex gap-12 rounded-12 bg-surface p-10">
    <Shimmer className="h-132 w-100 rounded-8" />
    <div className="flex flex-1 flex-col gap-10 pt-4">
      <Shimmer className="h-16 w-120 rounded-4" />
      <Shimmer className="h-12 w-88 rounded-4" />
      <Shimmer className="h-12 rounded-4" />
      <Shimmer className="h-12 rounded-4" />
    </div>
  </div>
);
