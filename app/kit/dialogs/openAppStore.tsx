/*
 * Tries the store page outside the app first, and when that gives nothing asks for stars in a
 * dialog of its own. The rating is kept on the device as text, and the next dialog starts from it.
 */
import { useState } from 'react';
import { CSpUtil, openOutside } from '#/device';
import type { Close } from '#/nav';
import { S } from '#/texts';
import { Button } from '../buttons/Button';
import { CommonRatingWidget } from '../fields/CommonRatingWidget';
import { toast } from '../notices/toast';
import { CloseSign, openDialog } from './Dialog';

const RATING = 'storeRating';

/** The app's page in the store, where users rate it. A build that is in no store shows a small one of its own. */
export async function openAppStore() {
  if (openOutside(import.meta.env.VITE_STORE_PAGE)) return;
  const rating = await openDialog<number>(close => <StorePage close={close} />, { label: S.GiveUsAGoodRating });
  // A falsy answer leaves the earlier rating as it was and shows no thanks.
  if (!rating) return;
  CSpUtil.setString(RATING, String(rating));
  toast(S.CommentThankYourReview);
}

function StorePage({ close }: { close: Close<number> }) {
  // Text that gives 0 or NaN falls back to 5 stars, while a stored "3.5" starts the dialog at 3.5.
  const [rating, setRating] = useState(Number(CSpUtil.getString(RATING)) || 5);
  return (
    <section className="relative flex w-300 flex-col items-center rounded-20 bg-surface px-24 pt-32 pb-24 text-center">
      <CloseSign />
      <img src="/icon.svg" alt="" className="size-72 rounded-16" />
      <h2 className="mt-12 font-semibold text-18">{S.melvoappName}</h2>
      <p className="mt-4 mb-12 text-14 text-ink-soft">{S.GiveUsAGoodRating}</p>
      <CommonRatingWidget rating={rating} onRate={setRating} />
      <Button className="mt-20 w-full" onClick={() => close(rating)}>
        {S.melvoSubmit}
      </Button>
    </section>
  );
}
