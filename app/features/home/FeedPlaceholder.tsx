import { Shimmer } from '#/kit';

/** The shape of a card that is on its way. */
export const CardPlaceholder = () => (
  <div className="overflow-hidden rounded-12 bg-surface">
    <Shimmer className="aspect-[0.7875]" />
    <div className="flex flex-col gap-8 p-10">
      <Shimmer className="h-12 w-88 rounded-4" />
      <Shimmer className="h-10 rounded-4" />
      <Shimmer className="h-10 w-56 rounded-4" />
    </div>
  </div>
);

/** The feed before the tabs are known. */
export const FeedPlaceholder = () => (
  <div aria-hidden className="grid min-h-0 flex-1 grid-cols-2 gap-8 overflow-hidden px-14 pt-46">
    <CardPlaceholder />
    <CardPlaceholder />
    <CardPlaceholder />
    <CardPlaceholder />
  </div>
);
