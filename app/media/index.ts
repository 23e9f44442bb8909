import { page } from '#/nav';

export { ChatBackgroundVideoWidget } from './ChatBackgroundVideoWidget';
export { LoopingVideo } from './LoopingVideo';
export {
  MyAudioPlayer,
  MyAudioPlayerPlayStopEvent,
  type MyAudioPlayerState,
  MyAudioPlayerToggleMuteEvent,
} from './MyAudioPlayer';
export { MyCacheManager } from './MyCacheManager';
export { saveToGallery } from './saveToGallery';

export interface VideoToPlay {
  /** Shown until the video runs. */
  cover: string;
  video: string;
  /** Who asks, for the reports: "chat_video_item". */
  source: string;
}

/** A page that plays one video. */
export const openCommonVideoPlayer = page<VideoToPlay>(() => import('./CommonVideoPlayer'));
