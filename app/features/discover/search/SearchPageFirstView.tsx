/*
 * Fills the search page before anything is searched for, with keywords, characters and things to
 * read from one answer. Each section vanishes with its heading when its list is empty. A tapped
 * keyword goes back to the page as a search, while a tapped picture opens its target directly.
 */
import type { ReactNode } from 'react';
import { Picture, Tap } from '#/kit';
import type { SearchInitBean, SearchResultListBean } from '#wire';
import { SearchWantTextView } from './SearchWantTextView';
import { CHARACTER, openFound, opens } from './targets';

interface SearchPageFirstViewProps {
  start: SearchInitBean;
  onKeywordTap: (keyword: string) => void;
  /**
   * Runs on each scroll event, so it should stay cheap; the search page hides the keyboard with
   * it.
   */
  onScroll: () => void;
}

/** What to search for, and whom one may meet without searching. */
export function SearchPageFirstView({ start, onKeywordTap, onScroll }: SearchPageFirstViewProps) {
  // The keywords' view measures its chips once, when it is mounted. Drawing it only when the list
  // has entries makes sure that there is something to measure.
  const { keywords, roleList, storyList } = start;
  // Filtered before it is cut. If the first three of eight stories cannot be opened, five are
  // shown; cutting to six first would leave three.
  const readable = storyList.list.filter(opens).slice(0, 6);
  return (
    <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-14 pt-12 pb-40" onScroll={onScroll}>
      {keywords.list.length > 0 && (
        <section className="pb-20">
          <Heading>{keywords.title}</Heading>
          <SearchWantTextView keywords={keywords.list} onKeywordTap={onKeywordTap} />
        </section>
      )}
      {roleList.list.length > 0 && (
        <Suggestions title={roleList.title} line={roleList.subTitle}>
          {roleList.list.map(found => (
            <Suggestion key={found.objectId} found={found} />
          ))}
        </Suggestions>
      )}
      {readable.length > 0 && (
        <Suggestions title={storyList.title} line={storyList.subTitle}>
          {readable.map(found => (
            <Suggestion key={found.objectId} found={found} />
          ))}
        </Suggestions>
      )}
    </div>
  );
}

const Heading = ({ children }: { children: string }) => (
  <h2 className="line-clamp-2 font-semibold text-16 leading-24 text-white/90">{children}</h2>
);

/**
 * Three columns, so the six readable entries at most make two rows.
 */
const Suggestions = ({ title, line, children }: { title: string; line: string; children: ReactNode }) => (
  <section>
    <Heading>{title}</Heading>
    <p className="line-clamp-2 pt-2 text-12 leading-18 text-white/60">{line}</p>
    <div className="grid grid-cols-3 gap-x-12 gap-y-16 py-10">{children}</div>
  </section>
);

/**
 * The second argument of openFound marks the tap as a suggestion instead of a search result, which
 * also changes the content type reported for a novel.
 */
function Suggestion({ found }: { found: SearchResultListBean }) {
  const { title, coverImage, tag, type } = found;
  // Characters have a one-line name and no tag on the picture; whatever else is suggested has up
  // to two lines and shows its tag if it has one.
  const isCharacter = type === CHARACTER;
  return (
    <Tap className="flex min-w-0 flex-col gap-4 text-center" onClick={() => openFound(found, '默认')}>
      <div className="relative w-full">
        <Picture
          src={coverImage}
          position="top"
          className={`aspect-square bg-skeleton ${isCharacter ? 'rounded-12' : 'rounded-8'}`}
        />
        {!isCharacter && tag && (
          <span className="absolute start-4 top-4 max-w-[90%] truncate rounded-6 border-[0.33px] border-white/20 bg-black/50 px-4 text-10 leading-18">
            {tag}
          </span>
        )}
      </div>
      <h3 className={`as-written w-full text-12 leading-18 ${isCharacter ? 'truncate' : 'line-clamp-2'}`}>{title}</h3>
    </Tap>
  );
}
