import type { Language } from '../core/phrases';

const two = (number: number) => String(number).padStart(2, '0');

/** "2026-03-07" where this machine stands. */
export function dayOf(time: number) {
  const date = new Date(time);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** Whose way of writing dates is meant; Arabic has the digits of the rest of the app. */
const regions: Partial<Record<Language, string>> = { ar: 'ar-u-nu-latn', pt: 'pt-BR', zh: 'zh-TW' };

const written = (time: number, language: Language, how: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(regions[language] ?? language, how).format(time);

/** "Mar 7, 2026, 2:05 PM" */
export const timeOf = (time: number, language: Language) =>
  written(time, language, { dateStyle: 'medium', timeStyle: 'short' });

/** As short as it stays clear: "2:05 PM" today, "Mar 7" this year. */
export function shortTimeOf(time: number, language: Language) {
  const today = dayOf(Date.now());
  if (dayOf(time) === today) return written(time, language, { timeStyle: 'short' });
  const isThisYear = dayOf(time).slice(0, 4) === today.slice(0, 4);
  return written(time, language, isThisYear ? { month: 'short', day: 'numeric' } : { dateStyle: 'medium' });
}
