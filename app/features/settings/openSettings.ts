import { page } from '#/nav';

/** Language, theme, the documents, and the ways out of the account. */
export const openSettings = page(() => import('./SettingPage'));

/** Opens the terms of use ("protocol") or the privacy policy ("policy"). */
export const openDocument = page<'protocol' | 'policy'>(
  () => import('./DocumentPage'),
  name => `/${name}`,
);

/** Takes what somebody has against the app. */
export const openComplaint = page(() => import('./SendComplaintPage'));
