import { MessageCircle } from 'lucide-react';
import { Picture, Tap } from '#/kit';
import { S } from '#/texts';
import type { HomeCategoryItemModel } from '#wire';

/** The card of a character: the picture, and below it who they are. */
export function HomeFeedItem({ card, onTap }: { card: HomeCategoryItemModel; onTap: () => unknown }) {
  const { coverImage, title, describe, createByName, num } = card;
  return (
    <Tap className="block w-full overflow-hidden rounded-12 bg-surface text-start" onClick={onTap}>
      <Picture src={coverImage} position="top" className="aspect-[0.7875]" />
      <div className="flex flex-col gap-4 p-10 pt-8">
        <h3 className="line-clamp-3 text-14 leading-18 font-semibold">{title}</h3>
        <p className="line-clamp-4 text-12 leading-16 text-ink-soft">{describe}</p>
        <footer className="flex items-center gap-4 text-10 leading-14 text-ink-faint">
          <span className="min-w-0 flex-1 truncate">
            {S.createBy} @{createByName}
          </span>
          <MessageCircle className="size-12" />
          {num}
        </footer>
      </div>
    </Tap>
  );
}
