/*
 * Keeps its own followed state and changes it only after `onFollow` has answered true, so a
 * refused request leaves the button as it was.
 */
import { useState } from 'react';
import { S } from '#/texts';
import { Button } from './Button';
import { CommonCautionDialog } from './dialogs';
import { loading } from './toast';

/** Follows or unfollows a person. `onFollow` asks the server and answers whether it did. */
export function FollowBtn({
  following = false,
  hideWhenFollowed,
  onFollow,
}: {
  following?: boolean;
  hideWhenFollowed?: boolean;
  onFollow: (follow: boolean) => Promise<boolean>;
}) {
  // `following` counts at the first render only; later changes of the prop don't reach a mounted
  // button.
  const [followed, setFollowed] = useState(following);
  if (followed && hideWhenFollowed) return null;

  const toggle = async () => {
    // Only unfollowing asks first; Cancel and leaving the dialog both stop here.
    if (followed && !(await CommonCautionDialog.show({ message: S.SureToUnfollow }))) return;
    const request = onFollow(!followed);
    if (await (followed ? request : loading(request))) setFollowed(!followed);
  };
  return (
    <Button
      size="small"
      kind={followed ? 'outline' : 'main'}
      className={followed ? 'text-ink-faint' : ''}
      onClick={toggle}
    >
      {followed ? S.melvoUnfollow : `+ ${S.melvoFollow}`}
    </Button>
  );
}
