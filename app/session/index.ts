import './learn';

export { appConfig } from './AppConfigProvider';
export { maySee } from './age';
export { delChatSessionId, getChatSessionIdNew } from './chatSession';
export { refreshBalance, updateBalance, userBalance } from './UserBalance';
export { type SignedInUser, userInfoManager } from './UserInfoManager';
