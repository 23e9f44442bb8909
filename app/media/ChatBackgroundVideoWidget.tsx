import { useState } from 'react';
import { LoopingVideo } from './LoopingVideo';

interface ChatBackgroundVideoWidgetProps {
  silenceVideoUrl: string;
  speakingVideoUrl: string;
  /** Lies over the clips until one of them runs. */
  backgroundImageUrl: string;
  /** The character's voice sounds. */
  speaking: boolean;
}

/** A character who moves behind the chat, and speaks when their voice does. */
export function ChatBackgroundVideoWidget(props: ChatBackgroundVideoWidgetProps) {
  const { silenceVideoUrl, speakingVideoUrl, backgroundImageUrl, speaking } = props;
  const [hasVideoStarted, setStarted] = useState(false);
  const clip = { className: 'absolute inset-0 size-full', onPlaying: () => setStarted(true) };
  return (
    <div className="relative aspect-[1/1.285] w-full overflow-hidden">
      <LoopingVideo key={speakingVideoUrl} src={speakingVideoUrl} hidden={!speaking} {...clip} />
      <LoopingVideo key={silenceVideoUrl} src={silenceVideoUrl} hidden={speaking} {...clip} />
      <img
        src={backgroundImageUrl}
        alt=""
        className={`absolute inset-0 size-full object-cover object-top transition-opacity duration-500 ${hasVideoStarted ? 'opacity-0' : ''}`}
      />
    </div>
  );
}
