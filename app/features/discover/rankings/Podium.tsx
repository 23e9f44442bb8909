/*
 * Draws the first three of a ranking side by side, in the order second, first, third. Places count
 * from 0 throughout, and 1 is added just for the number shown and the class name. Missing places
 * still take up their width, so the row keeps its shape for short rankings.
 */
import { Avatar, Tap } from '#/kit';
import type { HomeRankNewItemBean } from '#wire';
import { ChatCount } from './HomeRankListRankPage';
import { openRanked } from './openRanked';

/** The first stands in the middle. */
const order = [1, 0, 2];

/** The first three of a ranking. */
export const Podium = ({ places }: { places: readonly HomeRankNewItemBean[] }) => (
  <div className="flex items-end justify-center gap-6 pt-20 pb-8">
    {order.map(place => (
      <Place key={place} place={place} item={places[place]} />
    ))}
  </div>
);

/**
 * Place 0 gets the crown, the larger picture and the taller stand. A tap passes the place as it
 * is, so the winner is reported with index 0, in line with the rows below the podium.
 */
function Place({ place, item }: { place: number; item?: HomeRankNewItemBean }) {
  const isFirst = place === 0;
  const width = isFirst ? 'w-124' : 'w-106';
  // With two people ranked, the third place is an empty box as wide as a real one. Without it the
  // row would be centred around two boxes and the first would no longer stand in the middle.
  if (!item?.id) return <div className={width} />;
  return (
    <Tap
      className={`podium podium-${place + 1} relative flex flex-col items-center ${width}`}
      onClick={() => openRanked('HomeRankListPage', item, place)}
    >
      {isFirst && <Crown />}
      <span className={`podium-frame relative z-1 rounded-100 ${isFirst ? 'p-3' : 'p-2'}`}>
        <Avatar src={item.picture} className={`rounded-100 ${isFirst ? 'size-88' : 'size-68'}`} />
        <span className="podium-number absolute inset-x-0 -bottom-8 mx-auto grid size-22 place-items-center rounded-11 font-semibold text-12 text-black">
          {place + 1}
        </span>
      </span>
      <span
        className={`podium-stand -mt-20 flex w-full flex-col items-center rounded-t-12 px-6 pt-34 text-center ${isFirst ? 'h-124' : 'h-100'}`}
      >
        <span className="as-written w-full truncate text-center! font-semibold text-14 leading-20">{item.name}</span>
        {item.author && (
          <span className="as-written w-full truncate text-center! text-10 leading-14 text-white/60">
            @{item.author}
          </span>
        )}
        <span className="pt-8">
          <ChatCount item={item} />
        </span>
      </span>
    </Tap>
  );
}

/**
 * Mere decoration, so it is hidden from screen readers. The negative margin lets it sit on the
 * picture's frame, and its z-2 keeps it above the frame's z-1.
 */
const Crown = () => (
  <svg viewBox="0 0 44 30" className="z-2 -mb-7 w-44" aria-hidden>
    <path
      d="M6 27 2.5 9.5a1.6 1.6 0 0 1 2.6-1.5l8.4 7 7.2-12.2a1.6 1.6 0 0 1 2.7 0L30.5 15l8.4-7a1.6 1.6 0 0 1 2.6 1.5L38 27Z"
      fill="url(#crown)"
    />
    <path d="M7 23h30" stroke="#8a5a10" strokeWidth="1.5" opacity="0.5" />
    <g fill="#fff3c0">
      <circle cx="22" cy="13" r="2" />
      <circle cx="13" cy="19" r="1.5" />
      <circle cx="31" cy="19" r="1.5" />
    </g>
    <defs>
      <linearGradient id="crown" x2="1">
        <stop stopColor="#e4b121" />
        <stop offset="0.5" stopColor="#ffef9b" />
        <stop offset="1" stopColor="#e4b121" />
      </linearGradient>
    </defs>
  </svg>
);
