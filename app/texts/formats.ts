// How numbers, days and long texts are written.

const short = (value: number) => Math.round(value * 10) / 10;

/** A count in few letters: 1500000 is ≈1.5M, 1500 is ≈2K. What is no number stays as it is. */
export function formatNum(count?: string | number | null): string {
  const value = Number(count ?? 0);
  if (count === '' || Number.isNaN(value)) return String(count);
  if (value >= 1e6) return `≈${short(value / 1e6)}M`;
  if (value >= 1e3) return `≈${Math.round(value / 1e3)}K`;
  return String(short(value));
}

/** 1234567 is 1,234,567. */
export const formatNumberManual1 = (digits: string | number) => String(digits).replace(/\B(?=(\d{3})+$)/g, ',');

/** A balance where little room is: 1,234 up to four digits, then 9999+. */
export const formatNumberManual = (digits: string | number) =>
  String(digits).length > 4 ? '9999+' : formatNumberManual1(digits);

/** A price with at most two decimals, the others cut off; none when they are 0. */
export const getStringDeletePoint = (price?: string | null) =>
  (price ?? '').replace(/\.([^.]*)$/, (_, decimals: string) => {
    const kept = decimals.slice(0, 2);
    return /^0*$/.test(kept) ? '' : `.${kept}`;
  });

export const getMaxString = (text: string | null | undefined, most: number) =>
  text && text.length > most ? `${text.slice(0, most)}...` : (text ?? '');

/** Puts each passage between asterisks on a paragraph of its own. */
export const contentChangeStarAddN = (text: string) =>
  text
    .replaceAll('\n\n', '')
    .split(/(\*.*?\*)/)
    .filter(part => part && part !== '**' && part !== '*null*')
    .join('\n\n')
    .replace(/^\n+/, '');

const two = (number: number) => String(number).padStart(2, '0');

export const BirthdayDateUtil = {
  /** 2025-03 */
  stripTimeMonth: (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}`,
  /** 2025-03-09 */
  stripTimeDay: (date: Date) => `${BirthdayDateUtil.stripTimeMonth(date)}-${two(date.getDate())}`,
};

/** Today as the phone has it. */
export const today = () => BirthdayDateUtil.stripTimeDay(new Date());
