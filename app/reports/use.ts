// What nobody taps to tell: that the app was opened and left, and which pictures came.
import { SensorsUtil, whoUses } from './SensorsUtil';

/** Of the pictures that came, one in ten is counted. */
const COUNTED = 0.1;

/** Some pictures are asked for in words that people wrote: those stay here. */
const withoutWords = (address: string) => address.replace(/\?.*|%[57]B.*%[57]D/gi, '');

/** Counts, from now on, how the app is used. */
export function reportUse() {
  let since = Date.now();
  const tell = () => {
    if (document.hidden)
      SensorsUtil.reportEvent('$AppEnd', { event_duration: Math.round((Date.now() - since) / 1000) });
    else {
      since = Date.now();
      SensorsUtil.reportEvent('$AppStart');
    }
  };
  if (!document.hidden) tell();
  document.addEventListener('visibilitychange', tell);

  const failed = ({ target }: Event) => {
    if (!(target instanceof HTMLImageElement) || !target.src.startsWith('http')) return;
    const url = withoutWords(target.src);
    SensorsUtil.reportEvent('load_image_error', { url, err: 'Failed to load', uid: whoUses() || 'unknown' });
  };
  addEventListener('error', failed, { capture: true });

  new PerformanceObserver(list => {
    for (const entry of list.getEntries() as PerformanceResourceTiming[]) {
      const { initiatorType, name, duration, responseStatus, encodedBodySize, transferSize } = entry;
      if (initiatorType !== 'img' || !transferSize || responseStatus !== 200 || Math.random() >= COUNTED) continue;
      SensorsUtil.reportEvent('load_image_time', {
        url: withoutWords(name),
        duration: Math.round(duration),
        status_code: responseStatus,
        size: encodedBodySize,
      });
    }
  }).observe({ type: 'resource' });
}
