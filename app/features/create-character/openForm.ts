import { loading, toast } from '#/kit';
import { page } from '#/nav';
import type { CharacterDraft, RoleInfo } from '#wire';
import type { FormParam } from './CharacterForm';

const form = () => import('./form/CreateCharacterPage');
const openNew = page<FormParam>(form, () => '/create_character');
const openKnown = page<FormParam>(form);

export const openCreateCharacter = () => openNew({});
openCreateCharacter.preload = openNew.preload;
/** In the place of the page on top. */
export const goOnWithForm = () => openNew.replace({});
export const openDraft = (draft: CharacterDraft) => openKnown({ draft });
/** Changes somebody whom the user made. */
export const openEditor = (role: RoleInfo) => openKnown({ role });

/** The same, when only their id is known. */
export async function editCharacter(roleId: string) {
  const { Networking } = await import('./calls');
  const { success, msg, data } = await loading(Networking.getRoleInfo({ roleId }));
  if (success && data.roleInfo) await openEditor(data.roleInfo);
  else toast(msg);
}
