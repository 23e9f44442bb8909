import { page } from '#/nav';

export interface VideoToPlay {
  /** Shown until the video runs. */
  cover: string;
  video: string;
  /** Who asks, for the reports: "chat_video_item". */
  source: string;
}

/** A page that plays one video. */
export const openCommonVideoPlayer = page<VideoToPlay>(() => import('./CommonVideoPlayer'));
