import { md5 } from 'js-md5';
import { CSpKeys, CSpUtil } from '#/device';

const keyOf = (characterId: string) => `SessionId_${CSpKeys.uid}_${characterId}`;

/** The running conversation of this user with a character, kept until it is begun anew. */
export function getChatSessionIdNew(characterId: string) {
  const key = keyOf(characterId);
  const id = CSpUtil.getString(key) || md5(`${CSpKeys.uid}_${characterId}_${Date.now()}`);
  CSpUtil.setString(key, id);
  return id;
}

export const delChatSessionId = (characterId: string) => CSpUtil.setString(keyOf(characterId), '');
