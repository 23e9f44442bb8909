/*
 * Works as a toggle: a background already set is removed, otherwise the user picks a picture and
 * it is uploaded. Either way the role is loaded again on success, which brings the new state into
 * the chat.
 */
import { loading, pickPicture, toast } from '#/kit';
import { uploadCharacterBg } from '#/net';
import { Networking } from '../calls';
import type { CharacterChat } from '../character/CharacterChat';
import { S } from '../texts';

/** Puts a picture of the user's own behind the chat, or takes it away again. */
export async function changeBackground(chat: CharacterChat) {
  const { id, role } = chat.partner;
  const isSet = role.userDefinedBackground !== '';
  const picture = isSet ? undefined : await pickPicture();
  // Nothing was picked, so it ends without a request or a toast.
  if (!isSet && !picture) return;
  const asked = picture ? uploadCharacterBg(picture, id) : Networking.unsetCharacterBg({ roleId: id });
  const { success, msg } = await loading<{ success: boolean; msg: string }>(asked, picture && S.uploading);
  toast(success ? (picture ? S.uploadSuccess : S.removeSuccess) : msg);
  if (success) await chat.getRoleInfo();
}
