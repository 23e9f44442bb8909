/*
 * Shows the pictures made so far in a row and lets the user tap the one to keep. While some are
 * being made, two placeholders stand in front, where Portraits will add the new ones.
 */
import { observer } from 'mobx-react-lite';
import { MakingView, Picture, Tap } from '#/kit';
import { S } from '../texts';
import { Chosen } from './PictureTiles';
import type { Portraits } from './Portraits';

/** The pictures so far, and the places of those on their way. */
export const PortraitStrip = observer(({ portraits }: { portraits: Portraits }) => {
  // The chosen picture is recognised by its bigAvatar address, since content keeps addresses and
  // no picture object. The same address serves as key, so it has to be unique among the pictures.
  const { content, pictures, isMaking, making } = portraits;
  return (
    <section aria-label={S.CharactersImage} className="">
      <p role="status" className="px-14 pb-12 text-14 text-ink-soft leading-20">
        {isMaking ? S.FillInOtherInfoChooseLater : S.ItsDone}
      </p>
      <div className="flex snap-x gap-16 overflow-x-auto overscroll-x-contain px-14 scrollbar-none">
        {isMaking && [0, 1].map(i => <MakingView key={i} of={making} className="h-270 w-210 shrink-0 rounded-16" />)}
        {pictures.map(picture => (
          <Tap
            key={picture.bigAvatar}
            rapid
            aria-label={S.CharactersImage}
            aria-pressed={picture.bigAvatar === content.bigAvatar}
            className="relative h-270 w-210 shrink-0 snap-center overflow-clip rounded-16"
            onClick={() => portraits.choose(picture)}
          >
            <Picture src={picture.bigAvatar} position="top" />
            {picture.bigAvatar === content.bigAvatar && <Chosen />}
          </Tap>
        ))}
      </div>
    </section>
  );
});
