import { MessageCircle } from 'lucide-react';
import { MelvoLoop, Picture, Tap } from '#/kit';
import { S } from '#/texts';
import type { HomeCategoryItemModel } from '#wire';
import type { HomeOperations } from './feedEntries';
import { HomeCategoryTag } from './HomeCategoryTag';

interface HomeOperationListItemProps {
  block: HomeOperations;
  onTap: (card: HomeCategoryItemModel) => unknown;
}

/** A few people who stand out together, on a picture of their own. */
export function HomeOperationListItem({ block: { bgImage, list, bgColorList }, onTap }: HomeOperationListItemProps) {
  return (
    <div className="relative flex flex-col gap-6 overflow-hidden rounded-12 p-6">
      <Picture src={bgImage} className="absolute! inset-0" instead={<Backdrop />} />
      {list.map((card, i) => (
        <Tap
          key={card.objectId}
          className="relative flex items-center gap-8 overflow-hidden rounded-8 text-start"
          style={{ backgroundColor: colourFrom(bgColorList[i]) }}
          onClick={() => onTap(card)}
        >
          <div className="relative shrink-0">
            <Picture src={card.coverImage} position="top" className="h-84 w-64" />
            <div className="absolute inset-x-4 top-4 flex">
              <HomeCategoryTag text={card.tag} />
            </div>
          </div>
          <div className="min-w-0 flex-1 pe-6 text-white">
            <h3 className="flex items-center gap-4 text-12 font-semibold">
              <span className="truncate">{card.title}</span>
              <MessageCircle className="size-12 shrink-0" />
            </h3>
            <p className={`truncate text-10 text-white/70 ${card.createByName ? '' : 'invisible'}`}>
              {S.createBy} @{card.createByName}
            </p>
          </div>
        </Tap>
      ))}
    </div>
  );
}

const Backdrop = () => (
  <div className="grid size-full place-items-center overflow-hidden bg-linear-to-br from-[#5a2d82] to-[#1c1436]">
    <MelvoLoop drawn={1} className="w-200 opacity-15" />
  </div>
);

/** A colour travels as a number, "0xFF102030" or in decimals, its first byte being how opaque it is. */
function colourFrom(text = '') {
  const value = Number(text || Number.NaN);
  if (!Number.isInteger(value)) return;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map(shift => (value >>> shift) & 255);
  return `rgb(${red} ${green} ${blue} / ${alpha / 255})`;
}
