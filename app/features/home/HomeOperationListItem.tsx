/*
 * Draws the feed's block cell: a background picture, or a gradient in its place, with a row for
 * each promoted card on top. A row opens its card through `tapCard`, and `kindOf` decides between
 * the story layout and the one for everything else. A row's tint arrives as text, which
 * `colourFrom` turns into a CSS colour.
 */
import { MessageCircle } from 'lucide-react';
import { CreateBy } from '#/features/people';
import { MelvoLoop, Picture, Tap } from '#/kit';
import type { HomeCategoryItemModel } from '#wire';
import type { HomeOperations } from './feedEntries';
import { HomeCategoryTag } from './HomeCategoryTag';
import { tapCard } from './taps';
import { kindOf } from './targets';

/** A few who stand out together, on a picture of their own. */
export const HomeOperationListItem = ({ block: { bgImage, list, bgColorList } }: { block: HomeOperations }) => (
  <div className="relative flex flex-col gap-6 overflow-hidden rounded-12 p-6">
    <Picture src={bgImage} className="absolute! inset-0" instead={<Backdrop />} />
    {list.map((card, i) => (
      <HomeFeedOperationsItem key={card.objectId} card={card} colour={colourFrom(bgColorList[i])} />
    ))}
  </div>
);

function HomeFeedOperationsItem({ card, colour }: { card: HomeCategoryItemModel; colour?: string }) {
  // A card with a url counts as a web page even when its type is 0, so it gets the icon and the
  // tag, not the title picture.
  const isStory = kindOf(card) === 'story';
  return (
    <Tap
      className="relative flex items-center gap-6 overflow-hidden rounded-8 text-start"
      style={{ backgroundColor: colour }}
      onClick={() => tapCard(card)}
    >
      <div className="relative shrink-0">
        <Picture src={card.coverImage} position="top" className="h-84 w-54 bg-skeleton" />
        {isStory && <Picture src={card.titleImage} fit="contain" className="absolute! inset-x-4 bottom-4 h-24" />}
      </div>
      <div className="min-w-0 flex-1 pe-4 text-white">
        <div className="flex items-center gap-3">
          <h3 className="as-written truncate text-12 leading-16 font-semibold">{card.title}</h3>
          {!isStory && <MessageCircle className="size-10 shrink-0" />}
        </div>
        <p className="text-10 text-white/70">
          <CreateBy card={card} />
        </p>
        {!isStory && (
          <p className="flex pt-6">
            <HomeCategoryTag text={card.tag} />
          </p>
        )}
      </div>
    </Tap>
  );
}

const Backdrop = () => (
  <div className="grid size-full place-items-center overflow-hidden bg-linear-to-br from-[#5a2d82] to-[#1c1436]">
    <MelvoLoop drawn={1} className="w-200 opacity-15" />
  </div>
);

/** A colour travels as a number, "0xFF102030" or in decimals, its first byte being how opaque it is. */
function colourFrom(text = '') {
  // Number('') is 0, which would pass as a fully transparent black, so empty text is made NaN and
  // the row gets no colour.
  const value = Number(text || Number.NaN);
  if (!Number.isInteger(value)) return;
  // "0xFF102030" splits into 255, 16, 32 and 48 and becomes rgb(16 32 48 / 1); the unsigned shift
  // and the mask give the same for -15720400, its signed decimal form.
  const [alpha, red, green, blue] = [24, 16, 8, 0].map(shift => (value >>> shift) & 255);
  return `rgb(${red} ${green} ${blue} / ${alpha / 255})`;
}
