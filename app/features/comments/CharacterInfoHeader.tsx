/*
 * Draws the top of a character's comments: picture, name, creator, number of followers and a
 * button to follow. Name and picture come from `who` and don't wait for `role`; until `role` is
 * there, two shimmering lines hold the place of the creator and the number. Everything is read
 * from the model inside an observer, so the header draws again when an observable value it read
 * changes.
 */
import { ChevronRight } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { FollowBtn, openCreator } from '#/features/people';
import { Avatar, Shimmer, Tap } from '#/kit';
import type { CharacterComments } from './CharacterComments';
import { S } from './texts';

/** Whom everybody talks about. */
export const CharacterInfoHeader = observer(({ comments }: { comments: CharacterComments }) => {
  // `role` is tested twice below: for the creator's lines and for the button, which needs
  // `isFollowed` from it. So nobody can follow before it is known which way the button stands.
  const { who, role, fansCount } = comments;
  return (
    <section className="flex items-center gap-14 px-14 py-8">
      <Avatar src={who.picture} className="size-89 rounded-45" />
      <div className="min-w-0 flex-1">
        <h1 className="as-written truncate font-semibold text-18 leading-26">{who.name}</h1>
        {role ? (
          <>
            <Tap
              className="finger flex h-28 max-w-full items-center text-(--main) text-14"
              onClick={() => openCreator({ id: role.authorId, name: role.authorName })}
            >
              <span className="as-written truncate">@{role.authorName}</span>
              <ChevronRight className="size-16 shrink-0 rtl:-scale-x-100" />
            </Tap>
            <p className="text-12 text-ink/70 leading-18">
              {S.CharactersFollowers}: {fansCount}
            </p>
          </>
        ) : (
          <>
            <Shimmer className="my-7 h-14 w-120 rounded-4" />
            <Shimmer className="h-14 w-80 rounded-4" />
          </>
        )}
      </div>
      {role && <FollowBtn who={who} following={role.isFollowed} followedTitle={S.melvoFollowing} />}
    </section>
  );
});
