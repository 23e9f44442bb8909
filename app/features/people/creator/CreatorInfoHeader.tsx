import { observer } from 'mobx-react-lite';
import { Avatar, Tap } from '#/kit';
import { FollowBtn } from '../FollowBtn';
import type { CreatorModel } from './CreatorModel';

interface CreatorInfoHeaderProps {
  creator: CreatorModel;
  /** On a sheet the face leads to the page, and whoever is followed needs no button. */
  onTap?: () => void;
}

/** Who it is, and a way to follow them. */
export const CreatorInfoHeader = observer(({ creator, onTap }: CreatorInfoHeaderProps) => {
  const { who, info, canFollow } = creator;
  const face = <Avatar src={who.picture} className={`rounded-12 ${onTap ? 'size-56' : 'size-68'}`} />;
  return (
    <header className={`flex items-start gap-12 px-14 ${onTap ? 'pt-18' : 'pt-8 pb-16'}`}>
      {onTap ? (
        <Tap aria-label={who.name} onClick={onTap}>
          {face}
        </Tap>
      ) : (
        face
      )}
      <div className="min-w-0 flex-1">
        <h1 className="as-written line-clamp-3 font-semibold text-16 leading-24">{who.name}</h1>
        {info?.userAccount && (
          <p className="selectable pt-4 text-12 text-ink-faint leading-18">UID: {info.userAccount}</p>
        )}
      </div>
      {canFollow && <FollowBtn who={who} kind="creator" following={info!.isFollowed} hideWhenFollowed={!!onTap} />}
    </header>
  );
});
