/*
 * Fetches the user's invitation code and shows it on a card with a picture, to be copied or
 * shared. The card appears only after the server has answered, so it needs no empty state, and the
 * fields of the answer become its props unchanged.
 */
import { Copy } from 'lucide-react';
import { share } from '#/features/share';
import { Button, CloseSign, clipboardCopy, loading, openDialog, Picture, Tap, toast } from '#/kit';
import type { InvitationCode } from '#wire';
import { Networking } from './calls';
import { S } from './texts';

/** The user's own code, to be sent to a friend. */
export async function showInvitation() {
  const { success, msg, data } = await loading(Networking.getInvitationCode());
  // Without a code there is nothing to show, so the server's message takes the place of the card.
  if (!success) return toast(msg);
  // Settles only when the card is closed, so whoever awaits showInvitation waits for that too.
  await openDialog(() => <Invitation {...data} />, { label: S.InviteAFriend });
}

function Invitation({ invitationCode, reward, picture }: InvitationCode) {
  // Copying takes the bare code, which a friend can paste into the field; sharing wraps it in a
  // sentence and adds the address of this site.
  return (
    <section className="relative w-300 overflow-clip rounded-20 bg-surface pb-20 text-center">
      {/* The sign lies on the picture. */}
      <div data-theme="dark" className="h-270">
        <Picture src={picture} position="top" />
        <CloseSign />
      </div>
      <h2 className="px-20 pt-16 font-semibold text-18 leading-24">{S.InviteAFriend}</h2>
      <p className="text-balance px-20 pt-4 text-12 text-ink-soft leading-18">{S.SoManyForBoth(reward)}</p>
      <Tap
        className="mx-auto mt-12 flex h-44 items-center gap-8 rounded-12 border border-line border-dashed px-16 font-semibold text-20 tracking-[0.12em]"
        onClick={() => clipboardCopy(invitationCode)}
      >
        <span dir="ltr">{invitationCode}</span>
        <Copy aria-label={S.copy} className="size-16 text-ink-faint" />
      </Tap>
      <Button
        className="mt-16 w-260"
        onClick={() => share({ text: S.ShareCode(invitationCode), link: location.origin, from: 'task' })}
      >
        {S.Share}
      </Button>
    </section>
  );
}
