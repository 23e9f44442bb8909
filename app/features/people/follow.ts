import { RefreshMineEvent } from '#/events';
import { CommonCautionDialog, toast } from '#/kit';
import { Marks } from '#/session';
import { type Somebody, type TargetKind, targetTypes } from '#wire';
import { Networking } from './calls';
import { S } from './texts';

const followed = new Marks();

/** Whether the user follows them; `loaded` is what the list at hand was told. */
export const isFollowed = ({ id }: Somebody, loaded: boolean) => followed.has(id, loaded);

/** Follows somebody, or asks and then no longer does. Every list shows it at once. Answers whether it was done. */
export async function follow({ id: targetId }: Somebody, yes: boolean, kind: TargetKind = 'character') {
  if (!yes && !(await CommonCautionDialog.show({ message: S.SureToUnfollow }))) return false;
  const { success, msg } = await (yes
    ? Networking.postFollowSomeOne({ targetId, targetType: targetTypes[kind] })
    : Networking.postUnFollowSomeOne({ targetId }));
  if (!success) toast(msg);
  else {
    followed.set(targetId, yes);
    new RefreshMineEvent().fire();
  }
  return success;
}
