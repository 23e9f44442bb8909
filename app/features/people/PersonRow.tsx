/*
 * Draws one person as a row of fixed height, with picture and name on one side and the caller's
 * controls on the other, and a matching placeholder for loading.
 */
import type { ReactNode } from 'react';
import { Avatar, Shimmer, Tap } from '#/kit';
import type { Somebody } from '#wire';

interface PersonRowProps {
  who: Somebody;
  /** Opens their chat or their page. */
  onTap?: () => unknown;
  /** What can be done with them. */
  children: ReactNode;
}

export function PersonRow({ who: { name, picture }, onTap, children }: PersonRowProps) {
  // Without onTap the face is a plain div; the children stay outside it, so their taps don't open
  // the person.
  const Face = onTap ? Tap : 'div';
  return (
    <div className="flex h-68 items-center gap-12 px-14">
      <Face className="flex h-full min-w-0 flex-1 items-center gap-12 text-start" onClick={onTap}>
        <Avatar src={picture} className="size-48 rounded-12" />
        <span className="as-written truncate font-medium text-15">{name}</span>
      </Face>
      {children}
    </div>
  );
}

export const RowPlaceholder = () => (
  <div className="flex h-68 items-center gap-12 px-14">
    <Shimmer className="size-48 rounded-12" />
    <Shimmer className="h-14 w-140 rounded-4" />
  </div>
);
