export { newActId } from './acts';
export type { CallOptions } from './call';
export { caller } from './caller';
export { compressImage } from './compressImage';
export { type BaseAnalysisModel, refusalOf } from './envelope';
export { onAnswer, onNotice, onRefusal } from './hooks';
export { kept } from './kept';
export { type KeptMessage, MessageDB, type MessageListTable } from './MessageDB';
export { callsOf, Networking } from './Networking';
export { onPush } from './push';
export { type UploadOptions, uploadFile } from './storage';
export {
  getFileType,
  uploadAndGenerateAudio,
  uploadAndGenerateImage,
  uploadCharacterBg,
} from './uploads';
