import { md5 } from 'js-md5';
import { CSpKeys, CSpUtil } from '#/device';

const keyOf = (characterId: string) => `SessionId_${CSpKeys.uid}_${characterId}`;

/** The name of a conversation that nobody had before. */
export const newChatSessionId = (characterId: string) => md5(`${CSpKeys.uid}_${characterId}_${Date.now()}`);

/** The running conversation of this user with a character, kept until it is begun anew. */
export function getChatSessionIdNew(characterId: string) {
  const id = CSpUtil.getString(keyOf(characterId)) || newChatSessionId(characterId);
  setChatSessionId(characterId, id);
  return id;
}

export const setChatSessionId = (characterId: string, id: string) => CSpUtil.setString(keyOf(characterId), id);
export const delChatSessionId = (characterId: string) => setChatSessionId(characterId, '');
