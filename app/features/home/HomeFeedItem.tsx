import { MessageCircle } from 'lucide-react';
import { Picture, Tap } from '#/kit';
import { S } from '#/texts';
import type { HomeCategoryItemModel } from '#wire';

/** The card of a character: the picture, and below it who they are. */
export function HomeFeedItem({ card, onTap }: { card: HomeCategoryItemModel; onTap: () => unknown }) {
  const { coverImage, title, describe, createByName, num, actionType } = card;
  return (
    <Tap className="relative block w-full overflow-hidden rounded-12 bg-surface text-start" onClick={onTap}>
      <Picture src={coverImage} position="top" className="aspect-[0.7875]" />
      <Badge card={card} />
      <div className="flex flex-col gap-4 p-10 pt-8">
        <div className="flex items-start gap-6">
          <h3 className="line-clamp-3 flex-1 text-14 leading-18 font-semibold">{title}</h3>
          {actionType && (
            <span className="shrink-0 rounded-9 bg-main px-8 text-10 leading-18 font-medium text-on-main">
              {actionType}
            </span>
          )}
        </div>
        <p className="line-clamp-4 text-12 leading-16 text-balance text-ink-soft">{describe}</p>
        <footer className="flex items-center gap-4 text-10 leading-14 text-ink/50">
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

/** What is special about somebody: a rare card, or moving pictures. */
function Badge({ card: { cardTag, isVideoMode } }: { card: HomeCategoryItemModel }) {
  const rarity = cardTag.toUpperCase();
  const look = 'absolute start-8 top-8 rounded-6 px-6 text-10 leading-18 font-semibold';
  if (rarity === 'SSR' || rarity === 'EX')
    return <span className={`${look} bg-linear-to-r from-[#ffd76a] to-[#ff9a3c] text-black`}>{rarity}</span>;
  return isVideoMode && !rarity && <span className={`${look} bg-black/50 text-white`}>{S.characterVideoTag}</span>;
}
