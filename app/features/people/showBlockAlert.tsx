/*
 * Builds the dialog that asks before somebody is blocked, and resolves to what the pressed button
 * hands to `close`. Only the danger button gives `true`; the quiet one gives nothing, so callers
 * have to take `undefined` as a no. Nobody is blocked here: that is left to whoever awaits the
 * answer.
 */
import { EyeOff, LockOpen } from 'lucide-react';
import { Avatar, Button, openDialog } from '#/kit';
import type { Somebody } from '#wire';
import { S } from './texts';

/** Says what blocking means. True after Block. */
export const showBlockAlert = ({ picture }: Somebody) =>
  openDialog<boolean>(
    close => (
      <section className="flex w-300 flex-col items-center rounded-20 bg-surface px-20 pt-28 pb-24">
        <Avatar src={picture} className="size-56 rounded-12" />
        <h2 className="pt-12 pb-20 text-balance text-center font-semibold text-18 leading-24">{S.melvoConfirmBlock}</h2>
        <Note Icon={EyeOff} text={S.melvoYouWillNoLongerSeeAnyContentRelatedToHim} />
        <Note Icon={LockOpen} text={S.melvoYouCanUnblockThemAnytimeInSettings} />
        <div className="flex w-full gap-12 pt-12">
          <Button kind="quiet" className="flex-1 px-8" onClick={() => close()}>
            {S.melvoCancel}
          </Button>
          <Button kind="danger" className="flex-1 px-8" onClick={() => close(true)}>
            {S.melvoBlock}
          </Button>
        </div>
      </section>
    ),
    { dim: 0.6, label: S.melvoConfirmBlock },
  );

/**
 * Takes the icon as a component, not as an element, so that its size and stroke are set in one
 * place.
 */
const Note = ({ Icon, text }: { Icon: typeof EyeOff; text: string }) => (
  <p className="flex w-full items-center gap-12 pb-12 text-14 text-ink-soft leading-20">
    <Icon className="size-20 shrink-0" strokeWidth={1.7} />
    {text}
  </p>
);
