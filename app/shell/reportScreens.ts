import { reaction } from 'mobx';
import { nav } from '#/nav';
import { SensorsUtil } from '#/reports';

/** Counts the pages that come into view, by their addresses. */
export const reportScreens = () =>
  reaction(
    () => nav.page,
    page => page?.path && SensorsUtil.reportScreen(page.path.replace(/\?.*/, '')),
    { fireImmediately: true },
  );
