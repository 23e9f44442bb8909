export type { CallOptions } from './call';
export { caller } from './caller';
export type { BaseAnalysisModel } from './envelope';
export { onAnswer, onNotice } from './hooks';
export {
  activityApiClient,
  cardApiClient,
  createCharacterApiClient,
  hweenApiClient,
  Networking,
  userApiClient,
} from './Networking';
export { onPush } from './push';
