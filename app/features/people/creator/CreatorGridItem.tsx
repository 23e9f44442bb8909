/*
 * Draws one work as a tappable cell, and a shimmer that holds its place while works load. The
 * caller gives both the same `className` for their height, so the grid does not jump when the
 * works arrive. Characters and stories share the cell, but the number and the description are
 * drawn for characters only.
 */
import { MessageCircle } from 'lucide-react';
import { Picture, Shimmer, Tap } from '#/kit';
import { isStory, openWork, type Work } from './works';

interface CreatorGridItemProps {
  work: Work;
  className: string;
  /** Ends what the cell lies on before its page opens. */
  onOpen?: () => void;
}

/** A character or a story among what somebody made. */
export function CreatorGridItem({ work, className, onOpen }: CreatorGridItemProps) {
  const { title, coverImage, titleImage, describe, tag, num } = work;
  // `onOpen` runs first, so a sheet that holds the cell is told to close before the page of the
  // work is opened over it.
  const open = () => {
    onOpen?.();
    return openWork(work);
  };
  // Where `isStory(work)` is true, `||` yields `true`, which React renders as nothing.
  return (
    <Tap
      aria-label={title}
      className={`relative block w-full overflow-clip rounded-8 text-start text-white ${className}`}
      onClick={open}
    >
      <Picture src={coverImage} position="top" className="absolute! inset-0 bg-skeleton" />
      <div className="absolute inset-x-0 bottom-0 h-90 bg-linear-to-t from-[#1c1d20] to-transparent" />
      {isStory(work) || (
        <span className="absolute start-6 top-6 flex h-17 items-center gap-2 rounded-9 bg-black/50 px-5 font-medium text-10 leading-10">
          <MessageCircle className="size-10" />
          {num}
        </span>
      )}
      <div className="absolute inset-x-6 bottom-6">
        {tag && (
          <span className="mb-3 inline-block max-w-full truncate rounded-4 bg-black/50 px-5 text-9 leading-15">
            {tag}
          </span>
        )}
        {titleImage ? (
          <Picture src={titleImage} className="h-48" fit="contain" alt={title} />
        ) : (
          <h3 className="as-written line-clamp-2 font-semibold text-12 leading-16 text-white/90">{title}</h3>
        )}
        {isStory(work) || <p className="as-written line-clamp-2 pt-2 text-9 text-white/70 leading-12">{describe}</p>}
      </div>
    </Tap>
  );
}

export const GridItemPlaceholder = ({ className }: { className: string }) => (
  <Shimmer className={`w-full rounded-8 ${className}`} />
);
