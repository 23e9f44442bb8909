/*
 * Draws the invitation as a campaign card with the code, a copy button and a link to the details.
 * Neither button closes the dialog: each reports its tap and does its work, and just the cross
 * below leaves, with a report of its own.
 */
import { leadsTo, openLink } from '#/features/links';
import { Button, clipboardCopy, Tap } from '#/kit';
import type { PopupsInfo } from '#wire';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { CloseBelow } from './CloseBelow';
import { CampaignCard } from './HomeBannerDialog';

/** A code for the user's friends. It stays while the code is copied and the details are read. */
export function InviteCodeWidget({ info: { objectId: code, url, imageUrl, title, desc } }: { info: PopupsInfo }) {
  // The code arrives as the record's `objectId`, which is renamed in the parameters. What is
  // copied is exactly the text shown.
  const copy = () => {
    SensorsUtil.reportInviteCodePopUpClick('copy_btn');
    return clipboardCopy(code);
  };
  const openDetails = () => {
    SensorsUtil.reportInviteCodePopUpClick('detail_btn');
    return openLink('innerUrl', url);
  };
  // The link to the details is left out when `leadsTo` finds nowhere to go for `url`; the code can
  // be copied all the same.
  return (
    <div className="flex flex-col items-center">
      <CampaignCard picture={imageUrl} title={title} desc={desc}>
        <div className="mt-10 flex items-center justify-between gap-12 rounded-24 bg-white/15 p-4 ps-18">
          <span className="selectable font-semibold text-18 tracking-wider" dir="ltr">
            {code}
          </span>
          <Button size="small" className="h-36 min-w-72" onClick={copy}>
            {S.copy}
          </Button>
        </div>
        {leadsTo('innerUrl', url) && (
          <Tap className="mx-auto mt-12 block text-12 underline" onClick={openDetails}>
            {S.Details}
          </Tap>
        )}
      </CampaignCard>
      <CloseBelow onClose={() => SensorsUtil.reportInviteCodePopUpClick('close_btn')} />
    </div>
  );
}
