/*
 * Draws the picture tile of the form, and a tap on it calls openPortraits in whichever state it
 * is. A picture that exists comes first, even while another is being made; without one, the tile
 * shows the making under way or an invitation to begin. The portraits were built on the form's own
 * content, which is where the tile reads the picture from.
 */
import { Plus, WandSparkles } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { MakingView, Picture, Tap } from '#/kit';
import type { CharacterForm } from '../CharacterForm';
import { openPortraits } from '../portrait/openPortraits';
import { S } from '../texts';

/** Their picture, and the way to another. */
export const SetAppearance = observer(({ form }: { form: CharacterForm }) => {
  const { content, portraits, isChecked, missing } = form;
  // Shown as a coloured border only. The border is there beforehand, transparent, so marking the
  // tile doesn't shift its size.
  const isMissing = isChecked && !!missing.bigAvatar;
  return (
    <Tap
      data-field="bigAvatar"
      aria-label={content.bigAvatar ? S.CharactersImage : S.ClickToSetAppearance}
      className={`relative mx-auto block h-193 w-149 overflow-clip rounded-16 border bg-surface ${isMissing ? 'border-main' : 'border-transparent'}`}
      onClick={() => openPortraits(portraits)}
    >
      {content.bigAvatar ? (
        <>
          <Picture src={content.bigAvatar} position="top" />
          <span className="absolute end-8 bottom-8 grid size-32 place-items-center rounded-16 bg-main text-on-main">
            <WandSparkles className="size-16" />
          </span>
        </>
      ) : portraits.isMaking ? (
        <MakingView of={portraits.making} className="size-full" />
      ) : (
        <span className="flex h-full flex-col items-center justify-center gap-12 px-16 text-center text-14 text-ink-soft">
          <span className="grid size-44 place-items-center rounded-22 bg-main text-on-main">
            <Plus className="size-24" />
          </span>
          {S.ClickToSetAppearance}
        </span>
      )}
    </Tap>
  );
});
