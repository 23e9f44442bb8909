import { SensorsUtil } from './SensorsUtil';

/** Errors that tell of a broken picture or a lost file, not of the app. */
const crashWhitelist = [
  'Invalid image data',
  'Unable to load asset',
  'RenderFlex overflowed by',
  'Codec failed to produce an image',
  'Failed to load',
];

const isErrorWhitelisted = (error: unknown) => crashWhitelist.some(text => String(error).includes(text));

const record = (error: unknown) => {
  if (!isErrorWhitelisted(error)) SensorsUtil.reportEvent('AppCrash', { reason: String(error).slice(0, 500) });
};

/** Counts, from now on, the errors that nobody caught. */
export function reportCrashes() {
  addEventListener('error', ({ error, message }) => record(error ?? message));
  addEventListener('unhandledrejection', ({ reason }) => record(reason));
}
