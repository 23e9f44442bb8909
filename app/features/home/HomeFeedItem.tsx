/*
 * Draws one card of the home feed. The kind worked out from the card decides the word on the small
 * label, the icon beside the count and whether there is any text below the picture; the tap passes
 * the whole card on to tapCard.
 */
import { Eye, MessageCircle, Play } from 'lucide-react';
import { CreateBy } from '#/features/people';
import { Picture, Tap } from '#/kit';
import type { HomeCategoryItemModel } from '#wire';
import { tapCard } from './taps';
import { kindOf } from './targets';
import { S } from './texts';

/** A card: the picture, and below it who or what it is. The one that leads to all novels shows its cover alone. */
export function HomeFeedItem({ card }: { card: HomeCategoryItemModel }) {
  const { coverImage, title, describe, num } = card;
  const kind = kindOf(card);
  // The card's own word wins. Without one a story gets the play text, and other kinds get no
  // label.
  const action = card.actionType || (kind === 'story' && S.melvoPlay);
  // Kinds that are not listed fall through to the message icon. The capital letter is needed: JSX
  // would take a lower-case name for an HTML element.
  const Count = { story: Play, bookDetail: Eye }[kind as string] ?? MessageCircle;
  // A card of kind 'book' shows no title, so the aria-label is what names it.
  return (
    <Tap
      className="relative block w-full overflow-hidden rounded-12 bg-surface text-start"
      aria-label={title}
      onClick={() => tapCard(card)}
    >
      <Picture src={coverImage} position="top" className="aspect-[0.7875] bg-skeleton" />
      {kind !== 'book' && (
        <>
          <Badge card={card} />
          <div className="flex flex-col gap-4 p-10 pt-8">
            <div className="flex items-start gap-6">
              <h3 className="as-written line-clamp-3 flex-1 text-14 leading-18 font-semibold">{title}</h3>
              {action && (
                <span className="shrink-0 rounded-9 bg-main px-8 text-10 leading-18 font-medium text-on-main">
                  {action}
                </span>
              )}
            </div>
            <p className="as-written line-clamp-4 text-12 leading-16 text-balance text-ink-soft">{describe}</p>
            <footer className="flex items-center gap-4 text-10 leading-14 text-ink-faint">
              <CreateBy card={card} />
              <Count className="size-12" />
              {num}
            </footer>
          </div>
        </>
      )}
    </Tap>
  );
}

/** What is special about somebody: an event, a rare card, or moving pictures. */
function Badge({ card: { cardTag, isVideoMode, isHween } }: { card: HomeCategoryItemModel }) {
  // Upper case first, so that 'ssr' counts as 'SSR'.
  const rarity = cardTag.toUpperCase();
  const look = 'absolute start-8 top-8 rounded-6 px-6 text-10 leading-18 font-semibold';
  // The order is the ranking, as there is room for one badge: the event beats the rarity, and the
  // rarity beats the video.
  if (isHween)
    return <span className={`${look} bg-linear-to-r from-[#ff9a3c] to-[#f2622e] text-black`}>{S.candyRush}</span>;
  if (rarity === 'SSR' || rarity === 'EX')
    return <span className={`${look} bg-linear-to-r from-[#ffd76a] to-[#ff9a3c] text-black`}>{rarity}</span>;
  // Any other tag gets no badge and holds back the video one too: 'R' on a card with video shows
  // nothing.
  return isVideoMode && !rarity && <span className={`${look} bg-black/50 text-white`}>{S.characterVideoTag}</span>;
}
