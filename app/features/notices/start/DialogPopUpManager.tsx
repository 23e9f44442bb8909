import type { ReactNode } from 'react';
import { leadsTo, openLink } from '#/features/links';
import { openDialog, quiet } from '#/kit';
import { MyCacheManager } from '#/media';
import { type Close, nav } from '#/nav';
import type { PopupsInfo } from '#wire';
import { Networking } from '../calls';
import { SensorsUtil } from '../reports';
import { HomeBannerDialog } from './HomeBannerDialog';
import { InviteCodeWidget } from './InviteCodeWidget';
import { OfficialNotice } from './OfficialNotice';

interface PopUp {
  label: string;
  /** Closes by its own buttons only. */
  fixed?: boolean;
  draw: (close: Close<boolean>) => ReactNode;
  report?: () => void;
  /** What follows when it was closed with a yes. */
  open?: () => unknown;
}

/** A web page's address, or what else a link is about. */
const targetOf = ({ url, objectId, title }: Pick<PopupsInfo, 'url' | 'objectId' | 'title'>) =>
  objectId ? { id: objectId, name: title } : url;

/** How each kind shows; undefined when there is nothing to show yet. */
const kinds: Record<string, (info: PopupsInfo) => PopUp | undefined | Promise<PopUp | undefined>> = {
  common_notify({ commonNotify: notice }) {
    if (!notice) return;
    return {
      label: notice.content,
      report: SensorsUtil.reportOfficialNoticeDialogShow,
      draw: close => <OfficialNotice {...notice} onTap={() => close(true)} />,
      open: () => openLink(notice.linkType, notice.link),
    };
  },

  async operational_activities(info) {
    const { type, imageUrl, title, desc } = info;
    if (!leadsTo(type, targetOf(info))) return;
    const picture = await MyCacheManager.getFileFromCache(imageUrl);
    // It comes at a later start, when nobody has to wait for its picture.
    if (!picture) return void quiet().then(() => MyCacheManager.getSingleFile(imageUrl));
    return {
      label: title,
      draw: close => <HomeBannerDialog {...{ picture, title, desc }} onTap={() => close(true)} />,
      open: () => openLink(type, targetOf(info)),
    };
  },

  invite_activity: info => ({
    label: info.title,
    fixed: true,
    report: SensorsUtil.reportInviteCodePopUpShow,
    draw: () => <InviteCodeWidget info={info} />,
  }),
};

export async function requestAlerts(popupsSource: string) {
  const { success, data } = await Networking.postHomePagePopUps({ popupsSource });
  if (!success) return;
  for (const record of data) {
    const popUp = Object.hasOwn(kinds, record.popupsType) && (await kinds[record.popupsType](record.popupsInfo));
    // Whoever has opened something meanwhile isn't disturbed: it comes at another start.
    if (!popUp || nav.live.length > 1) continue;
    void Networking.postPopUpsRecord(record);
    popUp.report?.();
    const { draw, open, label, fixed } = popUp;
    if (await openDialog<boolean>(draw, { dim: 0.7, label, fixed })) await open?.();
  }
}
