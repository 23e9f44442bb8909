// What this phone remembers about the user's chats.
import { CSpKeys, CSpUtil } from '#/device';
import { today } from '#/texts';
import { userInfoManager } from './UserInfoManager';

const modelKey = (characterId: string) => CSpKeys.own('chatModel_') + characterId;
const modelNameKey = (characterId: string) => CSpKeys.own('chatModelName_') + characterId;

/** The AI model chosen for a character; empty while the usual one answers. */
export const getAIChatModelID = (characterId: string) => CSpUtil.getString(modelKey(characterId));
export const getAIChatModelIDName = (characterId: string) => CSpUtil.getString(modelNameKey(characterId));
export function setAIChatModel(characterId: string, id: string, name: string) {
  CSpUtil.setString(modelKey(characterId), id);
  CSpUtil.setString(modelNameKey(characterId), name);
}

const RESTRICTED = 'chat_card_restriction';

/** Whether a picture came marked as one to cover. */
export const getCardIsRestriction = (imageUrl: string) =>
  imageUrl !== '' && CSpUtil.getString(RESTRICTED).includes(imageUrl);

/** Remembers a picture that came marked, for as long as this user keeps such pictures covered. */
export function setCardRestriction(imageUrl: string) {
  if (!userInfoManager.isContentRestricted || !imageUrl || getCardIsRestriction(imageUrl)) return;
  CSpUtil.setString(RESTRICTED, `${CSpUtil.getString(RESTRICTED)} ${imageUrl}`);
}

const TURNS = 'chatDialogNumKey';
const TURNS_DAY = 'chatDialogNumDay';

/** Replies since the last invitation to rate the app. */
export const getChatDialogNum = () => CSpUtil.getInt(TURNS);

/** Counts one more reply, until the user has rated the app; `num: 0` begins anew. */
export function setChatDialogNum({ num }: { num?: 0 } = {}) {
  if (num === 0) {
    CSpUtil.setInt(TURNS, 0);
    CSpUtil.setString(TURNS_DAY, today());
  } else if (!CSpUtil.getBool('ReviewPopped')) CSpUtil.setInt(TURNS, getChatDialogNum() + 1);
}

/** Whether the count was begun anew today. */
export const getChatDialogCurrentDay = () => CSpUtil.getString(TURNS_DAY) === today();
