/*
 * Shows a titled row of pictures that scrolls sideways, with a mark on the chosen one. It holds no
 * choice itself: the caller passes in the chosen name and hears of each tap. Chosen, the mark, is
 * shared with the strip of portraits.
 */
import { Check } from 'lucide-react';
import { FieldTitle, Picture, Shimmer, Tap } from '#/kit';
import { S } from '#/texts';

/**
 * The name is the React key, the value compared with chosen and what onChoose receives, so it must
 * be unique within a list. PortraitsPage puts a picture's address there and sets isNameless, which
 * keeps the address from being shown or read out.
 */
export interface Offered {
  name: string;
  icon: string;
  /** There is nothing to read below it. */
  isNameless?: boolean;
}

/**
 * Tailwind finds class names as whole strings in the source, so they can't be put together from
 * parts.
 */
const sizes = {
  large: { width: 'w-100', height: 'h-140' },
  small: { width: 'w-80', height: 'h-80' },
};

/**
 * With no items, onRetry decides what is seen: given, a retry button; absent, four shimmers. A
 * caller should therefore pass it after a failure and not while loading.
 */
interface PictureTilesProps {
  title: string;
  size: keyof typeof sizes;
  items: readonly Offered[];
  chosen: string;
  /**
   * Called for the tile already chosen too; whether that takes the choice back is up to the
   * caller.
   */
  onChoose: (name: string) => void;
  /** They couldn't be had. */
  onRetry?: () => unknown;
}

/** A choice of one, each with a picture of what it means. */
export const PictureTiles = ({ title, size, items, chosen, onChoose, onRetry }: PictureTilesProps) => {
  const { width, height } = sizes[size];
  return (
    <section aria-label={title}>
      <div className="px-14">
        <FieldTitle>{title}</FieldTitle>
      </div>
      {onRetry && !items.length ? (
        <Tap className="mx-14 h-44 rounded-12 bg-fill px-20 text-14" onClick={onRetry}>
          {S.NetworkRetry}
        </Tap>
      ) : (
        <div className="flex gap-12 overflow-x-auto overscroll-x-contain px-14 scrollbar-none">
          {!items.length &&
            [0, 1, 2, 3].map(i => <Shimmer key={i} className={`${width} ${height} shrink-0 rounded-12`} />)}
          {items.map(({ name, icon, isNameless }) => (
            <Tap
              key={name}
              rapid
              aria-pressed={name === chosen}
              aria-label={isNameless ? title : name}
              className={`${width} shrink-0 text-center text-12 text-ink-soft leading-16`}
              onClick={() => onChoose(name)}
            >
              <span className={`relative block overflow-clip rounded-12 ${height}`}>
                <Picture src={icon} position="top" />
                {name === chosen && <Chosen />}
              </span>
              {!isNameless && <span className="mt-4 line-clamp-2">{name}</span>}
            </Tap>
          ))}
        </div>
      )}
    </section>
  );
};

/** Lies over what is chosen. */
export const Chosen = () => (
  <span className="absolute inset-0 rounded-[inherit] border-2 border-main">
    <span className="absolute end-6 top-6 grid size-22 place-items-center rounded-11 bg-main text-on-main">
      <Check className="size-14" strokeWidth={3} />
    </span>
  </span>
);
