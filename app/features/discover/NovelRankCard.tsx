/*
 * Draws a novel as a narrow card with its rank on the cover. The position settles both the number
 * and the set of colours. Two gradients lie inside one another: the outer shows as a frame through
 * the padding, the inner carries the picture and the words. A tap is reported, then the link is
 * followed.
 */
import { RouterGateway } from '#/features/links';
import { Picture, Tap } from '#/kit';
import type { NovelCardResponse } from '#wire';
import { SensorsUtil } from './reports';

/** Gold, silver and bronze of the Discover page are red, orange and green. */
const plates = [
  { number: '#eb3a36', back: '#781f1f, #360d0a, #7e1616', inner: '#b22c2c, #b22c2c', ribbon: '#3c100d' },
  { number: '#fa902c', back: '#6d3913, #371208, #77390d', inner: '#a25721, #6c2f1b', ribbon: '#391408' },
  { number: '#2fff52', back: '#1c431d, #09280d, #0d631b', inner: '#217833, #0e3e20', ribbon: '#0a290e' },
];
/**
 * A gradient without a direction runs from top to bottom. It needs two colours at least, which is
 * why a flat one is written twice.
 */
const down = (colours: string) => ({ backgroundImage: `linear-gradient(${colours})` });

/** One of the three novels that are loved most. */
export function NovelRankCard({ novel, position }: { novel: NovelCardResponse; position: number }) {
  const { id, cover, title, description, deeplink } = novel;
  // Counted from zero: position 0 shows 1 in red, position 2 shows 3 in green. Position 3 would
  // show 4 and start again with red.
  const { number, back, inner, ribbon } = plates[position % plates.length];
  const open = () => {
    SensorsUtil.reportEvent('Activity_Page_ActivityClick', { activity_id: id });
    return RouterGateway.handleDeepLink(deeplink);
  };
  return (
    <Tap className="min-w-0 flex-1 rounded-12 p-4 text-start" style={down(back)} onClick={open}>
      <div className="h-full overflow-hidden rounded-8" style={down(inner)}>
        <div className="relative">
          <Picture src={cover} className="aspect-[0.9]" />
          <div
            className="absolute inset-x-0 -bottom-1 h-34 [clip-path:polygon(0_62%,100%_0,100%_100%,0_100%)] rtl:-scale-x-100"
            style={{ backgroundColor: ribbon }}
          />
          <span className="absolute end-8 -bottom-3 font-semibold text-28 italic leading-34" style={{ color: number }}>
            {position + 1}
          </span>
        </div>
        <div className="p-8 pt-6">
          <h2 className="as-written line-clamp-2 font-medium text-12 leading-16">{title}</h2>
          <p className="as-written line-clamp-2 pt-4 text-10 leading-14 text-white/60">{description}</p>
        </div>
      </div>
    </Tap>
  );
}
