/*
 * Draws a row that invites a friend for coins; a tap on it is reported and then opens the
 * invitation.
 */
import { ChevronRight } from 'lucide-react';
import { Tap } from '#/kit';
import { InviteSign } from '#/kit/signs/TaskSigns';
import { SensorsUtil } from './reports';
import { showInvitation } from './showInvitation';
import { S } from './texts';

export default function InviteRow() {
  return (
    <Tap
      className="mt-12 flex h-64 w-full items-center gap-12 rounded-16 bg-surface px-16 text-start"
      onClick={() => {
        // Goes first, so the tap counts whatever becomes of the invitation.
        SensorsUtil.reportInviteCodeEnterClick('mine');
        return showInvitation();
      }}
    >
      <InviteSign className="size-28" />
      <span className="min-w-0 flex-1">
        <span className="block truncate text-14 leading-20">{S.InviteAFriend}</span>
        <span className="block truncate text-12 text-ink-soft leading-18">{S.CoinsForBoth}</span>
      </span>
      <ChevronRight className="size-16 shrink-0 text-ink-faint rtl:-scale-x-100" />
    </Tap>
  );
}
