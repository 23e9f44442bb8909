/*
 * Draws the top bar of a chat: the way back, a capsule with face and name, and at the end whatever
 * the caller passes as children. It keeps no state: as an observer it draws again when the
 * partner's name, picture or loading flag changes. The capsule shows a shimmer while the name is
 * awaited, then the name, and is left out when loading ended without one.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Avatar, BackButton, Shimmer, Tap } from '#/kit';
import type { Partner } from '../Partner';
import { isFaceless } from './ChatBackground';

interface ChatHeaderProps {
  partner: Partner;
  /** What their face leads to. */
  onFace?: () => unknown;
  /** Stands beside the name. */
  beside?: ReactNode;
  /** Signs at the end. */
  children?: ReactNode;
}

/** Who the chat is with, in a capsule over their picture. */
export const ChatHeader = observer(({ partner, onFace, beside, children }: ChatHeaderProps) => {
  const { name, picture, isRoleInfoLoading } = partner;
  // Built once for both branches below: with `onFace` it sits in a button labelled with the name,
  // without it the same picture can't be tapped.
  const face = <Avatar src={picture} className="size-33 rounded-17" />;
  return (
    <header className={`safe-top relative z-10 shrink-0 ${isFaceless(partner) ? '' : 'text-white'}`}>
      <div className="flex h-56 items-center gap-4 px-6">
        <BackButton />
        {(name || isRoleInfoLoading) && (
          <div className="flex h-39 min-w-0 items-center gap-6 rounded-20 bg-[#0000004d] ps-3 pe-8">
            {onFace ? (
              <Tap aria-label={name} className="finger" onClick={onFace}>
                {face}
              </Tap>
            ) : (
              face
            )}
            {name ? (
              <h1 className="truncate pe-4 text-12 font-semibold">{name}</h1>
            ) : (
              <Shimmer className="me-8 h-14 w-100 rounded-7" />
            )}
            {beside}
          </div>
        )}
        <div className="ms-auto flex shrink-0 items-center">{children}</div>
      </div>
    </header>
  );
});
