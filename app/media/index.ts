export { ChatBackgroundVideoWidget } from './ChatBackgroundVideoWidget';
export { LoopingVideo } from './LoopingVideo';
export {
  MyAudioPlayer,
  MyAudioPlayerPlayStopEvent,
  type MyAudioPlayerState,
  MyAudioPlayerToggleMuteEvent,
} from './MyAudioPlayer';
export { MyCacheManager } from './MyCacheManager';
export { openCommonVideoPlayer, type VideoToPlay } from './openCommonVideoPlayer';
export { SeekBar } from './SeekBar';
export { saveToGallery } from './saveToGallery';
