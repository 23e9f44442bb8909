// What the maker of a character may do with them.
import { changePrivate, deleteCharacter, openEditor } from '#/features/create-character';
import { nav } from '#/nav';
import type { CharacterChat } from './CharacterChat';

export const isOwn = ({ partner }: CharacterChat) => partner.role.isCustom;
/**
 * False for other people's characters, even private ones.
 */
export const isHidden = (chat: CharacterChat) => isOwn(chat) && chat.partner.role.isPrivate;

export async function edit(chat: CharacterChat) {
  await openEditor(chat.partner.role);
  await chat.getRoleInfo();
}

export async function showOrHide(chat: CharacterChat) {
  // Passes the state wanted, not the present one: a public character gives true. The role is
  // loaded again only when the change went through.
  if (await changePrivate(chat.partner.id, !isHidden(chat))) await chat.getRoleInfo();
}

export async function remove({ partner }: CharacterChat) {
  // Closes every page, since the chat's character is gone.
  if (await deleteCharacter(partner.id)) nav.closeAll();
}
