import { MessagePageRefreshEvent, RefreshMineEvent } from '#/events';
import { CommonCautionDialog, loading, toast } from '#/kit';
import { Networking } from '../calls';
import { S } from '../texts';

const CHARACTER = 1;

/** Shows somebody to everybody, or to their maker alone. Answers whether it was done; else the user knows why not. */
export async function changePrivate(roleId: string, isPrivate: boolean) {
  const { success, msg } = await loading(Networking.postEditCharacter({ roleId, isPrivate }));
  if (success) new RefreshMineEvent().fire();
  else toast(msg);
  return success;
}

/** Asks first. */
export async function deleteCharacter(workId: string) {
  const message = S.melvoContinueToPermanentlyDeleteTheCurrentContent;
  if (!(await CommonCautionDialog.show({ message, confirmText: S.delete, danger: true }))) return false;
  const { success, msg } = await loading(Networking.postDeleteWork({ workId, workType: CHARACTER }), S.melvoDeleting);
  if (!success) toast(msg);
  else for (const event of [RefreshMineEvent, MessagePageRefreshEvent]) new event().fire();
  return success;
}
