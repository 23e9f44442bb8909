export type { CallOptions } from './call';
export { caller } from './caller';
export {
  activityApiClient,
  cardApiClient,
  createCharacterApiClient,
  hweenApiClient,
  userApiClient,
} from './calls';
export type { BaseAnalysisModel } from './envelope';
export { onAnswer, onNotice, onRefusal } from './hooks';
export { Networking } from './Networking';
export { onPush } from './push';
export { type UploadOptions, uploadFile } from './storage';
export {
  compressImage,
  getFileType,
  uploadAndGenerateAudio,
  uploadAndGenerateImage,
  uploadCharacterBg,
} from './uploads';
