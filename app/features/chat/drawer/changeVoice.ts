/*
 * Lets the user choose a voice, stores it for this character and loads the role again on success;
 * leaving without a choice changes nothing.
 */
import { openVoices } from '#/features/create-character';
import { loading, toast } from '#/kit';
import { Networking } from '../calls';
import type { CharacterChat } from '../character/CharacterChat';
import { S } from '../texts';

/** Lets the character speak to this user in another voice. */
export async function changeVoice(chat: CharacterChat) {
  const { id: roleId, sex, roleVoice, customVoice } = chat.partner.role;
  // The user's own choice goes before the character's voice as the one preselected.
  const voice = await openVoices({ roleId, sex, voice: customVoice?.voiceUrl || roleVoice });
  if (!voice) return;
  const { voiceId, voiceUrl } = voice;
  // An earlier choice is updated; the first one is created.
  const actionType = customVoice ? 'update' : 'create';
  const { success, msg } = await loading(Networking.postSetCustomVoice({ actionType, roleId, voiceId, voiceUrl }));
  toast(success ? S.Success : msg);
  if (success) await chat.getRoleInfo();
}
