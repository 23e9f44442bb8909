/*
 * Fills the shared chat header for a character: a tap on the face opens the character with the id,
 * name and pictures already at hand. The follow button and the `signs` from `offers` join in once
 * the role info has loaded, and a forbidden character gets no signs.
 */
import { UserCheck, UserPlus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { follow, isFollowed, openCharacter } from '#/features/people';
import { Tap } from '#/kit';
import { userInfoManager } from '#/session';
import { ChatHeader } from '../frame/ChatHeader';
import { S } from '../texts';
import type { Character } from './Character';
import type { CharacterChat } from './CharacterChat';
import { signs } from './offers';

export const CharacterHeader = observer(({ chat }: { chat: CharacterChat }) => {
  const { partner } = chat;
  const { id, name, picture, background, isRoleInfoLoading, isForbidden, role } = partner;
  // `authorId` is trusted only after loading, so the follow button below waits for
  // `isRoleInfoLoading` as well; authors don't get one for their own character.
  const isMyself = role.authorId === userInfoManager.userInfoModel.uid;
  return (
    <ChatHeader
      partner={partner}
      onFace={() => openCharacter({ id, name, picture, background })}
      beside={!isMyself && !isRoleInfoLoading && <Follow who={partner} />}
    >
      {/* biome-ignore lint/suspicious/noArrayIndexKey: they never change places */}
      {!isRoleInfoLoading && !isForbidden && signs.map((Sign, i) => <Sign key={i} chat={chat} />)}
    </ChatHeader>
  );
});

const Follow = observer(({ who }: { who: Character }) => {
  // Label, icon and the state asked for in `follow` all come from this one value, so a tap always
  // requests the opposite of what is shown.
  const followed = isFollowed(who, who.role.isFollowed);
  return (
    <Tap
      aria-label={followed ? S.melvoUnfollow : S.melvoFollow}
      className="finger grid size-24 place-items-center rounded-12"
      onClick={() => follow(who, !followed)}
    >
      {followed ? <UserCheck className="size-18 opacity-60" /> : <UserPlus className="size-18 text-(--main)" />}
    </Tap>
  );
});
