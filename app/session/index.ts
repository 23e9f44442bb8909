export { appConfig } from './AppConfigProvider';
export { ages, maySee } from './age';
export { cardSeen, cardTapped } from './cardEvents';
export {
  getAIChatModelID,
  getAIChatModelIDName,
  getCardIsRestriction,
  getChatDialogCurrentDay,
  getChatDialogNum,
  setAIChatModel,
  setCardRestriction,
  setChatDialogNum,
} from './chatNotes';
export { delChatSessionId, getChatSessionIdNew, newChatSessionId, setChatSessionId } from './chatSession';
export { forgetUser } from './forgetUser';
export { Marks } from './Marks';
export { pay } from './pay';
export { earnCoinsAt, showGetCoinsDialog } from './showGetCoinsDialog';
export { refreshBalance, updateBalance, userBalance } from './UserBalance';
export { type SignedInUser, userInfoManager } from './UserInfoManager';
