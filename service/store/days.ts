const two = (number: number) => String(number).padStart(2, '0');

/** "2026-03-07" where this machine stands. */
export function dayOf(time: number) {
  const date = new Date(time);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** "2026-03-07 14:05" */
export function timeOf(time: number) {
  const date = new Date(time);
  return `${dayOf(time)} ${two(date.getHours())}:${two(date.getMinutes())}`;
}

/** As short as it stays clear: "14:05" today, "03-07" this year. */
export function shortTimeOf(time: number) {
  const today = dayOf(Date.now());
  if (dayOf(time) === today) return timeOf(time).slice(11);
  return dayOf(time).slice(0, 4) === today.slice(0, 4) ? dayOf(time).slice(5) : dayOf(time);
}
