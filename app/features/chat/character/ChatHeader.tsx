/*
 * Draws a back button and beside it a capsule with the partner's picture, name and follow button.
 * The name may be there before the role info is, so the capsule stands as soon as there is either
 * a name or a load under way, with a shimmer in the name's place. If a load ends without a name,
 * only the back button is left. The text is white unless `isFaceless` holds for the partner.
 */
import { ChevronLeft, UserCheck, UserPlus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { follow, isFollowed } from '#/features/people';
import { Avatar, IconButton, Shimmer, Tap } from '#/kit';
import { nav } from '#/nav';
import { userInfoManager } from '#/session';
import { S } from '#/texts';
import type { Somebody } from '#wire';
import { isFaceless } from '../frame/ChatBackground';
import type { CharacterChat } from './CharacterChat';

/** Who the chat is with, in a capsule over their picture. */
export const ChatHeader = observer(({ chat: { partner } }: { chat: CharacterChat }) => {
  const { role, name, picture, isRoleInfoLoading } = partner;
  // Compared with the user's own uid, so that authors see no follow button on their own character.
  const isMyself = role.authorId === userInfoManager.userInfoModel.uid;
  return (
    <header className={`safe-top relative z-10 shrink-0 ${isFaceless(partner) ? '' : 'text-white'}`}>
      <div className="flex h-56 items-center gap-4 px-6">
        <IconButton label={S.Back} onClick={() => nav.back()}>
          <ChevronLeft className="size-26 rtl:-scale-x-100" />
        </IconButton>
        {(name || isRoleInfoLoading) && (
          <div className="flex h-39 min-w-0 items-center gap-6 rounded-20 bg-[#0000004d] ps-3 pe-8">
            <Avatar src={picture} className="size-33 shrink-0 rounded-17" />
            {name ? (
              <h1 className="truncate pe-4 text-12 font-semibold">{name}</h1>
            ) : (
              <Shimmer className="me-8 h-14 w-100 rounded-7" />
            )}
            {!isMyself && !isRoleInfoLoading && <Follow who={partner} following={role.isFollowed} />}
          </div>
        )}
      </div>
    </header>
  );
});

/**
 * Takes the role's flag as a prop instead of reading it from `who`, because a `Somebody` needn't
 * carry a role.
 */
const Follow = observer(({ who, following }: { who: Somebody; following: boolean }) => {
  const followed = isFollowed(who, following);
  return (
    <Tap
      aria-label={followed ? S.melvoUnfollow : S.melvoFollow}
      className="grid size-24 place-items-center rounded-12"
      onClick={() => follow(who, !followed)}
    >
      {followed ? <UserCheck className="size-18 opacity-60" /> : <UserPlus className="size-18 text-main" />}
    </Tap>
  );
});
