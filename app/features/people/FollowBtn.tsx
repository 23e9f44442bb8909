import { observer } from 'mobx-react-lite';
import { Button, loading } from '#/kit';
import type { Somebody, TargetKind } from '#wire';
import { follow, isFollowed } from './follow';
import { S } from './texts';

interface FollowBtnProps {
  who: Somebody;
  kind?: TargetKind;
  /** What the list at hand was told. */
  following: boolean;
  hideWhenFollowed?: boolean;
}

/** Follows somebody, or no longer. */
export const FollowBtn = observer(({ who, kind, following, hideWhenFollowed }: FollowBtnProps) => {
  if (isFollowed(who, following))
    return hideWhenFollowed ? null : (
      <Button size="small" kind="outline" className="text-ink-soft" onClick={() => follow(who, false, kind)}>
        {S.melvoUnfollow}
      </Button>
    );
  return (
    <Button size="small" onClick={() => loading(follow(who, true, kind))}>
      + {S.melvoFollow}
    </Button>
  );
});
