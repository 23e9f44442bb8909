/*
 * Draws one activity of the Discover page as a card with picture, title, description and, where
 * there is one, its end. The place in the list picks the background, and a tap is reported before
 * the link is followed.
 */
import { Clock } from 'lucide-react';
import { RouterGateway } from '#/features/links';
import { Picture, Tap } from '#/kit';
import type { ActivityResponse } from '#wire';
import { SensorsUtil } from './reports';

/**
 * Whole class names, because Tailwind finds its classes by reading the source; names put together
 * at run time would get no styles. Position 4 takes 4 % 3 = 1, the second ground.
 */
const grounds = ['from-[#4b2a6b] to-[#1a1030]', 'from-[#7a3f22] to-[#2a120c]', 'from-[#1f5560] to-[#0b1f2a]'];

/** Something that is going on for a few days. */
export function ActivityCard({ activity, position }: { activity: ActivityResponse; position: number }) {
  const { id, cover, title, description, endDateTime, deeplink } = activity;
  const open = () => {
    SensorsUtil.reportEvent('Activity_Page_RankClick', { rank_id: id, name: title });
    return RouterGateway.handleDeepLink(deeplink);
  };
  return (
    <Tap
      className={`block w-full overflow-hidden rounded-16 bg-linear-to-b text-start ${grounds[position % grounds.length]}`}
      onClick={open}
    >
      <Picture src={cover} position="upper" className="h-180" />
      <div className="p-14 pt-10">
        <h2 className="truncate font-semibold text-16 leading-22">{title}</h2>
        <p className="line-clamp-3 whitespace-pre-line pt-2 text-12 leading-18 text-white/70">{description}</p>
        {endDateTime && (
          <p className="flex items-center justify-end gap-4 pt-6 text-12 leading-16 text-white/60">
            <Clock className="size-12" />
            {endDateTime}
          </p>
        )}
      </div>
    </Tap>
  );
}
