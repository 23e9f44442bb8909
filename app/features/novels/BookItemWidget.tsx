/*
 * Draws a novel as a tile, with its placeholder in the same shape. The tile tells `seen` when it
 * is exposed and opens the novel at a tap, passing on the name of the page it stands on.
 */
import { Eye } from 'lucide-react';
import { ExposureDetector, Picture, Shimmer, Tap } from '#/kit';
import type { BookModel } from '#wire';
import { openBook, seen } from './books';

interface BookItemWidgetProps {
  book: BookModel;
  /** Where it stands, for the reports. */
  page: string;
  /**
   * Goes to the outer box, not the cover: a row on a shelf sets the width with it, while a grid
   * leaves the width to its column.
   */
  className?: string;
}

/**
 * The height follows from the width: a tile 100 wide is 144 high. Sharing this keeps things in
 * place when covers replace their placeholders.
 */
const shape = 'aspect-[100/144] w-full rounded-6';

/** A novel: its cover, how often it was read and what it is called. */
export const BookItemWidget = ({ book, page, className }: BookItemWidgetProps) => (
  <ExposureDetector eachTime fraction={1} className={className} onExposed={() => seen(book)}>
    <Tap
      aria-label={book.title}
      className={`relative block overflow-hidden bg-surface ${shape}`}
      onClick={() => openBook(page, book)}
    >
      <Picture src={book.cover} position="top" />
      <span className="absolute start-0 top-0 flex h-16 items-center gap-3 rounded-ee-[calc(6*var(--pt))] bg-black/60 px-5 text-10 text-white">
        <Eye className="size-10" />
        {book.views}
      </span>
      <span className="absolute inset-x-0 bottom-0 grid h-36 place-items-center bg-[#222] px-4 text-center text-white">
        <span className="line-clamp-2 text-balance font-medium text-12 leading-15">{book.title}</span>
      </span>
    </Tap>
  </ExposureDetector>
);

export const BookPlaceholder = () => <Shimmer className={shape} />;
