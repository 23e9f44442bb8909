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
  /** What it says of somebody who is followed. */
  followedTitle?: string;
}

/** Follows somebody, or no longer. */
export const FollowBtn = observer((props: FollowBtnProps) => {
  const { who, kind, following, hideWhenFollowed, followedTitle = S.melvoUnfollow } = props;
  if (isFollowed(who, following))
    return hideWhenFollowed ? null : (
      <Button size="small" kind="outline" className="text-ink-soft" onClick={() => follow(who, false, kind)}>
        {followedTitle}
      </Button>
    );
  return (
    <Button size="small" onClick={() => loading(follow(who, true, kind))}>
      + {S.melvoFollow}
    </Button>
  );
});
