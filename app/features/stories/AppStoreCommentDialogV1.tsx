/*
 * Decides whether it is time to ask for an opinion, and shows the dialog without making the caller
 * wait for the answer. A lasting flag ends the asking for good, a daily note only for the day.
 */
import { CSpUtil } from '#/device';
import { openComplaint } from '#/features/settings';
import { Button, openAppStore, openDialog } from '#/kit';
import { getChatDialogCurrentDay, setChatDialogNum } from '#/session';
import { S } from './texts';

const ANSWERED = 'ReviewPopped';

/** Asks whoever leaves a story how they like the app: once a day, until they answer. Tells whether it did. */
export function asksForReview() {
  if (CSpUtil.getBool(ANSWERED) || getChatDialogCurrentDay()) return false;
  // Noted before the dialog opens, so it doesn't depend on an answer.
  setChatDialogNum({ num: 0 });
  void showAppStoreComment();
  return true;
}

async function showAppStoreComment() {
  // Each button closes with the function to run next, not with its result, so that it runs after
  // the dialog.
  const next = await openDialog<() => unknown>(
    close => (
      <section className="flex w-300 flex-col gap-12 rounded-20 bg-surface px-24 pt-28 pb-20">
        <h2 className="pb-10 text-balance text-center font-semibold text-18">{S.DoYouLikeMelvo}</h2>
        <Button onClick={() => close(openAppStore)}>{S.RateUs}</Button>
        <Button kind="quiet" onClick={() => close(openComplaint)}>
          {S.NeedToImprove}
        </Button>
      </section>
    ),
    { label: S.DoYouLikeMelvo },
  );
  if (!next) return;
  // Either button counts as an answer. Closing without one returns above and leaves the flag
  // unset.
  CSpUtil.setBool(ANSWERED, true);
  await next();
}
