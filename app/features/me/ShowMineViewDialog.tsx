/*
 * Opens a dialog with three tiles, one for each count it is given. It loads nothing itself: the
 * caller hands over the totals, and they are shown unchanged.
 */
import { Eye, MessageCircle, UserRound } from 'lucide-react';
import { CloseSign, openDialog } from '#/kit';
import type { InteractionsModel } from '#wire';
import { S } from './texts';

/** How often others met the user's characters. */
export const ShowMineViewDialog = {
  // The field names and the labels differ: exposure stands under Views, click under Users and chat
  // under Chats. The labels are also the tiles' keys, so the three texts must differ from one
  // another.
  show: ({ exposure, click, chat }: InteractionsModel['totalDetail']) =>
    openDialog(
      () => (
        <section className="relative w-320 rounded-16 border border-line bg-surface px-10 pt-52 pb-34">
          <CloseSign />
          <div className="flex justify-center gap-10">
            {[
              { Sign: Eye, label: S.Views, value: exposure },
              { Sign: UserRound, label: S.Users, value: click },
              { Sign: MessageCircle, label: S.Chats, value: chat },
            ].map(({ Sign, label, value }) => (
              <div
                key={label}
                className="flex h-102 w-88 flex-col items-center justify-center gap-4 rounded-12 bg-fill"
              >
                <Sign className="size-22 text-main" />
                <span className="line-clamp-2 px-4 text-center text-12 text-ink-soft leading-16">{label}</span>
                <span className="max-w-full truncate px-4 font-medium text-16">{value}</span>
              </div>
            ))}
          </div>
        </section>
      ),
      { label: S.Views },
    ),
};
