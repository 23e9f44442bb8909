import { observer } from 'mobx-react-lite';
import { type Ref, useState } from 'react';
import { ChatBackgroundVideoWidget } from '#/media';
import './chat-background.css';
import type { ChatModel } from '../ChatModel';
import type { Partner } from '../Partner';

/** There is no picture of anybody, or not yet: the page keeps its own colours. */
export const isFaceless = ({ background, picture }: Partner) => !background && !picture;

/** The partner fills the screen, moving where there are clips of them. */
export const ChatBackground = observer(({ chat: { partner, voice } }: { chat: ChatModel }) => {
  const { clips, background = '', picture, isRoleInfoLoading } = partner;
  const [seenBefore] = useState(background);
  return (
    <div className="absolute inset-0 overflow-clip bg-page">
      {clips ? (
        <ChatBackgroundVideoWidget
          silenceVideoUrl={clips.silent}
          speakingVideoUrl={clips.speaking}
          backgroundImageUrl={background}
          speaking={voice.player.state === 'playing'}
        />
      ) : (
        <Still picture={isRoleInfoLoading ? '' : background} before={seenBefore || picture} />
      )}
      {!isFaceless(partner) && (
        <>
          <div className="absolute inset-x-0 top-0 h-128 bg-linear-to-b from-[#0008] to-transparent" />
          <div className="absolute inset-x-0 bottom-0 h-220 bg-linear-to-t from-[#000c] to-transparent" />
        </>
      )}
    </div>
  );
});

/**
 * The picture once more, over the list: older words fade into it, so that the partner is seen. `useReading` lifts it as
 * the user scrolls back to them.
 */
export const ChatVeil = observer(({ chat, ref }: { chat: ChatModel; ref: Ref<HTMLDivElement> }) =>
  chat.partner.clips ? null : (
    <div ref={ref} className="chat-veil">
      <ChatBackground chat={chat} />
    </div>
  ),
);

/** Until the picture is there, what the user tapped to come here, or the face, shows like behind a blurred glass. */
function Still({ picture, before }: { picture: string; before?: string }) {
  const [loaded, setLoaded] = useState('');
  const [shown, setShown] = useState('');
  const fills = 'absolute inset-0 size-full object-cover object-top';
  return (
    <>
      {before && (!picture || shown !== picture) && (
        <img src={before} alt="" decoding="sync" className={`${fills} scale-110 blur-[12px]`} />
      )}
      {picture && (
        <img
          key={picture}
          src={picture}
          alt=""
          className={`${fills} ${loaded === picture ? 'chat-still' : 'opacity-0'}`}
          onLoad={() => setLoaded(picture)}
          onAnimationEnd={() => setShown(picture)}
        />
      )}
    </>
  );
}
