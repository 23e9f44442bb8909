/*
 * Writes dates from lists of elements, looking each one up in a table of small functions and
 * joining the results. Names of days and months come from the words of the locale, while day
 * counts compare calendar dates and ignore the time of day.
 */
import { i18nObjInLocale } from '#/texts/dates';

/**
 * Pads but never cuts: 5 at width 2 gives "05", 2026 stays "2026".
 */
export const digits = (value: number, width: number) => String(value).padStart(width, '0');

/**
 * Holds for each day counted below, since dates are compared in UTC, where the clock never
 * changes.
 */
const DAY_MS = 86_400_000;

/** Days by the calendar, whatever the clocks did in between. */
export const daysBetween = (from: Date, to: Date) =>
  Math.round(
    (Date.UTC(to.getFullYear(), to.getMonth(), to.getDate()) -
      Date.UTC(from.getFullYear(), from.getMonth(), from.getDate())) /
      DAY_MS,
  );

type Words = ReturnType<typeof i18nObjInLocale>;

/**
 * Case matters: `mm` is the month's number, `MM` its name, and minutes are `nn`.
 */
const elements: Record<string, (moment: Date, words: Words) => string | number> = {
  yyyy: moment => digits(moment.getFullYear(), 4),
  yy: moment => digits(moment.getFullYear() % 100, 2),
  mm: moment => digits(moment.getMonth() + 1, 2),
  m: moment => moment.getMonth() + 1,
  MM: (moment, words) => words.monthLong[moment.getMonth()],
  M: (moment, words) => words.monthShort[moment.getMonth()],
  dd: moment => digits(moment.getDate(), 2),
  d: moment => moment.getDate(),
  w: moment => Math.floor((moment.getDate() + 7) / 7),
  W: moment => weekOfYear(moment),
  WW: moment => digits(weekOfYear(moment), 2),
  // `getDay()` starts with Sunday as 0, the words with Monday: Sunday gives (0 + 6) % 7 = 6, the
  // last.
  D: (moment, words) => words.day[(moment.getDay() + 6) % 7],
  HH: moment => digits(moment.getHours(), 2),
  H: moment => moment.getHours(),
  hh: moment => digits(moment.getHours() % 12, 2),
  h: moment => moment.getHours() % 12,
  am: (moment, words) => (moment.getHours() > 11 ? words.pm : words.am),
  nn: moment => digits(moment.getMinutes(), 2),
  n: moment => moment.getMinutes(),
  ss: moment => digits(moment.getSeconds(), 2),
  s: moment => moment.getSeconds(),
  SSS: moment => digits(moment.getMilliseconds(), 3),
  // `getTimezoneOffset()` is negative east of UTC, hence the changed sign.
  z: moment => zone(-moment.getTimezoneOffset()),
};

/**
 * Weeks count from January 1, whatever its weekday: January 8 is 7 days on, so (7 + 7) / 7 = 2.
 */
const weekOfYear = (moment: Date) => Math.floor((daysBetween(new Date(moment.getFullYear(), 0, 1), moment) + 7) / 7);

/**
 * 330 minutes give "+0530", -210 give "-0330".
 */
const zone = (minutes: number) => {
  const ahead = Math.abs(minutes);
  return ahead ? `${minutes < 0 ? '-' : '+'}${digits(Math.floor(ahead / 60), 2)}${digits(ahead % 60, 2)}` : 'Z';
};

/** Writes a moment element by element; what is no element stands as it is. `ymdw` alone names the day. */
export function formatDate(moment: Date, formats: readonly string[], locale: string): string {
  const words = i18nObjInLocale(locale);
  if (formats[0] === 'ymdw') {
    const now = new Date();
    if (!daysBetween(now, moment)) return words.today;
    const isThisYear = now.getFullYear() === moment.getFullYear();
    // The words hold a list of elements for each case, which goes through this function again.
    return formatDate(moment, isThisYear ? words.thisYear : words.otherYear, locale);
  }
  // `??` keeps a 0, such as the minutes of a full hour, and lets only unknown elements through as
  // text.
  return formats.map(element => elements[element]?.(moment, words) ?? element).join('');
}
